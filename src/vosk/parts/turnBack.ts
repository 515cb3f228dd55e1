/** The bank writes some of its tags with entities. What stands in for a placeholder stays plain text. */
export function turnBack(html: string, values: Record<string, string> = {}) {
  const tags = html.replaceAll('&lt;', '<').replaceAll('&gt;', '>')
  return Object.entries(values).reduce(
    (text, [name, value]) => text.replaceAll(`<${name}>`, () => plain(value)),
    tags,
  )
}

function plain(text: string) {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
}
