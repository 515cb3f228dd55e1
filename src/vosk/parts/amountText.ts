import { formatAmount } from '../../text/formatAmount'

/** "1234567.5" as "1,234,567.50"; what is no number stays as it came. */
export function amountText(value: string | undefined) {
  const amount = Number(value)
  return value?.trim() && Number.isFinite(amount) ? formatAmount(amount) : (value ?? '')
}
