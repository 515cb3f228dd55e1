import { withSatang } from '../../ui/form/typings'

/** The bank's numbers may have commas. What is missing or no number counts as 0. */
export const numberOf = (text: string | undefined) => Number(text?.replaceAll(',', '')) || 0

/** An amount or an area as a field holds it: "1,500,000" is "1500000.00". */
export function readAmount(text: string | undefined) {
  const amount = numberOf(text)
  return amount > 0 ? withSatang(String(amount)) : ''
}

/** The same for what somebody earns besides: none is an answer, too. */
export const readExtra = (text = '') => text && withSatang(String(numberOf(text)))
