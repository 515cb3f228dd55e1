import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { requestLogin } from '../../platform/requestLogin'
import { Poller } from '../../ui/Poller'
import {
  cancelTessavoRequest,
  initiateTessavoRequest,
  ndidStatusChecking,
  requestNewTessavo,
  submitTessavoRequest,
  tessavoSubmitResponse,
} from '../operations/request'
import { QmtPrivateIdpLandingPage } from '../privateIdpLanding/QmtPrivateIdpLandingPage'
import type { QmtJourney } from '../QmtJourney'
import { QmtStateHolder } from '../QmtStateHolder'
import type { QmtRequest } from '../request'
import { QmtRequestStatusPage } from '../requestStatus/QmtRequestStatusPage'
import { texts } from '../texts'

const popupKey = 'qmt.identity.request.popup.primary'
const expired = {
  title: texts.tessavoRequestErrorTitle,
  description: texts.tessavoRequestErrorDescription,
}

export class QmtIdentityRequestStateHolder extends QmtStateHolder {
  /** How the bank asks the customer to prove who they are. */
  readonly wording = signal<string | undefined>(undefined)
  private readonly request: { requestId: string }
  private checks?: Poller<unknown>

  constructor(
    journey: QmtJourney,
    private readonly input: Omit<QmtRequest, 'productId'>,
  ) {
    super(journey)
    this.request = { requestId: input.requestId }
  }

  override async start() {
    const reply = await this.busy(() => this.journey.api.call(initiateTessavoRequest, this.request))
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
    this.track('cancel')
    const reply = await this.busy(() => this.journey.api.call(cancelTessavoRequest, this.request))
    if (reply.ok) return this.openLanding()
    await this.fail(reply, popupKey)
    return this.start()
  }

  /** Sends the request, waits until the customer's identity is known, and has them log in once more. */
  async confirm() {
    const { api, platform, host, log, navigator } = this.journey
    this.track('ok')

    const submitted = await this.busy(() => api.call(submitTessavoRequest, this.request))
    if (!submitted.ok) {
      await this.fail(submitted, popupKey)
      return submitted.refused?.code === 3002 ? this.openLanding() : this.start()
    }

    const checked = await this.busy(() => this.untilProved(submitted.data))
    if (!checked.ok) {
      await this.fail(checked, popupKey)
      return this.openLanding()
    }
    if (!checked.data.isNdidExist) {
      await this.busy(() => api.call(requestNewTessavo, this.request))
      await this.tell(expired, popupKey)
      return this.openLanding()
    }

    const token = await this.busy(() => requestLogin(platform, host, log))
    if (!token) return this.start()
    api.renewToken(token)

    const reported = await this.busy(() => api.call(tessavoSubmitResponse, this.request))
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

  private track(key: 'ok' | 'cancel') {
    this.journey.analytics.track(
      'common_qmt_identify_verification_pg',
      'qmtcm_tessavo_identity_request',
      { key },
    )
  }
}
