import type { DataOf } from '../../../api/operation'
import { productOf } from '../../products'
import type { getDrawdownReview } from './operations'

type Review = DataOf<typeof getDrawdownReview.data>

/** Tells what a draw-down will be in the words for one that was made. Its instalments come in any order. */
export function readReview({ mainList, listCoin, ...review }: Review, rateDesc: string) {
  const dues = inOrder(mainList)
  return {
    ...review,
    monthlyInterestRateWithoutCoin: review.monthInstRate,
    yearlyInterestRateWithoutCoin: review.interestRate,
    rateDesc,
    originalBaseRate: review.baseRate,
    installment: review.totalMonthlyInstallment,
    installmentAmountWithCoin: inOrder(listCoin)[0]?.installment,
    installmentAmountWithoutCoin: dues[0]?.installment,
    fromDate: dues[0]?.dueDate,
    toDate: dues.at(-1)?.dueDate,
  }
}

/** Whether the customer can read all that they sign. Each product has figures of its own. */
export function isWhole(
  review: ReturnType<typeof readReview>,
  { prodPackageId, coinsValue }: { prodPackageId: string; coinsValue: number },
) {
  const { coins, reference } = productOf(prodPackageId)
  const needed: (keyof typeof review)[] = []
  if (reference) needed.push('baseRate', 'spreadRate')
  if (coins) needed.push('drawdownAmountWithoutCoin')
  // Where coins keep everything free of interest, nothing else is paid back.
  if (coins && review.drawdownAmountWithoutCoin) needed.push('installmentAmountWithoutCoin')
  if (coinsValue) needed.push('drawdownAmountWithCoin', 'integral', 'installmentAmountWithCoin')
  return needed.every((name) => review[name] !== undefined)
}

function inOrder(dues: Review['mainList'] = []) {
  const day = (due: (typeof dues)[number]) => due.dueDate ?? ''
  return dues.toSorted((one, other) => day(one).localeCompare(day(other)))
}
