/** Sorts by the bank's dates, whose texts sort as their days do. What has none comes last. */
export function newestFirst<Item>(items: Item[], dateOf: (item: Item) => string | undefined) {
  return items.toSorted((a, b) => (dateOf(b) ?? '').localeCompare(dateOf(a) ?? ''))
}
