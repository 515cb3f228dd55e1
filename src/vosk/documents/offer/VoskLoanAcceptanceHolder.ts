/*
 * Loads a loan offer, has the customer confirm taking or leaving it, and sends their answer to the
 * bank. start ends in one of three ways: it publishes the offer, confirms an answer that the bank
 * already has, or tells of the failure and leaves. accept and decline both go through isSure and
 * then answer, and they read the offer that start stored. answerIn reads the inquiry's reply in
 * two places, at the start and again when the fate of a sent answer is in doubt.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import type { Reply } from '../../../api/readReply'
import type { Words } from '../../../journey/Journey'
import { PageHolder } from '../../../journey/PageHolder'
import { tellMiss } from '../../doubtSubmission'
import { dialogKeys } from '../../parts/dialogKeys'
import { tellsLoan } from '../../parts/loan/details'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryLoanAcceptance, postLoanAcceptance } from './operations'
import {
  type AnsweredOffer,
  VoskLoanAcceptanceSubmittedPage,
} from './VoskLoanAcceptanceSubmittedPage'

export type Offer = DataOf<typeof inquiryLoanAcceptance.data>

/**
 * confirm passes no done to the page, so it is left out here.
 */
type Answer = Omit<AnsweredOffer, 'done'>

const popupKeys = dialogKeys('VOSKLoanAcceptanceKey.singleActionDialog')

/** The approved loan, which the main borrower takes or leaves. */
export class VoskLoanAcceptanceHolder extends PageHolder<VoskJourney, { done(): void }> {
  readonly offer = signal<Offer | undefined>(undefined)

  override async start() {
    const { leadsAppId } = this.journey.application
    const reply = await this.ask(inquiryLoanAcceptance, { leadsAppId })
    // This comes before the check of reply.ok, because a stored answer arrives as a refusal and
    // would otherwise be reported as a failure.
    const given = answerIn(reply)
    if (given) return this.confirm(given)
    // A good reply can fail too, when the main borrower gets no loan details. There is no error to
    // pass on then, so fail gets an empty object.
    if (!reply.ok || !isReadable(reply.data)) {
      await this.fail(reply.ok ? {} : reply, popupKeys)
      return this.input.done()
    }
    // Set before the note, which reads the loan's sub-status from it.
    this.offer.value = reply.data
    this.note('VOSK_11_Loan_Accentance')
  }

  async accept() {
    this.note('VOSK_11_1_Loan_Accentance_Accept')
    const title = 'ยืนยันการรับสินเชื่อ'
    const description = 'คุณต้องการยืนยันการรับสินเชื่อนี้ ใช่หรือไม่'
    if (!(await this.isSure({ title, description }, 'ยืนยัน'))) return
    this.note('VOSK_11_1_1_Loan_Accent_Accept_Confirm')
    // APPROVE is answered with ACCEPT, and APPROVEWITHCONDITION with ACCEPTWITHCONDITION.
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
    // Anything but the primary button counts as no, and the caller then returns before it sends.
    return answer === 'primary'
  }

  private async answer(acceptanceStatus: string) {
    const { api, application } = this.journey
    const { leadsAppId } = application
    // An empty product type falls back to the application's as well, since the test is for truth
    // and not just for undefined.
    const productType = this.offer.value?.productType || application.productType
    let given: Answer | undefined
    const outcome = await this.send(
      postLoanAcceptance,
      { leadsAppId, productType, acceptanceStatus },
      async () => {
        const reply = await api.call(inquiryLoanAcceptance, { leadsAppId })
        given = answerIn(reply)
        // True means that the bank has an answer, false that it replied and the offer is still
        // open, undefined that the check itself failed and the result stays unknown.
        return given ? true : reply.ok ? false : undefined
      },
    )
    // The bank may have got another answer before this one.
    if (given) return this.confirm(given)
    // given is empty here, so the bank has named no stored answer and the outcome of the sending
    // decides.
    if (outcome.is !== 'done') return tellMiss(this.journey, outcome, popupKeys)
    this.confirm({ acceptanceStatus, productType })
  }

  /** There is no way back to an offer that was answered. */
  private confirm(answer: Answer) {
    void this.journey.navigator.replace(VoskLoanAcceptanceSubmittedPage, answer)
  }

  private note(event: string) {
    const status = this.offer.value?.loanSubStatus
    const result = status === 'APPROVE' ? 'Approve' : 'Approve_with_condition'
    this.track(event, { loan_result: status ? result : '' })
  }
}

/** Nobody answers an offer that says nothing of the loan. Only the main borrower is asked. */
function isReadable({ borrowerType, loanAcceptInfo }: Offer) {
  return borrowerType !== 'M' || tellsLoan(loanAcceptInfo)
}

/** The customer's answer, if the bank has one: it tells so by a refusal. */
function answerIn(reply: Reply<Offer>): Answer | undefined {
  // The refusal must carry the offer along, as the answer shown is worked out from its fields.
  if (reply.ok || reply.refused?.code !== 1030 || !reply.data) return undefined
  return { acceptanceStatus: answerOf(reply.data), productType: reply.data.productType ?? '' }
}

function answerOf({ loanSubStatus, loanAcceptanceStatus = '' }: Offer) {
  // Both ACCEPT and ACCEPTWITHCONDITION pass this test by their beginning; a missing answer
  // doesn't and becomes DECLINE. The lines below then take the kind of acceptance from the loan,
  // not from the stored word.
  if (!/^ACCEPT/.test(loanAcceptanceStatus)) return 'DECLINE'
  if (loanSubStatus === 'APPROVE') return 'ACCEPT'
  return loanSubStatus === 'APPROVEWITHCONDITION' ? 'ACCEPTWITHCONDITION' : 'DECLINE'
}
