import { expect, test } from 'vitest'
import { shortThaiTime } from './shortThaiTime'

test.each([
  ['2020-12-05 09:41:00 123', '5 ธ.ค. 63 - 09:41'],
  ['2020-12-05 09:41', '5 ธ.ค. 63 - 09:41'],
  ['2020-12-05', ''],
  ['soon or later', ''],
])('%s is "%s"', (text, shown) => {
  expect(shortThaiTime(text)).toBe(shown)
})
