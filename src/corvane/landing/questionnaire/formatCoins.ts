import { formatAmount } from '../../../text/formatAmount'

/** "20", and "2.50" where there are parts of a coin. */
export function formatCoins(coins: number) {
  return formatAmount(coins, Number.isInteger(coins) ? 0 : 2)
}
