/** A picture of the pages about coins. */
export function loyaltyPicture(name: string) {
  return `packages/corvane_loyalty/lib/assets/images/${name}.svg`
}
