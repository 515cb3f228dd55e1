import type { Choice } from '../../ui/form/options'
import { required } from '../parts/required'

export type YesNo = 'Y' | 'N' | ''

export function keptYesNo(answer: string | undefined): YesNo {
  return answer === 'Y' || answer === 'N' ? answer : ''
}

/** A choice that the bank has kept; nothing when its code or its name is missing. */
export function keptChoice(
  code: string | undefined,
  label: string | undefined,
): Choice | undefined {
  return code && label ? { code, label } : undefined
}

/** The number on a title deed. */
export const deedRules = [(deed: string) => !/^[a-zA-Zก-ฮ๐-๙0-9\s-]+$/.test(deed) && required]

export const areaBetween = (least: number, most: number) => (area: string) =>
  (Number(area) < least || Number(area) > most) && required

/** The bank doubts such a price, and takes it. */
export const lowPrice = (price: string) => price !== '' && Number(price) < 10_000 && required
