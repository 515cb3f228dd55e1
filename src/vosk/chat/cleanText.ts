/** Signs that the chat can't carry, above all emoji. */
const unknown =
  /©|®|\ufe0f|[\u2000-\u3300]|\ud83c[\ud000-\udfff]|\ud83d[\ud000-\udfff]|\ud83e[\ud000-\udfff]/g
const most = 500

const clean = (text: string) => text.replace(unknown, '')

/**
 * What of a text can be sent, in its two parts: up to the caret, and behind it. Where it's too long, what has just
 * come in front of the caret gives way, down to a whole sign: a letter never loses its vowel.
 */
export function cleanText(text: string, caret = text.length, before = '') {
  const behind = clean(text.slice(caret))
  const front = clean(text.slice(0, caret))
  const room = most - behind.length
  if (front.length <= room) return [front, behind] as const
  let old = 0
  while (old < room && front[old] === before[old]) old++
  const added = front.slice(old)
  // Made only here: on a slow phone it holds up everything for an eighth of a second.
  const signs = new Intl.Segmenter('th')
  const fitting = added.slice(0, signs.segment(added).containing(room - old)?.index)
  return [front.slice(0, old) + fitting, behind] as const
}
