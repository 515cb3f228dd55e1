const hours = 3_600_000

/** The day that it is in Bangkok, such as "2026-12-30". */
export function today() {
  return new Date(Date.now() + 7 * hours).toISOString().slice(0, 10)
}
