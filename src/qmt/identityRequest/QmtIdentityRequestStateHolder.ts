import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { PageHolder } from '../../journey/PageHolder'
import { requestLogin } from '../../platform/requestLogin'
import { requestNewTessavo } from '../../statement/status/requestNewTessavo'
import { Poller } from '../../ui/Poller'
import { QmtPrivateIdpLandingPage, QmtRequestStatusPage } from '../doors'
import type { QmtJourney } from '../QmtJourney'
import type { QmtRequest } from '../request'
import {
  cancelTessavoRequest,
  initiateTessavoRequest,
  ndidStatusChecking,
  submitTessavoRequest,
  tessavoSubmitResponse,
} from './operations'

const popupKey = 'qmt.identity.request.popup.primary'
const expired = {
  title: 'กรุณาขอรายการเดินบัญชีอีกครั้ง',
  description: 'เนื่องจากคำขอก่อนหน้านี้ไม่สำเร็จ',
}

export class QmtIdentityRequestStateHolder extends PageHolder<
  QmtJourney,
  Omit<QmtRequest, 'productId'>
> {
  override readonly screen = 'qmtcm_tessavo_identity_request'
  /** How the bank asks the customer to prove who they are. */
  readonly wording = signal<string | undefined>(undefined)
  private readonly request = { requestId: this.input.requestId }
  private checks?: Poller<unknown>

  override async start() {
    const reply = await this.ask(initiateTessavoRequest, this.request)
    if (reply.ok) {
      this.wording.value = reply.data.identityWording
      return
    }
    await this.fail(reply, popupKey)
    // A landing that gave way to this page would send the customer straight back, again and again.
    if (this.journey.navigator.screens.value.length > 1) return this.openLanding()
    return this.journey.leave()
  }

  async cancel() {
    this.track('common_qmt_identify_verification_pg', { key: 'cancel' })
    const reply = await this.ask(cancelTessavoRequest, this.request)
    if (reply.ok) return this.openLanding()
    await this.fail(reply, popupKey)
    return this.start()
  }

  /** Sends the request, waits until the customer's identity is known, and has them log in once more. */
  async confirm() {
    const { api, platform, host, log, navigator } = this.journey
    this.track('common_qmt_identify_verification_pg', { key: 'ok' })

    const submitted = await this.ask(submitTessavoRequest, this.request)
    if (!submitted.ok) {
      await this.fail(submitted, popupKey)
      return submitted.refused?.code === 3002 ? this.openLanding() : this.start()
    }

    const checked = await this.during(() => this.untilProved(submitted.data))
    if (!checked.ok) {
      await this.fail(checked, popupKey)
      return this.openLanding()
    }
    if (!checked.data.isNdidExist) {
      await this.ask(requestNewTessavo, this.request)
      await this.tell(expired, popupKey)
      return this.openLanding()
    }

    const token = await this.during(() => requestLogin(platform, host, log))
    if (!token) return this.start()
    api.renewToken(token)

    const reported = await this.ask(tessavoSubmitResponse, this.request)
    if (!reported.ok) {
      await this.fail(reported, popupKey)
      return this.openLanding()
    }
    const { requestId, entryPoint: source, channelId } = this.input
    void navigator.reset(QmtRequestStatusPage, { requestId, source, channelId })
  }

  override end() {
    super.end()
    this.checks?.stop()
  }

  /** Resolves with the first answer that settles the matter, or with the last one that the bank allows. */
  private untilProved(pace: DataOf<typeof submitTessavoRequest.data>) {
    const { api, platform } = this.journey
    const ask = () => api.call(ndidStatusChecking, this.request)
    const { refreshRateInSec: rate, refreshMaxLimit: limit } = pace
    return new Promise<Awaited<ReturnType<typeof ask>>>((resolve) => {
      const checks = new Poller(platform.state, {
        ask,
        pace: (reply) => ({ pending: reply.ok && !reply.data.isNdidExist, rate, limit }),
        hear: (reply, last) => {
          if (reply.ok && !reply.data.isNdidExist && !last) return
          checks.stop()
          resolve(reply)
        },
      })
      checks.begin({ pending: true, rate, limit })
      this.checks = checks
    })
  }

  private openLanding() {
    const { requestId, entryPoint: source, channelId, chProdId } = this.input
    const entry = { requestId, source, channelId, chProdId }
    void this.journey.navigator.reset(QmtPrivateIdpLandingPage, entry)
  }
}
