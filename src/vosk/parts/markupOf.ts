/** The markup that the bank means, also where it has written it with entities. `values` fill placeholders as plain text. */
export function markupOf(text: string, values: Record<string, string> = {}) {
  const markup = text.replaceAll('&lt;', '<').replaceAll('&gt;', '>').replaceAll('&amp;', '&')
  return Object.entries(values).reduce(
    (filled, [name, value]) => filled.replaceAll(`<${name}>`, () => plain(value)),
    markup,
  )
}

function plain(text: string) {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
}
