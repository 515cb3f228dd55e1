import { today } from '../../../../text/today'

/** The present year as Thais count it. */
export function thisYear() {
  return Number(today().slice(0, 4)) + 543
}

/** The present year and as many before it. */
export function yearsBack(count: number) {
  return Array.from({ length: count + 1 }, (_, back) => String(thisYear() - back))
}

/** The year of a date that goes to the bank. */
export function commonYear(year: string) {
  return Number(year) - 543
}
