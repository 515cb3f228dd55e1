import { expect, test } from 'vitest'
import { readThaiDay } from './readThaiDay'

test.each([
  ['05032567', '2024-03-05'],
  ['29022567', '2024-02-29'],
  ['29022566', undefined],
  ['12312567', undefined],
  ['2902256', undefined],
  ['', undefined],
])('"%s" is %s', (digits, day) => {
  expect(readThaiDay(digits)).toBe(day)
})
