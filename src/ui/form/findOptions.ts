/** The options with the words that the customer typed. Fewer than three signs would find too much. */
export function findOptions<One extends { label: string }>(options: readonly One[], typed: string) {
  if (typed.length < 3) return options
  const query = typed.toLowerCase()
  return options.filter(({ label }) => label.toLowerCase().includes(query))
}
