import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { isLockedOut } from '../../api/readReply'
import type { Words } from '../../journey/Journey'
import { logIn } from '../../journey/logIn'
import { PageHolder } from '../../journey/PageHolder'
import { Poller } from '../../journey/Poller'
import type { Outcome } from '../../journey/Sender'
import { findSent, isOver, unknownCancellation, untold } from '../../statement/standing'
import { requestNewTessavo } from '../../statement/status/requestNewTessavo'
import { QmtPrivateIdpLandingPage, QmtRequestStatusPage } from '../doors'
import { getTessavoLanding } from '../privateIdpLanding/operations'
import type { QmtJourney } from '../QmtJourney'
import type { QmtRequest } from '../request'
import { getTessavoRequestResult } from '../requestStatus/operations'
import {
  cancelTessavoRequest,
  initiateTessavoRequest,
  ndidStatusChecking,
  submitTessavoRequest,
  tessavoSubmitResponse,
} from './operations'

type Pace = DataOf<typeof submitTessavoRequest.data>

const popupKey = 'qmt.identity.request.popup.primary'
/** The bank doesn't take a request twice. */
const alreadySent = 3002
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
  /** How the bank wants to be asked for the proof. Who logs in anew has sent their request already. */
  private pace?: Pace
  private checks?: Poller<unknown>

  override async start() {
    const { api } = this.journey
    const reply = await this.patiently(() => api.call(initiateTessavoRequest, this.request))
    if (reply?.ok) {
      this.wording.value = reply.data.identityWording
      return
    }
    if (reply) await this.fail(reply, popupKey)
    // A landing that gave way to this page would send the customer straight back, again and again.
    if (this.journey.navigator.screens.value.length > 1) return this.openLanding()
    return this.journey.leave()
  }

  async cancel() {
    this.track('common_qmt_identify_verification_pg', { key: 'cancel' })
    const outcome = await this.send(cancelTessavoRequest, this.request, this.isOver)
    if (outcome.is !== 'done') await this.explain(outcome, unknownCancellation)
    return outcome.is === 'refused' ? this.start() : this.openLanding()
  }

  /** Sends the request, waits until the customer's identity is known, and has them log in once more. */
  async confirm() {
    this.track('common_qmt_identify_verification_pg', { key: 'ok' })

    const pace = this.pace ?? (await this.submit())
    if (!pace) return
    this.pace = pace

    const checked = await this.patiently(() => this.untilProved(pace))
    // Who waits no longer may cancel, or go on waiting.
    if (!checked) return this.checks?.stop()
    if (!checked.ok) {
      await this.fail(checked, popupKey)
      return this.openLanding()
    }
    if (!checked.data.isNdidExist) {
      await this.send(requestNewTessavo, this.request, this.isOver)
      await this.tell(expired, popupKey)
      return this.openLanding()
    }

    if (!(await this.heard(logIn(this.journey)))) return this.start()

    const reported = await this.send(tessavoSubmitResponse, this.request)
    if (reported.is !== 'done') {
      await this.explain(reported)
      return this.openLanding()
    }
    const { requestId, entryPoint: source, channelId } = this.input
    void this.journey.navigator.reset(QmtRequestStatusPage, { requestId, source, channelId })
  }

  /** Resolves with nothing when the customer goes on elsewhere. */
  private async submit() {
    const outcome = await this.send(submitTessavoRequest, this.request, () => this.findPace())
    if (outcome.is === 'done' && outcome.data) return outcome.data
    const { refused } = outcome
    const isSent = refused?.code === alreadySent
    // Whoever has left after sending it, and is back, goes on with it.
    const found = isSent && (await this.during(() => this.findPace()))
    if (typeof found === 'object') return found
    // Of a request on its way only the bank's own words are told.
    if (outcome.is !== 'done' && (found !== true || refused?.head)) await this.explain(outcome)
    if (outcome.is === 'refused' && !isSent) void this.start()
    else this.openLanding()
  }

  override end() {
    super.end()
    this.checks?.stop()
  }

  /** Resolves with the first answer that settles the matter, or with the last one that the bank allows. */
  private untilProved(pace: Pace) {
    const { api, platform } = this.journey
    const ask = () => api.call(ndidStatusChecking, this.request)
    // A lost answer settles nothing. Who has to log in anew gets none.
    const isOpen = (reply: Awaited<ReturnType<typeof ask>>) => {
      return reply.ok ? !reply.data.isNdidExist : !reply.refused && !isLockedOut(reply)
    }
    const { refreshRateInSec: rate, refreshMaxLimit: limit } = pace
    return new Promise<Awaited<ReturnType<typeof ask>>>((resolve) => {
      const checks = new Poller(platform.state, {
        ask,
        pace: (reply) => ({ pending: isOpen(reply), rate, limit }),
        hear: (reply, last) => {
          if (isOpen(reply) && !last) return
          checks.stop()
          resolve(reply)
        },
      })
      checks.begin({ pending: true, rate, limit })
      this.checks = checks
    })
  }

  private readonly findLanding = () => {
    const { channelId: entryFromChannelId, chProdId: entryFromProductId } = this.input
    const entry = { entryFromChannelId, entryFromProductId }
    return this.journey.api.call(getTessavoLanding, { ...this.request, ...entry })
  }

  private readonly isOver = () => isOver(this.findLanding)

  /** What a lost answer held. True when the request is further than this page. */
  private async findPace() {
    const { api } = this.journey
    const found = await findSent(
      () => api.call(getTessavoRequestResult, this.request),
      this.findLanding,
    )
    if (typeof found !== 'object') return found
    const { requestStatus, refreshRateInSec = 0, refreshMaxLimit = 0 } = found
    return requestStatus !== 'REQUESTED_PRIVATE' || { refreshRateInSec, refreshMaxLimit }
  }

  /** Tells why something wasn't done, or that the landing knows whether it was. */
  private explain(outcome: Exclude<Outcome<unknown>, { is: 'done' }>, words?: Words) {
    if (outcome.is === 'refused') return this.fail(outcome, popupKey)
    return this.askCustomer(untold(popupKey, words))
  }

  private openLanding() {
    const { requestId, entryPoint: source, channelId, chProdId } = this.input
    const entry = { requestId, source, channelId, chProdId }
    void this.journey.navigator.reset(QmtPrivateIdpLandingPage, entry)
  }
}
