import { expect, test } from 'vitest'
import { formatAmount } from './formatAmount'

test.each([
  [0, 2, '0.00'],
  [1234.5, 2, '1,234.50'],
  [1000000, 0, '1,000,000'],
  [999, 0, '999'],
  [-1000, 2, '-1,000.00'],
  [1234.567, 1, '1,234.6'],
])('%d with %d digits is %s', (amount, digits, text) => {
  expect(formatAmount(amount, digits)).toBe(text)
})
