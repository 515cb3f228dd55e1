/** The bank writes some of its markup with entities. What stands in for a placeholder stays plain text. */
export function turnBack(html: string, values: Record<string, string> = {}) {
  const markup = html.replaceAll('&lt;', '<').replaceAll('&gt;', '>').replaceAll('&amp;', '&')
  return Object.entries(values).reduce(
    (text, [name, value]) => text.replaceAll(`<${name}>`, () => plain(value)),
    markup,
  )
}

function plain(text: string) {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
}
