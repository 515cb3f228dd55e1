/*
 * Describes the question for a draw-down's cost and the shape of the answer. A field without
 * `maybe` must be there for the answer to be usable; the others may be missing, and `readReview`
 * and `isWhole` decide what that means.
 */
import {
  always,
  list,
  maybe,
  number,
  query,
  record,
  text,
  textOrNull,
} from '../../../api/operation'
import { content } from '../parts/content'

const dues = maybe(list(record({ installment: maybe(number), dueDate: maybe(text) })))

/** What a draw-down would cost. It moves no money. */
export const getDrawdownReview = query(
  'getDrawdownReview',
  {
    drawdownReview: record({
      coinsValue: number,
      loanAmtTotal: number,
      prodPackageId: text,
      prodUsage: always('B'),
      totalPeriods: textOrNull,
      accountNo: text,
    }),
  },
  record({
    drawdownAmt: maybe(number),
    totalInterest: number,
    /** How many coins are used. */
    integral: maybe(number),
    monthInstRate: number,
    interestRate: number,
    drawdownAmountWithCoin: maybe(number),
    drawdownAmountWithoutCoin: maybe(number),
    totalMonthlyInstallment: number,
    mainList: dues,
    listCoin: dues,
    baseRate: maybe(text),
    spreadRate: maybe(text),
    totalPeriods: number,
    rpymDay: maybe(text),
    content: maybe(content),
    accountName: maybe(text),
  }),
)
