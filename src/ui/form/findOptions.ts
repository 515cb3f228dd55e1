import { tidyText } from '../../text/tidyText'

/** The options with the words that the customer typed. In a long list fewer than three signs find too much. */
export function findOptions<One extends { label: string }>(
  options: readonly One[],
  typed: string,
  fewest = 3,
) {
  const query = tidyText(typed).toLowerCase()
  if (query.length < fewest) return options
  return options.filter(({ label }) => tidyText(label).toLowerCase().includes(query))
}
