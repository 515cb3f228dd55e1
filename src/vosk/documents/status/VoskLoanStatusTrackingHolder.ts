import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { VoskLoanInfoDetailPage } from '../../doors'
import type { PreviousPage } from '../../openNextPage'
import { byOrder } from '../../parts/byOrder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { inquiryLoanStatusTracking, inquiryPicturedStatusTracking } from '../../parts/operations'
import { pictureAddress } from '../../parts/pictures'
import type { VoskJourney } from '../../VoskJourney'
import { nextStep } from './nextStep'
import { VoskLoanStatusTrackingQrPage } from './VoskLoanStatusTrackingQrPage'

export interface TrackingInput {
  from: PreviousPage
  /** The picture of the page that the customer comes from. */
  background?: string
  done(): void
}

type Tracking = DataOf<typeof inquiryPicturedStatusTracking.data>

/** Shows how far the application is, and leads to whatever comes next. */
export class VoskLoanStatusTrackingHolder extends PageHolder<VoskJourney, TrackingInput> {
  /** Nothing until the bank has answered. */
  readonly tracking = signal<Partial<Tracking> | undefined>(undefined)
  /** What the customer reads when they have no application. */
  readonly nothing = signal('')
  /** The page below works on it, and the status may be that of another one. */
  private readonly before = this.journey.application

  override async start() {
    const { journey, input } = this
    const fromPage = input.from.toLowerCase()
    const question = this.background ? inquiryLoanStatusTracking : inquiryPicturedStatusTracking
    const reply = await this.ask(question, { fromPage })
    // The bank tells this way that there is no application.
    if (!reply.ok && reply.refused?.code === 9300) {
      this.nothing.value = reply.refused.desc
      this.tracking.value = { ...this.tracking.value, ...reply.data, item: undefined }
    } else if (reply.ok) {
      journey.offersChat.value = reply.data.liveChatToggleFlag === 'Y'
      const [application] = reply.data.item ?? []
      const { applicationId } = journey.application
      journey.add(application ?? {})
      // Who joins one loan may have one of their own.
      if (applicationId && applicationId !== journey.application.applicationId) {
        journey.add({ borrowerType: '' })
      }
      // It has come this far with somebody who borrows too.
      if (application?.loanStatus === 'COBORROWER') journey.turnIntoReferral()
      this.nothing.value = ''
      // The picture stays: it isn't loaded again.
      this.tracking.value = { ...this.tracking.value, ...reply.data }
    } else {
      await this.fail(reply, dialogTextKeys('VOSKLoanStatusTracking.errorDialog'))
      // What was known before is better than nothing.
      if (!this.tracking.value) input.done()
    }
  }

  leave() {
    this.journey.turnBack(this.before)
    this.input.done()
  }

  get application() {
    return this.tracking.value?.item?.[0]
  }

  get steps() {
    return byOrder(this.application?.body, ({ bodySequence }) => bodySequence)
  }

  get headers() {
    return this.tracking.value?.contents?.filter(({ keyName }) => keyName === 'header') ?? []
  }

  get background() {
    const own = this.tracking.value?.backgroundImage?.find(
      ({ productType }) => productType === 'VOSK_LANDING_HEADER',
    )
    return this.input.background ?? pictureAddress(own?.photo)
  }

  get next() {
    return nextStep(this.application)
  }

  async goOn() {
    const { next } = this
    if (!next) return
    if (next.event) this.track(next.event)
    await this.heard(this.journey.navigator.push(next.page, {}))
    // The application may have moved on.
    await this.start()
  }

  /** Where a link leads depends on its step alone, whatever it names. */
  follow(step: string | undefined) {
    const { navigator } = this.journey
    if (step === '3') return navigator.push(VoskLoanInfoDetailPage, {})
    if (step !== '4') return
    if (this.application?.loanStatus === 'FOLLOW UP') this.track('VOSK_StatusTracking_FollowUp_QR')
    return navigator.push(VoskLoanStatusTrackingQrPage, {})
  }
}
