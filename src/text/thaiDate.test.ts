import { expect, test } from 'vitest'
import { thaiDate } from './thaiDate'

test.each([
  ['2026-12-30T09:41:00', 'dd MMM yyyy - HH:mm', '30 ธ.ค. 2569 - 09:41'],
  ['2028-02-29 00:05:00', 'dd MMM yyyy - HH:mm', '29 ก.พ. 2571 - 00:05'],
  ['2026-12-31T18:30:00Z', 'dd MMM yyyy - HH:mm', '01 ม.ค. 2570 - 01:30'],
  ['2026-12-30T09:41:00.123+0700', 'dd MMM yyyy - HH:mm', '30 ธ.ค. 2569 - 09:41'],
  ['2027-01-05', 'd MMM yy HH:mm', '5 ม.ค. 70 00:00'],
  ['2027-01-05', 'dd MMM', '05 ม.ค.'],
  ['20270105', 'dd MMM', '05 ม.ค.'],
  ['2027-01-05', 'd MMMM yyyy', '5 มกราคม 2570'],
  ['2024-03-02', 'EEEE d MMM', 'วันเสาร์ 2 มี.ค.'],
  ['2026-12-30', 'E d MMM yyyy', 'พ. 30 ธ.ค. 2569'],
  ['soon', 'd MMM yy', undefined],
])('%s by "%s" is %s', (text, pattern, shown) => {
  expect(thaiDate(text, pattern)).toBe(shown)
})
