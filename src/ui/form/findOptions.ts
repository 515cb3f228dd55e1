import type { Option } from './ChoiceField'

/** The options with the words that the customer typed. Fewer than three signs would find too much. */
export function findOptions<Value>(options: readonly Option<Value>[], typed: string) {
  if (typed.length < 3) return options
  const query = typed.toLowerCase()
  return options.filter(({ label }) => label.toLowerCase().includes(query))
}
