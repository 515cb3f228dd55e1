/*
 * Loads the review and the terms together, keeps the customer's answers as signals for the page,
 * and saves them as a draft when the customer goes on or back. `start` has to fill the signals
 * first; until it has, leaving saves nothing. Reading a document opens a page whose answer comes
 * back into the matching signal. Going on saves first and then opens the credit bureau's consent.
 */
import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneConsentDocumentPage } from '../../../doors'
import type { Application } from '../../application'
import type { ConsentDocument } from '../../entry'
import { EmailSheet } from './EmailSheet'
import { getApplicationReview, getTermNCond, updateApplicationInfoDraft } from './operations'

export interface ReviewInput {
  application: Application
  done(applicationDraftId?: string): void
}

export type Review = DataOf<typeof getApplicationReview.data>
type ModelConsent = NonNullable<DataOf<typeof getTermNCond.data>>['modelConsent']

const popupKey = 'loan_registration_review.popup_primary_button'

/** Shows the application as the bank has put it together, and asks for what the customer has to agree to. */
export class CorvaneReviewHolder extends PageHolder<CorvaneJourney, ReviewInput> {
  override readonly screen = 'loan_registration_review'
  /**
   * Stays undefined until both loads have succeeded. The page shows its content by it, and
   * `goBack` takes it as the sign that there is something to save.
   */
  readonly review = signal<Review | undefined>(undefined)
  readonly acceptsTerms = signal(false)
  /** The bank must send its documents somewhere. */
  readonly takesEmail = signal(true)
  readonly modelConsent = signal<ModelConsent>(undefined)
  /** Nothing until the customer has answered. */
  readonly acceptsModel = signal<boolean | undefined>(undefined)
  /**
   * E-mail and terms must be true, but a displayed model consent need only be answered: false is
   * enough, undefined isn't. One that isn't displayed doesn't count.
   */
  readonly complete = computed(
    () =>
      this.takesEmail.value &&
      this.acceptsTerms.value &&
      (!this.modelConsent.value?.isDisplayed || this.acceptsModel.value !== undefined),
  )
  /**
   * Begins as the caller's id and gives way to the one in the terms' reply, if there is one.
   * Saves, documents and the way back use this field, not the input's id.
   */
  private applicationDraftId = this.input.application.applicationDraftId

  override async start() {
    this.track('cvn_regis_app_review_load')
    const { api } = this.journey
    const { custInfoDraftId, productGroup, applicationDraftId } = this.input.application
    const ids = { custInfoDraftId, productGroup }
    // The requests run side by side and stand or fall together, as the review can't be agreed to
    // without its terms.
    const [review, terms] = await this.during(() =>
      Promise.all([
        api.call(getApplicationReview, ids),
        api.call(getTermNCond, { ...ids, applicationDraftId }),
      ]),
    )
    if (!review.ok || !terms.ok) {
      // An empty object is passed instead of a reply, so the popup has general words whichever
      // load failed. After it the caller is told without an id.
      await this.fail({}, popupKey)
      return this.input.done()
    }
    const { tnc, modelConsent, applicationDraftId: kept } = terms.data ?? {}
    this.acceptsTerms.value = tnc?.flag ?? false
    this.modelConsent.value = modelConsent
    this.acceptsModel.value = modelConsent?.flag
    this.applicationDraftId = kept ?? applicationDraftId
    // Set last, so that whoever sees a review also finds the ticks and the draft's id in place.
    this.review.value = review.data
  }

  /** The customer goes on, once the bank has kept what they agreed to. */
  async confirm() {
    this.track('cvn_regis_app_review_next', { entry_point: this.journey.entryPoint })
    const reply = await this.save()
    // Stops here on a failed save; otherwise the credit bureau's page would open for consents the
    // bank hasn't kept.
    if (!reply.ok) return this.fail(reply, popupKey)
    void this.open('NCB_CONSENT')
  }

  /**
   * Editing takes the same way as going back, so the ticks are saved before the customer leaves.
   */
  edit() {
    this.track('cvn_regis_app_review_cust_info_edit')
    return this.goBack()
  }

