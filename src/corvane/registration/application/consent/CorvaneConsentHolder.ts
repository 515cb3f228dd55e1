import { signal } from '@preact/signals'
import type { Reply } from '../../../../api/readReply'
import { DocumentHolder } from '../../../../document/DocumentHolder'
import { earlierChoice } from '../../../../journey/earlierChoice'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneDrawdownInputPage, CorvaneLandingPage } from '../../../doors'
import type { ConsentDocument } from '../../entry'
import { askPassword } from '../../password/askPassword'
import type { Confirmation } from '../../password/CorvaneOtpHolder'
import { alreadySent, hasApplication } from '../../password/hasApplication'
import { checkLater } from '../../unseenLoan'
import { CorvaneNcbSlipPage } from '../slip/CorvaneNcbSlipPage'
import { kindOf } from './documents'
import {
  getDocumentDetail,
  regisApplicationValidation,
  regisPreApplicationValidation,
} from './operations'

export type ConsentInput = ConsentDocument & { done(accepted?: boolean): void }

/**
 * Shows a legal document. The answer goes back to the page that asks for it; only the credit bureau's consent
 * leads on from here: over a password to the slip that tells what was consented to.
 */
export class CorvaneConsentHolder extends DocumentHolder<CorvaneJourney, ConsentInput> {
  override readonly screen = 'loan_registration_notice_document'
  override readonly answerable = signal(true)
  protected readonly popupKey = 'privacy_consent.dialog_primary_button'
  readonly kind = kindOf(this.input)
  private email?: string

  override start() {
    const { load } = this.kind
    if (load) this.track(load, { entry_point: this.journey.entryPoint })
    return super.start()
  }

  protected async load() {
    const { documentCode, html, ...document } = this.input
    const reply = await this.ask(getDocumentDetail, { ...document, documentType: documentCode })
    if (!reply.ok) return reply
    this.email = reply.data.email
    // Such a text has come to the page that opens the document.
    const content = reply.data.contentSource === 'HTML_CACHE' ? html : reply.data.content
    return { ...reply, data: { ...reply.data, content } }
  }

  /** A missing document is told in our words, whatever the bank says. */
  override giveUp() {
    return super.giveUp()
  }

  accept() {
    return this.answer(true)
  }

  decline() {
    return this.answer(false)
  }

  private async answer(accepted: boolean) {
    const [event, parameters] = this.kind.answer?.(accepted, this.journey.entryPoint) ?? []
    if (event) this.track(event, parameters)
    if (this.input.documentCode !== 'NCB_CONSENT') return this.input.done(accepted)
    if (this.input.flow !== 'migrateProduct') return this.apply(accepted)
    if (accepted || (await this.confirmDecline())) return this.askPassword(accepted)
  }

  private async apply(accepted: boolean): Promise<unknown> {
    const reply = await this.during(() => this.validate())
    if (reply.ok) return this.askPassword(accepted)
    if (reply.refused?.code === alreadySent) return this.leadOn(undefined, reply.data)
    await this.fail({}, this.popupKey)
    if (reply.failed) this.input.done()
  }

  /** The bank looks at the application once more, and tells whether a password is needed or it has the answer. */
  private validate(): Promise<Reply<Partial<Confirmation> | undefined>> {
    const { isPreApproval, applicationDraftId = '', custInfoDraftId = '' } = this.input
    const draft = { applicationDraftId, custInfoDraftId }
    const { api } = this.journey
    return isPreApproval
      ? api.call(regisPreApplicationValidation, draft)
      : api.call(regisApplicationValidation, draft)
  }

  private async confirmDecline() {
    const button = await this.askCustomer({
      title: 'ไม่ยินยอมให้เปิดเผยข้อมูล',
      description:
        'คุณไม่ประสงค์ให้เปิดเผยข้อมูลเครดิต เพื่อการทบทวนและต่ออายุสินเชื่อ ทั้งนี้ คุณยังสามารถเบิกใช้วงเงินได้ตามปกติ',
      primary: { label: 'ยืนยัน', key: 'privacy_consent.popupMigratePrimaryButton' },
      secondary: { label: 'ย้อนกลับ', key: 'privacy_consent.popupMigrateSecondaryButton' },
      closable: true,
    })
    return button === 'primary'
  }

  private async askPassword(accepted: boolean) {
    const { productType, custInfoDraftId, applicationDraftId, productId, contractAcceptFlag } =
      this.input
    const renews = this.flow === 'migrateProduct'
    const outcome = await this.heard(
      askPassword(
        this.journey,
        {
          flow: this.flow,
          event: 'cvn_regis_app_activation_otp',
          // The bank tells of an application, but not of a renewed contract.
          arrived: renews ? undefined : async () => hasApplication(await this.validate()),
          productType,
          custInfoDraftId,
          applicationDraftId,
          ncbAcceptFlag: accepted,
          returnType: 'INFO',
          productId,
          contractAcceptFlag,
          email: this.email,
        },
        renews ? { prodPackageId: productId ?? '', popupKey: this.popupKey } : undefined,
      ),
    )
    if (outcome?.is === 'done') return this.leadOn(accepted, outcome.data)
    if (!outcome) return
    if (!renews) {
      if (outcome.earlier) await this.tell(earlierChoice, this.popupKey)
      return this.apply(accepted)
    }
    const landing = { prodPackageId: productId, failure: checkLater }
    void this.journey.navigator.reset(CorvaneLandingPage, landing)
  }

  private get flow() {
    const { flow, isPreApproval } = this.input
    if (flow === 'migrateProduct') return flow
    return isPreApproval ? 'preApproveRegis' : 'postSubmissionRegis'
  }

  /** The answer is given: there is no way back to it. */
  private leadOn(accepted: boolean | undefined, result: Partial<Confirmation> = {}) {
    const { productId = '', productGroup = '' } = this.input
    const { custInfoDraftId = '', applicationDraftId = '' } = this.input
    const { navigator } = this.journey
    if (this.flow === 'migrateProduct') {
      // The contract below is sealed by it: nobody comes back to sign that twice.
      navigator.close()
      if (!accepted) {
        return void navigator.replace(CorvaneDrawdownInputPage, { prodPackageId: productId })
      }
    }
    void navigator.replace(CorvaneNcbSlipPage, {
      application: { productGroup, custInfoDraftId, applicationDraftId, flow: this.flow },
      productId,
      accepted,
      result,
    })
  }
}
