import type * as v from 'valibot'
import { flag, maybe, number, record, text } from '../../api/operation'

/** What a list says of one draw-down: money that the customer took from their credit line. */
export const drawdown = record({
  drawdownAmt: maybe(number),
  /** The part that bears interest. */
  drawdownAmtWithoutCoin: maybe(number),
  /** The part that coins keep free of interest; one coin for each baht. */
  drawdownAmtWithCoin: maybe(number),
  interestRateWithCoin: maybe(number),
  /** In per cent a month. */
  interestRateWithoutCoin: maybe(number),
  drawdownDateTime: maybe(text),
  billPaidOff: maybe(flag),
  loanDrawdownNo: maybe(text),
  billerName: maybe(text),
  /** "B" when it paid a bill. */
  trxnFlag: maybe(text),
})

export type Drawdown = v.InferOutput<typeof drawdown>

/** One that was ordered, and that the bank may still be at work on. */
export interface AwaitedDrawdown {
  amount: number
  /** When it was ordered, by the phone's clock. */
  time: number
}
