/** How the bank calls a day of the month on which an instalment is due. */
export function dueDayLabel(day: string) {
  return `ทุกวันที่ ${day} ของเดือน`
}
