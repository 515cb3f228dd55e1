/** The day that "29022567" means: day, month and Buddhist year. Nothing when there is no such day. */
export function readThaiDay(digits: string) {
  const [, day, month, year] = /^(\d\d)(\d\d)(\d{4})$/.exec(digits) ?? []
  const text = `${Number(year) - 543}-${month}-${day}`
  const date = new Date(`${text}T00:00Z`)
  // The 30th of February becomes a day of March.
  const exists = !Number.isNaN(date.getTime()) && date.toISOString().startsWith(text)
  return exists ? text : undefined
}
