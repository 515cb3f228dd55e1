import { bankTime } from './bankTime'
import { bangkok } from './today'

const months = [
  ['ม.ค.', 'มกราคม'],
  ['ก.พ.', 'กุมภาพันธ์'],
  ['มี.ค.', 'มีนาคม'],
  ['เม.ย.', 'เมษายน'],
  ['พ.ค.', 'พฤษภาคม'],
  ['มิ.ย.', 'มิถุนายน'],
  ['ก.ค.', 'กรกฎาคม'],
  ['ส.ค.', 'สิงหาคม'],
  ['ก.ย.', 'กันยายน'],
  ['ต.ค.', 'ตุลาคม'],
  ['พ.ย.', 'พฤศจิกายน'],
  ['ธ.ค.', 'ธันวาคม'],
] as const
const weekdays = [
  ['อา.', 'อาทิตย์'],
  ['จ.', 'จันทร์'],
  ['อ.', 'อังคาร'],
  ['พ.', 'พุธ'],
  ['พฤ.', 'พฤหัสบดี'],
  ['ศ.', 'ศุกร์'],
  ['ส.', 'เสาร์'],
] as const

const pad = (number: number) => String(number).padStart(2, '0')

/**
 * A date as Thai customers read it: "2026-12-30" by the pattern "d MMM yy" is "30 ธ.ค. 69". What is no date
 * gives nothing. The browser's own Thai calendar takes a cheap phone 0.1 s.
 */
export function thaiDate(text: string, pattern: string) {
  const date = new Date(bankTime(text) + bangkok)
  const [month, longMonth] = months[date.getUTCMonth()] ?? []
  const [weekday, longWeekday] = weekdays[date.getUTCDay()] ?? []
  if (!month || !longMonth || !weekday) return
  const year = String(date.getUTCFullYear() + 543)
  const values: Record<string, string> = {
    E: weekday,
    EEEE: `วัน${longWeekday}`,
    d: String(date.getUTCDate()),
    dd: pad(date.getUTCDate()),
    MM: pad(date.getUTCMonth() + 1),
    MMM: month,
    MMMM: longMonth,
    yy: year.slice(-2),
    yyyy: year,
    HH: pad(date.getUTCHours()),
    mm: pad(date.getUTCMinutes()),
  }
  return pattern.replace(/E+|d+|M+|y+|H+|m+/g, (sign) => values[sign] ?? sign)
}
