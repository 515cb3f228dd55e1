/** How far Bangkok is ahead of the world's time, in milliseconds. */
export const bangkok = 7 * 3_600_000

/** The day that it is in Bangkok, such as "2026-12-30". */
export function today() {
  return new Date(Date.now() + bangkok).toISOString().slice(0, 10)
}
