import { groupDigits } from '../../../../text/formatAmount'
import type { IncomeSources } from '../profile'

/** Each source that brings something, and below it how much. */
export function formatIncome({ salary, business, freelance }: IncomeSources = {}) {
  const lines = [
    ['รายได้จากงานประจำ:', salary],
    ['รายได้จากธุรกิจ:', business],
    ['รายได้จากอาชีพอิสระ (เช่น ฟรีแลนซ์ รับจ้าง):', freelance],
  ] as const
  return lines
    .flatMap(([label, amount = 0]) =>
      amount > 0 ? [label, String(amount).replace(/^\d+/, groupDigits)] : [],
    )
    .join('\n')
}
