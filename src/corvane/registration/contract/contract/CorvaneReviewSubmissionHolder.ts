import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import type { Status } from '../../../../api/readReply'
import { earlierChoice } from '../../../../journey/earlierChoice'
import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneConsentDocumentPage, CorvaneSubmissionStatusPage } from '../../../doors'
import { inOrder } from '../../inOrder'
import { askPassword } from '../../password/askPassword'
import type { Confirmation } from '../../password/CorvaneOtpHolder'
import { alreadySent, hasApplication } from '../../password/hasApplication'
import { findLabel, findSection } from '../../sections'
import { getLoanReviewSubmission, regisApplicationValidationV2 } from './operations'

export interface ReviewSubmissionInput {
  preApplicationId: string
  /** The page has taken the place of the application's status: nothing lies below that the customer could go back to. */
  fromStatus?: boolean
  done(): void
}

export type Review = DataOf<typeof getLoanReviewSubmission.data>

const popupKey = 'review_submission.button_dialog_primary'

/** Shows the offer that the customer has taken, and has them sign the contract for it. */
export class CorvaneReviewSubmissionHolder extends PageHolder<
  CorvaneJourney,
  ReviewSubmissionInput
> {
  override readonly screen = 'loan_registration_review_submission'
  readonly review = signal<Review | undefined>(undefined)
  readonly accepted = signal(false)
  readonly offer = computed(() => this.review.value && offerIn(this.review.value))
  /** The bank writes something around the interest, or doesn't want it told. */
  readonly lines = computed(() =>
    inOrder(this.offer.value?.productDetails.details, (line) => line.sortSequence).filter(
      ({ sortSequence, description = '' }) =>
        sortSequence !== 2 || /.{monthlyInterestRate}./s.test(description),
    ),
  )
  /** What the customer has told about the money, as far as the bank asks for it with these loans. */
  readonly purposes = computed(() => {
    const review: Partial<Review> = this.review.value ?? {}
    const offers = (type: string) =>
      review.offerLists?.some(({ productType }) => productType === type)
    const section = findSection(review.component, 'LOAN_PURPOSE')
    const labelOf = (key: string) => findLabel(section, key).labelName
    const all = [
      {
        key: 'purpose',
        label: offers('NANO') && labelOf('PURPOSE'),
        text: review.purposeOfLoanDesc,
      },
      { key: 'business', label: labelOf('BUSINESS_LIST'), text: review.typeOfBusinessDesc },
    ]
    return offers('D_TRACK') ? [] : all.filter(({ label }) => label)
  })

  override async start() {
    const { preApplicationId } = this.input
    const reply = await this.ask(getLoanReviewSubmission, { preApplicationId })
    if (!reply.ok) return this.giveUp(reply)
    // Nobody signs for a loan or a contract that they can't read.
    if (!offerIn(reply.data) || !contractIn(reply.data).labelRemark) return this.giveUp({})
    this.review.value = reply.data
    this.track('cvn_regis_app_reviewloan_load', {
      entry_point: this.journey.entryPoint,
      ...this.product,
    })
  }

  private get product() {
    return { product_type: this.offer.value?.productType ?? '' }
  }

  private async giveUp(reply: { refused?: Status }) {
    await this.fail(reply, popupKey)
    return this.leave()
  }

  leave() {
    return this.input.fromStatus ? this.journey.leave() : this.input.done()
  }

  toggle() {
    this.accepted.value = !this.accepted.value
    this.track(`cvn_regis_app_contract_${this.accepted.value ? 'check' : 'uncheck'}`, this.product)
  }

  async readContract(review: Review) {
    this.track('cvn_regis_app_contract_read', this.product)
    const { productGroup } = review
    const answer = await this.heard(
      this.journey.navigator.push(CorvaneConsentDocumentPage, {
        documentCode: 'TERM_N_CONDITIONS',
        productGroup,
        ...this.draftOf(review),
      }),
    )
    if (answer !== undefined) this.accepted.value = answer
  }

  submit(review: Review) {
    this.track('cvn_regis_app_loan_submit')
    return this.sign(review)
  }

  /** The bank takes the signature as it is, wants a password with it, or has it already. */
  private async sign(review: Review): Promise<unknown> {
    const reply = await this.during(() => this.validate(review))
    if (reply.ok) return this.confirm(review)
    if (reply.refused?.code === alreadySent) return this.follow(reply.data)
    return this.fail(reply, popupKey)
  }

  private validate({ applicationDraftId, custInfoDraftId }: Review) {
    const draft = { applicationDraftId, custInfoDraftId }
    return this.journey.api.call(regisApplicationValidationV2, draft)
  }

  private async confirm(review: Review) {
    const outcome = await this.heard(
      askPassword(this.journey, {
        ...this.draftOf(review),
        event: 'cvn_regis_app_loansubmit_otp',
        arrived: async () => hasApplication(await this.validate(review)),
      }),
    )
    if (outcome?.is === 'done') return this.follow(outcome.data)
    if (outcome?.earlier) await this.tell(earlierChoice, popupKey)
    if (outcome) return this.sign(review)
  }

  private draftOf({ custInfoDraftId, applicationDraftId }: Review) {
    const productType = this.offer.value?.productType
    return {
      flow: 'postSubmissionRegis',
      productType,
      custInfoDraftId,
      applicationDraftId,
    } as const
  }

  /** The contract is signed: nobody comes back to sign it twice. */
  private follow({ applicationId, pollingInterval, pollingTimes }: Partial<Confirmation> = {}) {
    const status = { applicationId, pollingInterval, pollingTimes }
    void this.journey.navigator.replace(CorvaneSubmissionStatusPage, status)
  }
}

/** The words to which the customer agrees. */
export function contractIn({ component }: Partial<Review>) {
  return findLabel(findSection(component, 'LOAN_CONTRACT'), 'LOAN_CONTRACT')
}

/** The offer that the customer has taken. The only one there is needn't have been chosen. */
function offerIn({ offerLists }: Review) {
  return offerLists.length > 1 ? offerLists.find((offer) => offer.isSelected) : offerLists[0]
}
