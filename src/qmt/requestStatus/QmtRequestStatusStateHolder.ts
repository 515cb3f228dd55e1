import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import type { Reply } from '../../api/readReply'
import { PageHolder } from '../../journey/PageHolder'
import { Poller } from '../../ui/Poller'
import { followLink } from '../openDeepLink'
import { type QmtJourney, requestNewTessavo } from '../QmtJourney'
import type { StatusInput } from '../request'
import { getTessavoRequestResult } from './operations'
import { QmtOtherBankHelpSheet } from './QmtOtherBankHelpSheet'
import { trackResult } from './trackResult'

const popupKey = 'qmt.request.status.popup.primary.button'
const tryAgain = {
  title: 'กรุณาขอรายการเดินบัญชีอีกครั้ง',
  description: 'เนื่องจากคำขอก่อนหน้านี้ไม่สำเร็จ',
}

export type RequestResult = Partial<DataOf<typeof getTessavoRequestResult.data>>

/** Follows one request until its statements have come or won't come any more. */
export class QmtRequestStatusStateHolder extends PageHolder<QmtJourney, StatusInput> {
  override readonly screen = 'qmtcm_tessavo_request_status'
  readonly result = signal<RequestResult>({})
  /** Whether there is nothing to look at yet. */
  readonly covered = signal(true)
  /** Seconds that are left to pay the banks' fees. */
  readonly remaining = signal(0)
  readonly view = computed(() => {
    switch (this.result.value.requestStatus) {
      case 'IDP_AUTHEN_PASS':
        return this.remaining.value > 0 ? 'waiting' : 'checking'
      case 'STATEMENT_SUCCESS':
        return 'delivered'
      case 'STATEMENT_TIMEOUT':
      case 'STATEMENT_FAILED':
        return 'undelivered'
    }
  })

  private readonly poller = new Poller<Reply<RequestResult>>(this.journey.platform.state, {
    ask: () => this.journey.api.call(getTessavoRequestResult, { requestId: this.input.requestId }),
    pace: (reply) =>
      reply.ok
        ? {
            pending: ['REQUESTED_PRIVATE', 'IDP_AUTHEN_PASS'].includes(
              reply.data.requestStatus ?? '',
            ),
            rate: reply.data.refreshRateInSec,
            limit: reply.data.refreshMaxLimit ?? 1,
          }
        : { pending: false },
    hear: (reply, last) => this.hear(reply, last),
  })
  /** The bank may not be asked again by itself. */
  private exhausted = false
  private renewed = false
  private clock?: ReturnType<typeof setInterval>

  override start() {
    void this.poller.ask()
  }

  override end() {
    super.end()
    this.poller.stop()
    clearInterval(this.clock)
  }

  /** The customer wants to know now. */
  refresh() {
    if (this.result.value.requestStatus === 'IDP_AUTHEN_PASS' && !this.exhausted) {
      void this.poller.ask(true)
    }
  }

  /** The customer wants to know what to do in the other banks' apps. */
  explain() {
    void this.journey.navigator.sheet(QmtOtherBankHelpSheet, {})
  }

  /** Asks the bank to put a new request in the place of this one. */
  async requestAgain() {
    const reply = await this.ask(requestNewTessavo, { requestId: this.input.requestId })
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      if (this.view.value === 'undelivered') return
    }
    this.startOver()
  }

  startOver() {
    followLink(this.journey, this.result.value.introductionDeeplink)
  }

  leave() {
    return this.journey.leave(this.result.value.callbackDeeplink)
  }

  private async hear(reply: Reply<RequestResult>, last: boolean) {
    const unproved = this.result.value.requestStatus === 'REQUESTED_PRIVATE'
    this.exhausted = last
    this.covered.value = false
    // What an earlier answer made the page say isn't true any more.
    this.journey.overlay.dismiss()
    if (!reply.ok) {
      if (unproved && last) return this.offerNewRequest()
      await this.fail(reply, popupKey)
      const link = this.result.value.callbackDeeplink ?? reply.data?.callbackDeeplink
      return this.journey.leave(link)
    }

    const result = reply.data
    this.result.value = result
    this.countDown(result.requestExpiredInSec ?? 0)
    trackResult(this.journey.analytics, result, this.input.source || this.input.channelId)
    switch (result.requestStatus) {
      case 'REQUESTED_PRIVATE':
        if (last) return this.offerNewRequest()
        this.covered.value = true
        return
      case 'IDP_AUTHEN_FAILED':
        await this.tell(tryAgain, popupKey)
        return this.startOver()
    }
    if (this.view.value) return
    await this.fail({}, popupKey)
    return this.leave()
  }

  /** The customer didn't prove who they are in time. */
  private async offerNewRequest() {
    await this.tell(tryAgain, popupKey)
    return this.requestAgain()
  }

  /** Counts towards a fixed moment, so that a phone that slept shows the right time. */
  private countDown(seconds: number) {
    const deadline = Date.now() + seconds * 1000
    const left = () => Math.max(0, Math.ceil((deadline - Date.now()) / 1000))
    this.remaining.value = seconds
    clearInterval(this.clock)
    if (this.view.value !== 'waiting') return
    this.clock = setInterval(() => {
      this.remaining.value = left()
      if (this.remaining.value) return
      clearInterval(this.clock)
      if (!this.renewed) this.poller.renew()
      this.renewed = true
      void this.poller.ask()
    }, 1000)
  }
}
