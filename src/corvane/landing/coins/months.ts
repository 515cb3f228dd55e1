import { thaiDate } from '../../../text/thaiDate'

/** The month of a date, as "2026-12". */
export function monthOf(date: Date) {
  return `${date.getFullYear()}-${String(date.getMonth() + 1).padStart(2, '0')}`
}

/** The months since the account was opened up to today, a year back at most. */
export function monthsSince(opened: string, today: Date) {
  const [, year, month] = /^(\d{4})-?(\d\d)/.exec(opened) ?? []
  const first = year ? `${year}-${month}` : monthOf(today)
  return Array.from({ length: 13 }, (_, place) =>
    monthOf(new Date(today.getFullYear(), today.getMonth() - 12 + place)),
  ).filter((month) => month >= first)
}

/** "ธ.ค.", with the year when it isn't this one: "ธ.ค. 69". */
export function nameMonth(month: string, today: Date) {
  const thisYear = month.startsWith(String(today.getFullYear()))
  return thaiDate(`${month}-01`, thisYear ? 'MMM' : 'MMM yy') ?? month
}

/** The first and the last day of a month, as the bank writes them. */
export function daysOf(month: string) {
  const [year = 0, number = 0] = month.split('-').map(Number)
  const digits = month.replace('-', '')
  return { startDate: `${digits}01`, endDate: `${digits}${new Date(year, number, 0).getDate()}` }
}
