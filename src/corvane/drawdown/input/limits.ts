import { formatAmount } from '../../../text/formatAmount'
import { fewestCoins } from '../../parts/fewestCoins'

/** Between what whole baht money can be drawn. */
export interface Limits {
  minimum: number
  maximum: number
  /** What is left for today, where a day has its limit. */
  today: number
}

/** Reads an amount as the bank writes it, such as "50,000.75". */
export function readAmount(text = '') {
  return Number(text.replaceAll(',', '')) || 0
}

interface LimitTexts {
  minimum: string
  maximum?: string
  today?: string
}

/** Rounds the bank's limits so that whatever the customer reads can be drawn. */
export function readLimits({ minimum, maximum, today }: LimitTexts, dailyLimit = false): Limits {
  return {
    minimum: Math.ceil(readAmount(minimum)),
    maximum: Math.floor(readAmount(maximum)),
    today: dailyLimit ? Math.floor(readAmount(today)) : Number.POSITIVE_INFINITY,
  }
}

/** What is wrong with an amount, and the nearest one that can be drawn. */
export function checkAmount(amount: number, { minimum, maximum, today }: Limits) {
  const broken = (words: string, limit: number) => ({
    words: `${words} ${formatAmount(limit, 0)} บาท`,
    limit,
  })
  if (amount < minimum) return broken('จำนวนเงินที่เบิกใช้ต้องไม่ต่ำกว่า', minimum)
  if (amount <= Math.min(maximum, today)) return
  if (maximum <= today) return broken('จำนวนเงินที่เบิกใช้ต้องไม่เกิน', maximum)
  return broken('วงเงินที่ยังทำรายการได้วันนี้คือ', today)
}

/** "500-50,000", or one amount when there is no choice. */
export function formatRange(least: number, most: number) {
  return [least, ...(least < most ? [most] : [])].map((amount) => formatAmount(amount, 0)).join('-')
}

/**
 * Between how many coins the customer chooses: each frees one baht from interest, up to half of the amount.
 * Nothing when coins can't be used.
 */
export function coinRange(amount: number, available = 0, least = 0) {
  const most = Math.floor(Math.min(amount / 2, available))
  if (available < fewestCoins || most < Math.max(least, 1)) return
  return { least, most }
}
