import { expect, test } from 'vitest'
import { formatAccount } from './formatAccount'

test.each([
  ['1234567890', '123-456789-0', 'xxx-xxx789-0'],
  ['123456789012345', '12345-678901-2345', '12345-xxxxxx-2345'],
  ['12345678', '12345678', '12345678'],
  ['', '', ''],
])('%s is %s, and masked %s', (number, plain, masked) => {
  expect(formatAccount(number, false)).toBe(plain)
  expect(formatAccount(number, true)).toBe(masked)
})
