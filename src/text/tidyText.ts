/** A typed text without the blanks around it. "ำ" is one sign, though some type two of them, or copy them out of a PDF. */
export const tidyText = (text: string) =>
  text.trim().replace(/\u0E4D([\u0E48-\u0E4B]?)\u0E32/g, '$1\u0E33')
