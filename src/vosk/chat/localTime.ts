/** The chat's times are texts in the phone's own time, such as "2026-12-30 09:41:00". */
export function writeTime(time: number) {
  const local = time - new Date(time).getTimezoneOffset() * 60_000
  return new Date(local).toISOString().slice(0, 19).replace('T', ' ')
}

/** What can't be read was long ago. */
export function readTime(text = '') {
  return Date.parse(text.trim().replace(' ', 'T')) || 0
}
