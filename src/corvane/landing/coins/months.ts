import { thaiDate } from '../../../text/thaiDate'

/** The months, such as "2026-12", since the account was opened up to this one, a year back at most. */
export function monthsSince(opened: string, thisMonth: string) {
  const [, openedYear, openedMonth] = /^(\d{4})-?(\d\d)/.exec(opened) ?? []
  const first = openedYear ? `${openedYear}-${openedMonth}` : thisMonth
  const [year = 0, number = 0] = thisMonth.split('-').map(Number)
  return Array.from({ length: 13 }, (_, place) =>
    new Date(Date.UTC(year - 1, number - 1 + place)).toISOString().slice(0, 7),
  ).filter((month) => month >= first)
}

/** "ธ.ค.", with the year when it isn't this one: "ธ.ค. 69". */
export function nameMonth(month: string, thisMonth: string) {
  const thisYear = month.slice(0, 4) === thisMonth.slice(0, 4)
  return thaiDate(`${month}-01`, thisYear ? 'MMM' : 'MMM yy') ?? month
}

/** The first and the last day of a month, as the bank writes them. */
export function daysOf(month: string) {
  const [year = 0, number = 0] = month.split('-').map(Number)
  const digits = month.replace('-', '')
  return { startDate: `${digits}01`, endDate: `${digits}${new Date(year, number, 0).getDate()}` }
}
