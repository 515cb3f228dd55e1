/** What the bank's codes mean, apart from 1000 for success. */
export const codes = {
  /** The customer collects no coins yet. */
  noCoins: 1899,
  /** The customer has no loan yet. */
  noLoan: 2001,
  /** Lending isn't open to the customer. */
  closed: 9003,
}