  /** Back to what the customer told about themselves. */
  async goBack() {
    // What was never shown has nothing to save.
    if (!this.review.value || this.busy) return this.input.done(this.applicationDraftId)
    // Gets here only with a review on show and nothing under way. A second call during this save
    // takes the exit above, so a quick double press saves once.
    const reply = await this.save()
    if (!reply.ok) {
      const button = await this.askCustomer({
        ...this.journey.wordsFor(reply),
        primary: { label: 'ตกลง', key: popupKey },
        secondary: { label: 'ย้อนกลับโดยไม่บันทึก', key: 'loan_registration_review.btnCancelKey' },
      })
      // Staying is the one choice that stops here. Any other outcome of the question goes on to
      // leave, with the latest answers unsaved.
      if (button === 'primary') return
    }
    this.input.done(this.applicationDraftId)
  }

  private save() {
    const { acceptsTerms, acceptsModel, modelConsent } = this
    // Tells "declined" from "not answered". Displayed and false is saved as "N", displayed and
    // undefined as empty text, and so is a consent that isn't displayed, even if the bank sent a
    // flag with it.
    const asked = modelConsent.value?.isDisplayed && acceptsModel.value !== undefined
    return this.ask(updateApplicationInfoDraft, {
      applicationDraftId: this.applicationDraftId,
      applicationInfoDraft: {
        tncFlag: acceptsTerms.value ? 'Y' : 'N',
        modelConsentFlag: asked ? (acceptsModel.value ? 'Y' : 'N') : '',
      },
    })
  }

  /** Hands back the customer's answer; nothing when they leave without one. */
  private open(documentCode: ConsentDocument['documentCode'], html?: string) {
    const { custInfoDraftId, productGroup } = this.input.application
    return this.heard(
      this.journey.navigator.push(CorvaneConsentDocumentPage, {
        documentCode,
        html,
        custInfoDraftId,
        productGroup,
        applicationDraftId: this.applicationDraftId,
        isPreApproval: this.review.value?.isPreApproveRequired,
      }),
    )
  }

  async readTerms() {
    this.track('cvn_regis_app_review_termandcon_read')
    const accepted = await this.open('TERM_N_CONDITIONS')
    // Undefined means the page was left without an answer, and then the earlier tick has to stand.
    // A plain assignment would wipe it.
    if (accepted !== undefined) this.acceptsTerms.value = accepted
  }

  async readModelConsent() {
    this.track('cvn_regis_app_model_consent_read')
    // Unlike the terms, this text came with the terms' reply and is handed to the page.
    const accepted = await this.open('MODEL_CONSENT', this.modelConsent.value?.content)
    if (accepted !== undefined) this.acceptsModel.value = accepted
  }

  readAboutEmail() {
    this.track('cvn_regis_app_review_read_ncbs')
    const { review } = this
    if (review.value) void this.journey.navigator.sheet(EmailSheet, { review: review.value })
  }

  async toggleEmail() {
    // Flipped before anything is asked, so `complete` is false for as long as the question is
    // open. Ticking the box again needs no question and ends here.
    this.takesEmail.value = !this.takesEmail.value
    if (this.takesEmail.value) return
    this.track('cvn_regis_app_uncheck_ncbs')
    // Who leaves and comes back finds the question as it was.
    while (!(await this.acceptsEmail())) {
      this.track('cvn_regis_app_reject_ncbs')
      // Not awaited: the loop goes straight on to ask again, and ends only with an acceptance.
      void this.journey.leave('dizavavuzi://lending')
    }
    this.track('cvn_regis_app_accept_ncbs')
    this.takesEmail.value = true
  }

  private async acceptsEmail() {
    const button = await this.askCustomer({
      title: 'กรุณาเลือกรับเอกสารผ่านอีเมล',
      description: 'สินเชื่อนี้ให้บริการเฉพาะช่องทางออนไลน์ ธนาคารจำเป็นต้องจัดส่งเอกสารให้คุณผ่านทางอีเมลเท่านั้น',
      primary: { label: 'รับเอกสารผ่านอีเมล', key: 'loan_registration_review.btnPrimaryKey' },
      secondary: {
        label: 'ไม่รับ และออกจากการสมัคร',
        key: 'loan_registration_review.btnSecondaryKey',
      },
    })
    // Anything but the primary button counts as a refusal.
    return button === 'primary'
  }
}
