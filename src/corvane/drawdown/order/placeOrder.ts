import type { Outcome } from '../../../journey/Sender'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage, CorvaneLoanSummaryPage } from '../../doors'
import type { AwaitedDrawdown } from '../../parts/drawdown'
import { CorvaneSlipPage } from '../slip/CorvaneSlipPage'
import { openHistory } from './openHistory'
import { drawdownConfirmation } from './operations'
import { findRepeated, remember } from './repeatGuard'

const repetition = {
  title: 'รายการเบิกใช้วงเงินซ้ำ',
  description: 'มียอดการเบิกใช้วงเงินที่ใกล้เคียงกันก่อนหน้านี้กรุณาตรวจสอบประวัติการใช้ QZ ก่อนทำรายการอีกครั้ง',
}
const doubt = {
  title: 'ยังไม่ทราบผลการเบิกใช้วงเงิน',
  description: 'กรุณาตรวจสอบประวัติการใช้ QZ ก่อนทำรายการอีกครั้ง',
}

/** The bank's code for an order that can't be. */
const invalid = 1899

/** What the customer confirms on the review. */
export interface DrawdownOrder {
  prodPackageId: string
  /** What the customer asked for, and how many coins make a part of it free of interest. */
  loanAmtTotal: number
  coinsValue: number
  /** The chosen tenor in months, when the product has one. */
  totalPeriods?: string
  payeeAcct: string
  payeeAcctName: string
}

/**
 * Draws the money, once, because the customer pressed "confirm". It asks about a repeated amount, and leads on
 * to the slip, to the landing or to what has been drawn; the caller has nothing left to do.
 */
export async function placeOrder(journey: CorvaneJourney, order: DrawdownOrder) {
  const { overlay } = journey
  // Another press that came through all the same.
  if (overlay.covers) return
  const repeated = await overlay.during(findRepeated(journey, order))
  if (repeated && !(await insists(journey, order, repeated))) return
  const time = Date.now()
  await leadOn(journey, order, await overlay.during(send(journey, order)), time)
}

/** Tells analytics what happens on the review. */
function track({ analytics }: CorvaneJourney, event: string, parameters: Record<string, string>) {
  const entry = { entry_point: 'cvn_dd_review_confirm' }
  analytics.track(event, 'corvane_drawdown_review', { ...entry, ...parameters })
}

/** Asks whether more is really meant, or leads to what was drawn before. Until then nothing is sent. */
async function insists(
  journey: CorvaneJourney,
  { prodPackageId }: DrawdownOrder,
  before: { prodPackageId: string; awaited?: AwaitedDrawdown },
) {
  const button = 'review_draw_down_details.button.error_repeated_withdrawal'
  const answer = await journey.overlay.ask({
    ...(before.awaited ? doubt : repetition),
    primary: { label: 'ดูประวัติการใช้ QZ', key: `${button}_primary_button` },
    secondary: { label: 'ยืนยันทำรายการ', key: `${button}_secondary_button` },
  })
  const insisting = answer === 'secondary'
  track(journey, 'cvn_dd_review_repeate_tnx', {
    product_code: prodPackageId,
    land_to: insisting ? 'cvn_dd_slip' : 'cvn_loan_summ_dd_det',
  })
  if (!insisting) void journey.navigator.push(CorvaneLoanSummaryPage, before)
  return insisting
}

async function send(journey: CorvaneJourney, order: DrawdownOrder) {
  const { totalPeriods, ...drawdown } = order
  const { settle, forget } = await remember(journey, order)
  const outcome = await journey.sender.send(drawdownConfirmation, {
    drawdownConfirm: { ...drawdown, totalPeriods: totalPeriods ? Number(totalPeriods) : null },
  })
  // After a hand-off the customer hasn't read it, and may have drawn more since.
  if (journey.ended) return outcome
  if (outcome.failed) await forget()
  else if (isCertain(outcome)) await settle()
  return outcome
}

/** Of a refusal only the bank's own words, or its code for an order that can't be, tell that nothing was drawn. */
function isCertain(outcome: Outcome<unknown>) {
  if (outcome.is !== 'refused') return outcome.is === 'done'
  return !!outcome.failed || outcome.refused?.code === invalid || !!outcome.refused?.head
}

/** From here on no way leads back to the review: the money has moved, or it may have. */
async function leadOn(
  journey: CorvaneJourney,
  { prodPackageId, loanAmtTotal }: DrawdownOrder,
  outcome: Awaited<ReturnType<typeof send>>,
  time: number,
) {
  const { navigator, overlay } = journey
  // Nothing else that is asked may hide what has become of the money.
  overlay.dismiss()
  if (outcome.is === 'done') {
    const drawdownId = outcome.data?.DrawdownConfirmDetail?.loanInformation?.drawdownTrxnSeq ?? ''
    void navigator.reset(CorvaneSlipPage, { prodPackageId, drawdownId })
    return
  }
  const { refused } = outcome
  const key = 'draw_down_confirmation.button.error_dialog_button_title'
  const certain = isCertain(outcome)
  await overlay.ask({
    ...(certain
      ? { ...journey.wordsFor({ refused }), primary: { label: 'ตกลง', key } }
      : { ...doubt, primary: { label: 'ดูประวัติการใช้ QZ', key } }),
    stays: true,
  })
  const event = refused?.code === invalid ? 'cvn_dd_review_valid_fail' : 'cvn_dd_review_tech_fail'
  track(journey, event, { product_code: prodPackageId })
  if (certain) void navigator.reset(CorvaneLandingPage, { prodPackageId })
  else openHistory(journey, prodPackageId, { amount: loanAmtTotal, time })
}
