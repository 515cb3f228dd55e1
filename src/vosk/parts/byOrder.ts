/** In the bank's order, which it writes as a text. An item whose order is no number keeps its place. */
export function byOrder<Item>(
  items: readonly Item[] | undefined,
  order: (item: Item) => string | number | undefined,
) {
  const place = (item: Item) => Number.parseInt(String(order(item)), 10)
  const ordered = (items ?? [])
    .filter((item) => !Number.isNaN(place(item)))
    .toSorted((one, other) => place(one) - place(other))
  return (items ?? []).map((item) => (Number.isNaN(place(item)) ? item : (ordered.shift() as Item)))
}
