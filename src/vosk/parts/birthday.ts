import { today } from '../../text/today'

/** The last day on which somebody who is that old was born. */
export const bornYearsAgo = (years: number) =>
  today().replace(/^\d+/, (year) => String(Number(year) - years))

/** Whoever borrows, or owns the home, is of age. */
export const tooYoung = (birthday: string) => birthday > bornYearsAgo(20) && 'ผู้กู้ร่วมต้องอายุ 20 ปี ขึ้นไป'

export const tooYoungSpouse = (birthday: string) =>
  birthday > bornYearsAgo(1) && 'คู่สมรสต้องอายุ 1 ปี ขึ้นไป'

/** The days on which somebody may have been born, for a field that asks for one. */
export const birthdays = () => ({
  first: `${bornYearsAgo(100).slice(0, 4)}-01-01`,
  last: today(),
  outside: 'กรุณาใส่วันเกิดที่ถูกต้อง',
  types: true,
})
