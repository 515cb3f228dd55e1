/** In the order of the bank's sequence. One that is a text is compared as such: "10" comes before "9". */
export function inOrder<Item>(
  items: Item[] = [],
  sequence: (item: Item) => string | number = () => '',
) {
  return items.toSorted((a, b) => {
    const [left, right] = [sequence(a), sequence(b)]
    return left < right ? -1 : Number(left > right)
  })
}
