/*
 * Runs the terms screen for two kinds of document, chosen by the `documentCode` it was opened
 * with. For `NDID_TC` an answer is submitted to the bank, and the journey then moves on to product
 * selection or closes. For another code the answer is just handed back through `done`.
 */
import { DocumentHolder } from '../../document/DocumentHolder'
import { QmtSelectProductPage } from '../doors'
import type { QmtJourney } from '../QmtJourney'
import type { TermsRequest } from '../request'
import { getTessavoTnC, submitTessavoTnC } from './operations'

export class QmtTermsStateHolder extends DocumentHolder<
  QmtJourney,
  TermsRequest & { done(accepted?: boolean): void }
> {
  override readonly screen = 'qmtcm_terms_conditon'
  protected readonly popupKey = 'qmt.termsAndCondition.decline.popup.primary'
  /** The answer to the identity check's terms goes to the bank; that to others to whoever opened them. */
  private readonly goesToBank = this.input.documentCode === 'NDID_TC'

  override start() {
    this.track(this.goesToBank ? 'common_qmt_NDID_tc_page' : 'common_tessavo_tandc_load')
    return super.start()
  }

  protected load() {
    const { acceptLanguage } = this.journey.session
    const documentType = this.input.documentCode
    // `||` rather than `??`, so an empty language falls back to Thai as well.
    const headers = { 'accept-language': acceptLanguage || 'th' }
    return this.ask(getTessavoTnC, { documentType }, { headers })
  }

  accept() {
    if (!this.goesToBank) return this.input.done(true)
    this.track('common_qmt_ndid_tnc_accept', { key: 'accept' })
    return this.answer(true)
  }

  async decline() {
    if (!this.goesToBank) return this.input.done(false)
    this.track('common_qmt_ndid_tnc_accept', { key: 'decline' })
    // Nothing has gone to the bank yet: a first refusal can still be taken back here, and what is
    // sent is the outcome of this popup.
    const button = await this.askCustomer({
      title: 'กรุณายอมรับข้อกำหนดและเงื่อนไข',
      description: 'คุณจำเป็นต้องยอมรับข้อกำหนดและเงื่อนไข เพื่อดำเนินการขอรายการเดินบัญชี',
      primary: { label: 'ยอมรับข้อกำหนดและเงื่อนไข', key: this.popupKey },
      secondary: {
        label: 'ไม่ยอมรับ และออกจากการทำรายการ',
        key: 'qmt.termsAndCondition.decline.popup.secondary',
      },
    })
    // Anything but the primary button counts as a refusal.
    const accepted = button === 'primary'
    this.track(accepted ? 'common_qmt_ndid_tnc_popup_accept' : 'common_qmt_ndid_tnc_popup_decline')
    return this.answer(accepted)
  }

  private async answer(accepted: boolean) {
    // Takes `done` and `documentCode` out, so that the product page gets the plain request without
    // this screen's callback.
    const { done: _close, documentCode, ...request } = this.input
    const reply = await this.ask(submitTessavoTnC, {
      requestId: request.requestId,
      documentType: documentCode,
      tcAcceptFlag: accepted,
      tcVersion: this.terms.value?.version ?? '',
    })
    // A failed submission neither leads on nor closes the journey, whichever answer was given.
    if (!reply.ok) return this.fail(reply, this.popupKey)
    if (accepted) void this.journey.navigator.push(QmtSelectProductPage, request)
    else this.journey.close()
  }
}
