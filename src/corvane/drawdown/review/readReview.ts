import type { DataOf } from '../../../api/operation'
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

function inOrder(dues: Review['mainList'] = []) {
  const day = (due: (typeof dues)[number]) => due.dueDate ?? ''
  return dues.toSorted((one, other) => day(one).localeCompare(day(other)))
}
