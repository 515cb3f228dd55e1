/*
 * Reorders a day-first timestamp to year-month-day, drops the time and formats the rest as a short
 * Thai date.
 */
import { thaiDate } from '../../../text/thaiDate'

/** "31-12-2026 23:59:59" as "31 ธ.ค. 69". */
export function offerDate(text: string) {
  // The pattern needs a space after the year; a text without one goes to thaiDate unchanged.
  return thaiDate(text.replace(/^(\d\d)-(\d\d)-(\d{4}) .*/, '$3-$2-$1'), 'd MMM yy') ?? ''
}
