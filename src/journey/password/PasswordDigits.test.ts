import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { PasswordDigits } from './PasswordDigits'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

/** Each text is what the field holds 100 ms after the one before. */
test.each<[string, string[], string[], string]>([
  [
    'six digits leave once, however often they are told',
    [...Array(6).fill('123456')],
    ['123456'],
    '123456',
  ],
  [
    'typed anew, they leave anew',
    [...Array(4).fill('123456'), '12345', '123456'],
    ['123456', '123456'],
    '123456',
  ],
  ['a message is filled in as it came', ['รหัส 123-456'], ['123456'], '123456'],
  [
    'one from the clipboard takes the place of what stood there',
    ['12', '12246813'],
    ['246813'],
    '246813',
  ],
  ['so does a message', ['2', '246813 (4471)'], ['246813'], '246813'],
  ['and one with another number in front', ['2', '2Ref: 4471 OTP: 246813'], ['246813'], '246813'],
  [
    'also in two halves',
    ['2', '2Ref: 4471 Tel: 053 123 456 OTP: 246-813 (5 min)'],
    ['246813'],
    '246813',
  ],
  [
    'the same message doesn’t leave again, nor another number in it',
    [...Array(4).fill('246813'), '246813Ref: 447 OTP: 246813', '246813 until 02/01/2027'],
    ['246813'],
    '246813',
  ],
  [
    'a message behind a password that has left',
    [...Array(4).fill('123456'), '123456 OTP: 246813'],
    ['123456', '246813'],
    '246813',
  ],
  ['a seventh digit is one too many', ['123456', '1234567'], ['123456'], '123456'],
  ['a correction stays', ['123456', '12345', '123457'], ['123457'], '123457'],
  ['what is erased in time never leaves', ['123456', '12345'], [], '12345'],
  [
    'the next password begins behind one that has left',
    [...Array(4).fill('123456'), '1234567'],
    ['123456'],
    '7',
  ],
])('%s', async (_case, texts, left, typed) => {
  const handOver = vi.fn()
  const digits = new PasswordDigits(handOver, 300)
  for (const text of texts) {
    digits.enter(text)
    await vi.advanceTimersByTimeAsync(100)
  }
  await vi.advanceTimersByTimeAsync(300)
  expect(handOver.mock.calls).toEqual(left.map((password) => [password]))
  expect(digits.typed.value).toBe(typed)
})

test('a page that is left hands nothing over', async () => {
  const handOver = vi.fn()
  const digits = new PasswordDigits(handOver, 300)
  digits.enter('123456')
  digits.stop()
  await vi.advanceTimersByTimeAsync(300)
  expect(handOver).not.toHaveBeenCalled()
})
