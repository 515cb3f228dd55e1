import { expect, test } from 'vitest'
import { formatRate } from './formatRate'

test.each([
  [7, '7.00'],
  [7.5, '7.50'],
  [7.125, '7.125'],
  [7.12345, '7.12345'],
  [10.1, '10.10'],
])('%d is %s', (rate, text) => {
  expect(formatRate(rate)).toBe(text)
})
