import { expect, test } from 'vitest'
import { thaiDateTime } from './thaiDateTime'

test.each([
  ['2026-12-30T09:41:00', '30 ธ.ค. 2569 - 09:41'],
  ['2028-02-29 00:05:00', '29 ก.พ. 2571 - 00:05'],
  ['2026-12-31T18:30:00Z', '01 ม.ค. 2570 - 01:30'],
  ['2026-12-30T09:41:00.123+0700', '30 ธ.ค. 2569 - 09:41'],
  ['soon', ''],
])('%s is shown as "%s"', (text, shown) => {
  expect(thaiDateTime(text)).toBe(shown)
})
