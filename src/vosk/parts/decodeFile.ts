/** The bytes of a file that came as a text inside a reply; nothing when there are none to read. */
export function decodeFile(data: string | undefined) {
  try {
    const bytes = Uint8Array.from(atob(data ?? ''), (sign) => sign.charCodeAt(0))
    return bytes.length ? bytes : undefined
  } catch {
    return undefined
  }
}
