import { formatRate } from '../../../text/formatRate'

/** What a draw-down costs. Rates are in per cent. */
export interface Figures {
  /** The product; on the details what the money was for. */
  name: string
  amount: number
  /** Until the last instalment. */
  interest?: number
  monthlyRate: number
  yearlyRate: number
  /** Of a product whose interest follows a reference rate. */
  reference?: ReferenceRate
  /** Of a product with coins: the part that they keep free of interest, if any, and the part that bears it. */
  free?: Part & { coins: number }
  charged?: Part
}

export interface Part {
  amount: number
  /** The first instalment. */
  monthly?: number
}

export interface ReferenceRate {
  name: string
  /** In per cent, as the bank writes it. */
  rate: string
  spread: string
  remark: string
}

/** How a yearly rate follows from its reference rate. */
export function equivalentRate(yearlyRate: number, { name, spread }: ReferenceRate) {
  return `เทียบเท่าร้อยละ ${formatRate(yearlyRate)} ต่อปี (${name} + ร้อยละ ${spread} ต่อปี)`
}

export function currentRate({ name, rate, remark }: ReferenceRate) {
  return `${name} ขณะนี้เท่ากับร้อยละ ${rate} ต่อปี\n${remark}`
}
