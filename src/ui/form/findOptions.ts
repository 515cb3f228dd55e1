/** The options with the words that the customer typed. In a long list fewer than three signs find too much. */
export function findOptions<One extends { label: string }>(
  options: readonly One[],
  typed: string,
  fewest = 3,
) {
  if (typed.length < fewest) return options
  const query = typed.toLowerCase()
  return options.filter(({ label }) => label.toLowerCase().includes(query))
}
