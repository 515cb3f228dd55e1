import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneMobileSelectionPage } from '../mobile/CorvaneMobileSelectionPage'
import { getMobileNumberList } from '../mobile/operations'
import type { PasswordRequest } from './CorvaneOtpHolder'
import { CorvaneOtpPage } from './CorvaneOtpPage'

/**
 * Has the customer confirm something with a one-time password. Resolves with what became of it; nothing when the
 * customer leaves. An existing loan may know several numbers, of which they choose one first.
 */
export async function askPassword(
  journey: CorvaneJourney,
  request: PasswordRequest,
  /** The existing loan, and the page key of a failure's button. */
  loan?: { prodPackageId: string; popupKey: string },
) {
  const { api, overlay, navigator } = journey
  if (loan) {
    const { prodPackageId } = loan
    const reply = await overlay.patiently(api.call(getMobileNumberList, { prodPackageId }))
    if (!reply) return
    if (!reply.ok) return void (await journey.explain(reply, loan.popupKey))
    const { mobileNumberList, isMatchedCvnSingleMobile } = reply.data
    const settled =
      isMatchedCvnSingleMobile ||
      (await navigator.push(CorvaneMobileSelectionPage, { prodPackageId, mobileNumberList }))
    if (!settled) return
  }
  return navigator.push(CorvaneOtpPage, request)
}
