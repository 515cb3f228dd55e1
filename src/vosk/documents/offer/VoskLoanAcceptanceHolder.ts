import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { isInDoubt } from '../../../api/readReply'
import type { Unanswered, Words } from '../../../journey/Journey'
import { PageHolder } from '../../../journey/PageHolder'
import { doubtSubmission } from '../../doubtSubmission'
import { dialogKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryLoanAcceptance, postLoanAcceptance } from './operations'
import { VoskLoanAcceptanceSubmittedPage } from './VoskLoanAcceptanceSubmittedPage'

export type Offer = DataOf<typeof inquiryLoanAcceptance.data>

const popupKeys = dialogKeys('VOSKLoanAcceptanceKey.singleActionDialog')

/** The approved loan, which the main borrower takes or leaves. */
export class VoskLoanAcceptanceHolder extends PageHolder<VoskJourney, { done(): void }> {
  readonly offer = signal<Offer | undefined>(undefined)

  /** Only the offer itself tells whether the bank has an answer whose reply was `lost`. */
  override async start(lost?: Unanswered) {
    const { leadsAppId } = this.journey.application
    const reply = await this.ask(inquiryLoanAcceptance, { leadsAppId })
    // The bank tells this way that it has the customer's answer.
    if (!reply.ok && reply.refused?.code === 1030 && reply.data) {
      return this.confirm(answerOf(reply.data), reply.data.productType)
    }
    if (!reply.ok) {
      if (lost && reply.failed) return doubtSubmission(this.journey, popupKeys)
      await this.fail(reply, popupKeys)
      return this.input.done()
    }
    this.offer.value = reply.data
    if (lost) return this.fail(lost, popupKeys)
    this.note('VOSK_11_Loan_Accentance')
  }

  async accept() {
    this.note('VOSK_11_1_Loan_Accentance_Accept')
    const title = 'ยืนยันการรับสินเชื่อ'
    const description = 'คุณต้องการยืนยันการรับสินเชื่อนี้ ใช่หรือไม่'
    if (!(await this.isSure({ title, description }, 'ยืนยัน'))) return
    this.note('VOSK_11_1_1_Loan_Accent_Accept_Confirm')
    const whole = this.offer.value?.loanSubStatus === 'APPROVE'
    await this.answer(whole ? 'ACCEPT' : 'ACCEPTWITHCONDITION')
  }

  async decline() {
    this.note('VOSK_11_2_Loan_Accentance_Decline')
    const title = 'ยกเลิกคำขอสินเชื่อ'
    const description = 'คุณต้องการยกเลิกคำขอสินเชื่อนี้ หรือไม่'
    if (!(await this.isSure({ title, description }, 'ยกเลิก'))) return
    this.note('VOSK_11_2_1_Loan_Accent_Decline_Confirm')
    await this.answer('DECLINE')
  }

  private async isSure(question: Words, label: string) {
    const answer = await this.askCustomer({
      ...question,
      primary: { label },
      secondary: { label: 'กลับ' },
      even: true,
      closable: true,
    })
    return answer === 'primary'
  }

  private async answer(acceptanceStatus: string) {
    const { leadsAppId, productType: known } = this.journey.application
    const productType = this.offer.value?.productType || known
    const reply = await this.ask(postLoanAcceptance, { leadsAppId, productType, acceptanceStatus })
    if (reply.ok) return this.confirm(acceptanceStatus, productType)
    await (isInDoubt(reply) ? this.start(reply) : this.fail(reply, popupKeys))
  }

  /** There is no way back to an offer that was answered. */
  private confirm(acceptanceStatus: string, productType = '') {
    void this.journey.navigator.replace(VoskLoanAcceptanceSubmittedPage, {
      acceptanceStatus,
      productType,
    })
  }

  private note(event: string) {
    const status = this.offer.value?.loanSubStatus
    const result = status === 'APPROVE' ? 'Approve' : 'Approve_with_condition'
    this.track(event, { loan_result: status ? result : '' })
  }
}

function answerOf({ loanSubStatus, loanAcceptanceStatus = '' }: Offer) {
  if (!/^ACCEPT/.test(loanAcceptanceStatus)) return 'DECLINE'
  if (loanSubStatus === 'APPROVE') return 'ACCEPT'
  return loanSubStatus === 'APPROVEWITHCONDITION' ? 'ACCEPTWITHCONDITION' : 'DECLINE'
}
