/*
 * Turns the bank's answer about a draw-down into the figures and terms that the views draw. Both
 * functions accept a partial answer and compute nothing: they rename fields and fill gaps. What a
 * product is like, by `productOf`, decides which optional parts the figures get.
 */
import { productOf } from '../../products'
import { findLabel } from '../parts/content'
import { dueDayLabel } from '../parts/dueDayLabel'
import type { Figures } from '../parts/Figures'
import type { Terms } from '../parts/InstalmentTerms'
import type { DrawdownDetails } from './getDrawdownData'

interface Reading {
  prodPackageId: string
  name: string
  /** Whether a part of the amount is told as free of interest. */
  free: boolean
  /** Which of several fitting labels counts. */
  label: 'first' | 'last'
}

export function readFigures(
  drawdown: Partial<DrawdownDetails>,
  { prodPackageId, name, free, label }: Reading,
) {
  const { coins, reference } = productOf(prodPackageId)
  const { rateDesc = '', originalBaseRate = '', spreadRate = '' } = drawdown
  // Missing amounts and rates become 0, but a missing interest stays undefined, so a view can tell
  // it from none.
  const figures: Figures = {
    name,
    amount: drawdown.drawdownAmt ?? 0,
    interest: drawdown.totalInterest,
    monthlyRate: drawdown.monthlyInterestRateWithoutCoin ?? 0,
    yearlyRate: drawdown.yearlyInterestRateWithoutCoin ?? 0,
  }
  // For a sample with 'MRR', '7.125' and '17.875' this gives the name, the base rate and the
  // spread as texts, not as one sum.
  if (reference) {
    const remark = findLabel(drawdown.content, label, 'INTEREST_REST', rateDesc)
    figures.reference = { name: rateDesc, rate: originalBaseRate, spread: spreadRate, remark }
  }
  // Without coins the amount isn't divided, so neither `free` nor `charged` is set, whatever the
  // caller asked for.
  if (!coins) return figures
  if (free) {
    figures.free = {
      amount: drawdown.drawdownAmountWithCoin ?? 0,
      coins: drawdown.integral ?? 0,
      monthly: drawdown.installmentAmountWithCoin ?? 0,
    }
  }
  figures.charged = {
    amount: drawdown.drawdownAmountWithoutCoin ?? 0,
    monthly: drawdown.installmentAmountWithoutCoin ?? 0,
  }
  return figures
}

export function readTerms(drawdown: Partial<DrawdownDetails>): Terms {
  // An empty or missing day passes through `&&` as it is, so `dueDayLabel` sees only a day that is
  // there.
  return {
    months: drawdown.totalPeriods ?? 0,
    from: drawdown.fromDate,
    to: drawdown.toDate,
    dueDay: drawdown.rpymDay && dueDayLabel(drawdown.rpymDay),
    monthly: drawdown.installment ?? 0,
  }
}
