import { expect, test } from 'vitest'
import { checkAmount, coinRange, formatRange, readLimits } from './limits'

test.each<[string, string, string | undefined, number, number?, string?]>([
  // minimum, maximum, today, amount, the amount that can be drawn instead, a word of the message
  ['500', '50,000.00', undefined, 499, 500, 'ต่ำกว่า 500 บาท'],
  ['500', '50,000.00', undefined, 500, undefined],
  ['500', '50,000.00', undefined, 50_000, undefined],
  ['500', '50,000.00', undefined, 60_000, 50_000, 'ไม่เกิน 50,000 บาท'],
  // What is shown can be drawn.
  ['500.25', '50,000.75', undefined, 500, 501, 'ต่ำกว่า 501 บาท'],
  ['500.25', '50,000.75', undefined, 50_001, 50_000, 'ไม่เกิน 50,000 บาท'],
  // A day has its limit.
  ['500', '50,000', '20,000.99', 20_000, undefined],
  ['500', '50,000', '20,000.99', 20_001, 20_000, 'วันนี้คือ 20,000 บาท'],
  ['500', '50,000', '20,000', 60_000, 20_000, 'วันนี้คือ 20,000 บาท'],
  ['500', '10,000', '20,000', 15_000, 10_000, 'ไม่เกิน 10,000 บาท'],
  ['500', '10,000', '', 500, 0, 'วันนี้คือ 0 บาท'],
])('from %s to %s and %s today, %d becomes %s', (minimum, maximum, today, amount, limit, words) => {
  const limits = readLimits({ minimum, maximum, today }, today !== undefined)
  const wrong = checkAmount(amount, limits)
  expect(wrong?.limit).toBe(limit)
  if (words) expect(wrong?.words).toContain(words)
})

test.each([
  [500, 50_000, '500-50,000'],
  [500, 500, '500'],
  [500, 0, '500'],
])('from %d to %d is written %s', (least, most, text) => {
  expect(formatRange(least, most)).toBe(text)
})

test.each([
  // amount, coins, fewest
  [300, 1000, 100, { least: 100, most: 150 }],
  [1001, 1000, 100, { least: 100, most: 500 }],
  [1000, 120.75, 100, { least: 100, most: 120 }],
  [200, 1000, 100, { least: 100, most: 100 }],
  [199, 1000, 100, undefined],
  [1000, 99, 50, undefined],
  [1000, 120, 150, undefined],
  [1000, undefined, undefined, undefined],
])('of %d baht, %s coins free %o', (amount, available, least, range) => {
  expect(coinRange(amount, available, least)).toEqual(range)
})
