/** Who has fewer coins can't use them. */
export const fewestCoins = 100
