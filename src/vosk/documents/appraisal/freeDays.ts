import { bangkok } from '../../../text/today'

const dayLength = 86_400_000
const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10)

/**
 * The days on which an appraiser can come: working days, from the second one after today (after four in the
 * afternoon from the third) until `period` days are over, or 30 without a sensible one. Nothing when there is none.
 */
export function freeDays(now: number, holidays: readonly string[], period: string | undefined) {
  const here = now + bangkok
  const late = here % dayLength > 16 * 3_600_000
  const days = /^\d{1,3}$/.test(period?.trim() ?? '') ? Number(period) : 30
  const free = Array.from({ length: days }, (_, place) => dayOf(here + place * dayLength))
    // Today counts for nobody.
    .slice(1)
    .filter((day) => ![0, 6].includes(new Date(day).getUTCDay()) && !holidays.includes(day))
    .slice(late ? 2 : 1)
  const [first, last] = [free[0], free.at(-1)]
  return first && last ? { first, last, closed: (day: string) => !free.includes(day) } : undefined
}
