import type { CorvaneJourney } from '../../CorvaneJourney'

/** What the customer confirms on the review. */
export interface DrawdownOrder {
  prodPackageId: string
  /** What the customer asked for, and how many coins make a part of it free of interest. */
  loanAmtTotal: number
  coinsValue: number
  /** The chosen tenor in months, when the product has one. */
  totalPeriods?: string
  /** The amount that the review showed, which the guard compares. */
  drawdownAmt: number
  payeeAcct: string
  payeeAcctName: string
}

/**
 * Draws the money, once, because the customer pressed "confirm". It asks about a repeated amount, and leads on
 * to the slip, to the landing or to what has been drawn; the caller has nothing left to do.
 */
export async function placeOrder(_journey: CorvaneJourney, _order: DrawdownOrder) {
  throw new Error('Orders can’t be placed yet.')
}
