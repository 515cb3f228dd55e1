import { afterEach, expect, test, vi } from 'vitest'
import { shortThaiDate } from './shortThaiDate'

afterEach(() => vi.useRealTimers())

test.each([
  ['2027-01-05', '5 ม.ค.'],
  ['2027-12-30 23:59:00', '30 ธ.ค.'],
  ['2026-12-31', '31 ธ.ค. 69'],
  ['', ''],
  ['soon', ''],
])('in the first hour of 2027 in Bangkok, %s is "%s"', (text, shown) => {
  vi.useFakeTimers({ now: new Date('2026-12-31T17:30:00Z') })
  expect(shortThaiDate(text)).toBe(shown)
})
