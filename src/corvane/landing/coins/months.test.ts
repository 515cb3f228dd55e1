/*
 * Checks which months the wheel offers, what they're called, and which days a month spans. January
 * serves as this month, since the months before it belong to another year.
 */
import { expect, test } from 'vitest'
import { daysOf, monthsSince, nameMonth } from './months'

const january = '2027-01'

test.each([
  ['2026-11-30', ['พ.ย. 69', 'ธ.ค. 69', 'ม.ค.']],
  ['20261231', ['ธ.ค. 69', 'ม.ค.']],
  ['2027-01-02', ['ม.ค.']],
  ['', ['ม.ค.']],
])('an account of "%s" has the months %j in January', (opened, names) => {
  expect(monthsSince(opened, january).map((month) => nameMonth(month, january))).toEqual(names)
})

test('an old account shows the last year', () => {
  const months = monthsSince('2019-05-01', january)
  // Twelve months back and this one make 13, however old the account is.
  expect([months.length, months[0], months.at(-1)]).toEqual([13, '2026-01', '2027-01'])
})

// The year 2000 is a leap year because 400 divides it.
test.each([
  ['2024-02', '20240229'],
  ['2026-02', '20260228'],
  ['2000-02', '20000229'],
  ['2026-04', '20260430'],
  ['2026-12', '20261231'],
])('%s ends on %s', (month, endDate) => {
  // The first day is built from the last: 20240229 gives 20240201.
  expect(daysOf(month)).toEqual({ startDate: `${endDate.slice(0, 6)}01`, endDate })
})
