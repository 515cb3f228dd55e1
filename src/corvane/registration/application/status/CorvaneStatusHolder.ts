import { signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import type { Reply } from '../../../../api/readReply'
import { PageHolder } from '../../../../journey/PageHolder'
import { Poller } from '../../../../journey/Poller'
import { entryOf } from '../../../../text/entryOf'
import { fillTemplate } from '../../../../text/fillTemplate'
import { thaiDate } from '../../../../text/thaiDate'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import {
  CorvaneLandingPage,
  CorvaneOfferSelectionPage,
  CorvaneReviewSubmissionPage,
} from '../../../doors'
import { applyAgain } from '../../applyAgain'
import type { StatusInput } from '../../entry'
import { doneUnseen } from '../../unseenLoan'
import { getApplicationStatus, getPreApplicationStatus } from './operations'
import {
  applicationOutcomes,
  type Outcome,
  preApplicationOutcomes,
  received,
  withoutConsent,
} from './outcomes'

type PreApplication = DataOf<typeof getPreApplicationStatus.data>
type Application = DataOf<typeof getApplicationStatus.data>
type Answer = PreApplication | Application

const isPreApplication = (answer: Answer): answer is PreApplication =>
  'preApplicationStatus' in answer

function outcomeOf(answer: Answer) {
  return isPreApplication(answer)
    ? entryOf(preApplicationOutcomes, answer.preApplicationStatus)
    : entryOf(applicationOutcomes, answer.applicationStatus)
}

/** What the page shows: an outcome whose texts are filled. */
interface Result extends Outcome {
  reference?: string
  productGroup?: string
}

/** Nothing when the text is no number. */
const count = (text = '') => Number.parseInt(text, 10) || undefined

/** Follows an application until the bank has decided. */
export class CorvaneStatusHolder extends PageHolder<CorvaneJourney, StatusInput> {
  override readonly screen = 'loan_registration_submission_status'
  /** Nothing until there is something to tell. */
  readonly result = signal<Result | undefined>(undefined)
  private followed: StatusInput = this.input
  /** The bank's pace holds also when an answer is lost. */
  private latest?: Answer

  private readonly poller = new Poller<Reply<Answer>>(this.journey.platform.state, {
    ask: () => {
      const { api } = this.journey
      const { flow, applicationId, preApplicationId, deeplinkId } = this.followed
      return flow === 'preApproveRegis'
        ? api.call(getPreApplicationStatus, { preApplicationId, deeplinkId })
        : api.call(getApplicationStatus, { applicationId, deeplinkId })
    },
    pace: (reply) => {
      const { pollingInterval, pollingTimes } = this.input
      if (reply.ok) this.latest = reply.data
      const { latest } = this
      const known = this.certain || (latest && outcomeOf(latest)) !== undefined
      return {
        // Also after a rejection: the bank has the last word when it has been asked often enough.
        pending: known && (reply.ok || !reply.refused),
        rate: count(pollingInterval) ?? count(latest?.pollingInterval),
        limit: count(pollingTimes) ?? count(latest?.pollingTimes),
      }
    },
    hear: (reply) => this.hear(reply),
  })

  override async start() {
    const { ncbAccepted } = this.input
    if (ncbAccepted === false) {
      this.track('cvn_regis_app_ncb_result_decline')
      // Shown after the wait and not below it: a press just before the cover comes would be lost.
      await this.during(() => new Promise((resolve) => setTimeout(resolve, 3000)))
      this.result.value = withoutConsent
      return
    }
    if (ncbAccepted) this.trackEntry('cvn_regis_app_submit_result_load')
    this.lookUp()
  }

  override end() {
    super.end()
    this.poller.stop()
  }

  private trackEntry(event: string) {
    this.track(event, { entry_point: this.journey.entryPoint })
  }

  /** The first answer is waited for; the next ones come by themselves. */
  private lookUp() {
    void this.during(() => this.poller.ask())
  }

  /** The bank has the application. Of a link only its answer tells that. */
  private get certain() {
    return this.result.value !== undefined || !this.followed.fromLink
  }

  private hear(reply: Reply<Answer>) {
    if (!reply.ok) return this.miss()
    // What an earlier answer made the page say isn't true any more.
    this.journey.overlay.dismiss()
    const answer = reply.data
    if (!isPreApplication(answer)) {
      if (answer.applicationStatus === 'APPROVED') return this.openLanding(answer)
    } else if (answer.preApplicationStatus === 'APPROVED') {
      return this.openOffer(answer)
    } else if (answer.preApplicationStatus === 'SELECTED') {
      return this.followApplication(answer.applicationId)
    }
    const outcome = outcomeOf(answer)
    if (outcome) return this.show(outcome, answer)
    this.journey.log.reportUnknown(
      isPreApplication(answer) ? 'preApplicationStatus' : 'applicationStatus',
    )
    return this.miss()
  }

  private show(outcome: Outcome, answer: Answer) {
    if (outcome.event && outcome.event !== this.result.value?.event) this.trackEntry(outcome.event)
    const { returnDate = '', productGroup } = answer
    const [id, productName] = isPreApplication(answer)
      ? [answer.preApplicationId, '']
      : [answer.applicationId, answer.productName]
    const { description, again } = outcome
    this.result.value = {
      ...outcome,
      description: fillTemplate(returnDate && again ? `${description}\n\n${again}` : description, {
        productName,
        date: thaiDate(returnDate, 'dd MMM yy') ?? returnDate,
      }),
      reference: `หมายเลขอ้างอิง: ${id}`,
      productGroup,
    }
  }

  /** What the bank has told, or has got, holds also when it doesn't say how it stands. */
  private async miss() {
    if (this.certain) {
      this.result.value ??= received
      return
    }
    await this.fail({}, 'submission_status.btn.genericErrorConfirm')
    return this.journey.leave()
  }

  /** An offer is taken: from now on it's the application that counts. */
  private followApplication(applicationId?: string) {
    this.followed = { applicationId }
    this.poller.renew()
    this.lookUp()
  }

  private openOffer({
    preApplicationId,
    requiredProductRecommend,
    totalOffers = 0,
  }: PreApplication) {
    const { navigator } = this.journey
    if (requiredProductRecommend || totalOffers > 1) {
      void navigator.replace(CorvaneOfferSelectionPage, { preApplicationId })
    } else {
      void navigator.replace(CorvaneReviewSubmissionPage, { preApplicationId, fromStatus: true })
    }
  }

  private openLanding(application: Application) {
    const { prodPackageId, productName } = application
    const { serviceNumber, serviceNumberType, ref1, ref2, ref3 } = application
    const { navigator, bill } = this.journey
    // A second loan has nothing to do with it.
    this.journey.bill = { source: '', amount: '' }
    void navigator.reset(CorvaneLandingPage, {
      prodPackageId,
      entryAction: bill.source === 'bnpl_billpay_input_apply' ? 'BNPL' : 'DEEPLINK',
      entryProduct: prodPackageId,
      serviceNumber,
      serviceNumberType,
      ref1,
      ref2,
      ref3,
      amount: bill.amount,
      failure: doneUnseen(`สินเชื่อ ${productName} ได้รับอนุมัติแล้ว`),
    })
  }

  leave() {
    this.poller.stop()
    if (this.result.value) this.track(this.result.value.leave)
    return this.journey.leave()
  }

  /** The customer wants to try once more, from the beginning. */
  reapply() {
    const { reapply, productGroup } = this.result.value ?? {}
    if (reapply) this.track(reapply)
    applyAgain(this.journey, productGroup)
  }
}
