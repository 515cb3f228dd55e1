/** The bytes of a file that came as a text inside a reply; nothing when there are none to read. */
export function decodeFile(data: string | undefined) {
  try {
    const text = atob(data ?? '')
    const bytes = new Uint8Array(text.length)
    // `Uint8Array.from` takes forty times as long, and the phone stands still meanwhile.
    for (let place = 0; place < text.length; place++) bytes[place] = text.charCodeAt(place)
    return bytes.length ? bytes : undefined
  } catch {
    return undefined
  }
}
