/*
 * Supplies the QMT side of the shared status holder: which operations to call, what to track and
 * which links lead on or out. `StatusHolder` keeps the latest answer in `result`, and the links
 * are read from there when needed, so they follow the newest answer. `load` fetches the status and
 * `findLanding` the landing data for the same request.
 */
import type { DataOf } from '../../api/operation'
import { StatusHolder } from '../../statement/status/StatusHolder'
import { followLink } from '../openDeepLink'
import { getTessavoLanding } from '../privateIdpLanding/operations'
import type { QmtJourney } from '../QmtJourney'
import type { StatusInput } from '../request'
import { getTessavoRequestResult } from './operations'
import { QmtOtherBankHelpSheet } from './QmtOtherBankHelpSheet'
import { trackResult } from './trackResult'

export type Result = DataOf<typeof getTessavoRequestResult.data>

export class QmtRequestStatusStateHolder extends StatusHolder<QmtJourney, StatusInput, Result> {
  override readonly screen = 'qmtcm_tessavo_request_status'
  protected readonly popupKey = 'qmt.request.status.popup.primary.button'

  protected load() {
    const { requestId } = this.input
    return this.journey.api.call(getTessavoRequestResult, { requestId })
  }

  protected findLanding() {
    const { requestId, channelId: entryFromChannelId } = this.input
    return this.journey.api.call(getTessavoLanding, { requestId, entryFromChannelId })
  }

  protected trackResult(result: Result) {
    const { source, channelId } = this.input
    // `||` lets an empty source fall back to the channel as well.
    trackResult(this.journey.analytics, result, source || channelId)
  }

  protected async endUnproved() {
    // Waits until the customer has been told before the new request starts.
    await this.tellFailedProof()
    return this.requestAgain()
  }

  protected endRefused() {
    return this.startOver()
  }

  /** The customer wants to know now. */
  refresh() {
    // Asks early only while payment is awaited and the poller isn't `exhausted`; otherwise a pull
    // does nothing.
    if (this.result.value.requestStatus === 'IDP_AUTHEN_PASS' && !this.exhausted.value) {
      void this.poller.ask(true)
    }
  }

  /** The customer wants to know what to do in the other banks' apps. */
  explain() {
    void this.journey.navigator.sheet(QmtOtherBankHelpSheet, {})
  }

  startOver() {
    followLink(this.journey, this.result.value.introductionDeeplink)
  }

  leave(refused?: Partial<Result>) {
    // The last good answer's link wins. The refusal's own link serves when no answer has brought
    // one.
    const link = this.result.value.callbackDeeplink ?? refused?.callbackDeeplink
    return this.journey.leave(link)
  }
}
