import { formatAmount } from './formatAmount'

/** A rate in per cent with two to five digits behind the point: 7.125 as "7.125", and 7 as "7.00". */
export function formatRate(rate: number) {
  return formatAmount(rate, 5).replace(/0{1,3}$/, '')
}
