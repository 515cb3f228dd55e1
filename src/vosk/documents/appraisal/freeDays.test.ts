import { expect, test } from 'vitest'
import { freeDays } from './freeDays'

// 1 January 2027 is a Friday.
test.each([
  ['before four', '2027-01-01T15:59:00+07:00', [], '30', '2027-01-05', '2027-01-29'],
  ['at four sharp', '2027-01-01T16:00:00+07:00', [], '30', '2027-01-05', '2027-01-29'],
  ['after four', '2027-01-01T16:00:01+07:00', [], '30', '2027-01-06', '2027-01-29'],
  [
    'around a holiday',
    '2027-01-01T09:00:00+07:00',
    ['2027-01-04'],
    '30',
    '2027-01-06',
    '2027-01-29',
  ],
  ['in a short period', '2027-01-01T09:00:00+07:00', [], '10', '2027-01-05', '2027-01-08'],
  ['without a period', '2027-01-01T09:00:00+07:00', [], undefined, '2027-01-05', '2027-01-29'],
  [
    'in one beyond reason',
    '2027-01-01T09:00:00+07:00',
    [],
    '9'.repeat(12),
    '2027-01-05',
    '2027-01-29',
  ],
  [
    'while it is another day elsewhere',
    '2027-01-01T00:30:00+07:00',
    [],
    '5',
    '2027-01-05',
    '2027-01-05',
  ],
  ['never', '2027-01-01T09:00:00+07:00', [], '3', undefined, undefined],
])('the appraiser comes %s', (_when, now, holidays, period, first, last) => {
  const days = freeDays(Date.parse(now), holidays, period)
  expect([days?.first, days?.last]).toEqual([first, last])
})
