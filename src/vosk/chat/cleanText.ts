/** Signs that the chat can't carry, above all emoji. */
const unknown =
  /©|®|\ufe0f|[\u2000-\u3300]|\ud83c[\ud000-\udfff]|\ud83d[\ud000-\udfff]|\ud83e[\ud000-\udfff]/g
const most = 500
const signs = new Intl.Segmenter('th')

/** What of a text can be sent. A long one ends with a whole sign, never between a letter and its vowel. */
export function cleanText(text: string) {
  const known = text.replace(unknown, '')
  return known.slice(0, signs.segment(known).containing(most)?.index)
}
