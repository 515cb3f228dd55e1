/** A typed text without the blanks around it. "ำ" is one sign, though some type two of them, or copy them out of a PDF. */
export function tidyText(text: string) {
  const bare = text.trim()
  // Few have such signs, and to replace them in each name of a long list would hold up whoever types.
  if (!bare.includes('\u0E4D')) return bare
  return bare.replace(/\u0E4D([\u0E48-\u0E4B]?)\u0E32/g, '$1\u0E33')
}
