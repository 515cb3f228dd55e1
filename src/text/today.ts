/** How far Bangkok is ahead of the world's time, in milliseconds. */
export const bangkok = 7 * 3_600_000

/** The day that it is in Bangkok, such as "2026-12-30". */
export function today() {
  return new Date(Date.now() + bangkok).toISOString().slice(0, 10)
}

/** The same day of an earlier year. Whoever was born later is younger. */
export function yearsAgo(years: number) {
  return today().replace(/^\d+/, (year) => String(Number(year) - years))
}
