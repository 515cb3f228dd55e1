import { today } from '../../text/today'

/** The last day on which somebody who is that old was born. */
export const bornYearsAgo = (years: number) =>
  today().replace(/^\d+/, (year) => String(Number(year) - years))

/** The days on which somebody may have been born, for a field that asks for one. */
export const birthdays = () => ({
  first: `${bornYearsAgo(100).slice(0, 4)}-01-01`,
  last: today(),
  outside: 'กรุณาใส่วันเกิดที่ถูกต้อง',
  types: true,
})
