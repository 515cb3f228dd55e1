import type { DataOf } from '../../../api/operation'
import { productOf } from '../../products'
import type { ReviewInput } from './CorvaneReviewDrawdownHolder'
import type { getDrawdownReview } from './operations'

type Review = DataOf<typeof getDrawdownReview.data>

/**
 * Tells what a draw-down will be in the words for one that was made. Its instalments come in any order. What the bank
 * doesn't repeat is as it was `asked` for, and as the page before has shown it.
 */
export function readReview({ mainList, listCoin, ...review }: Review, asked: ReviewInput) {
  const { loanAmtTotal, coinsValue } = asked
  const dues = inOrder(mainList)
  return {
    ...review,
    drawdownAmt: review.drawdownAmt ?? loanAmtTotal,
    integral: review.integral ?? coinsValue,
    drawdownAmountWithCoin: review.drawdownAmountWithCoin ?? coinsValue,
    drawdownAmountWithoutCoin: review.drawdownAmountWithoutCoin ?? loanAmtTotal - coinsValue,
    monthlyInterestRateWithoutCoin: review.monthInstRate,
    yearlyInterestRateWithoutCoin: review.interestRate,
    rateDesc: asked.rateName,
    originalBaseRate: review.baseRate || asked.baseRate,
    spreadRate: review.spreadRate || asked.spreadRate,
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
  if (reference) needed.push('originalBaseRate', 'spreadRate')
  // Where coins keep everything free of interest, nothing else is paid back.
  if (coins && review.drawdownAmountWithoutCoin) needed.push('installmentAmountWithoutCoin')
  if (coinsValue) needed.push('installmentAmountWithCoin')
  return needed.every((name) => review[name] !== undefined)
}

function inOrder(dues: Review['mainList'] = []) {
  const day = (due: (typeof dues)[number]) => due.dueDate ?? ''
  return dues.toSorted((one, other) => day(one).localeCompare(day(other)))
}
