import { signal } from '@preact/signals'
import { entryOf } from '../../../text/entryOf'
import {
  VoskDocumentsSubmittedPage,
  VoskLoanStatusTrackingPage,
  VoskUploadDocumentListPage,
} from '../../doors'
import { goHome } from '../../goHome'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { inquiryLoanStatusTrackingDetail } from '../../parts/operations'
import { AdviceHolder } from '../AdviceHolder'
import { VoskPreAutoAdviceOptionPage } from '../options/VoskPreAutoAdviceOptionPage'
import { type Decision, readEnd, readOutcome } from './readOutcome'

const popupKeys = dialogTextKeys('collateralOwnershipSelection.errorDialog')
const results = { APPROVE: 'Pass', ADVICE: 'Advice', REJECT: 'Reject' } as const

/** What the bank has decided for now, and what the customer can do about it. */
export class VoskLoanStatusTrackingDetailHolder extends AdviceHolder {
  readonly decision = signal<Decision | undefined>(undefined)

  override async start() {
    const { journey } = this
    const { leadsAppId, applicationId } = journey.application
    const reply = await this.ask(inquiryLoanStatusTrackingDetail, { leadsAppId, applicationId })
    if (!reply.ok) {
      await this.fail(reply, popupKeys)
      return this.input.done()
    }
    // The bank has decided by now, and an old message still leads here. Without a status it's still the pre-approval.
    if (!/^(PRE AUTO|CANCEL|)$/.test(reply.data.loanStatus ?? '')) {
      const from = 'VOSK_LOAN_STATUS_TRACKING'
      return journey.navigator.replace(VoskLoanStatusTrackingPage, { from })
    }
    journey.preApproval = entryOf(results, reply.data.loanSubStatus ?? '')
    this.report('VOSK_9_pre_auto_result_page')
    const end = readEnd(reply.data, Date.now())
    if (end) {
      const { loanStatus, productType, applicationId, leadsAppId } = reply.data
      // Who has handed in their documents can't be too late with them.
      if (loanStatus !== 'CANCEL' && readOutcome(reply.data).leads === 'submitted') {
        journey.add({ productType, applicationId, leadsAppId })
        return journey.navigator.replace(VoskDocumentsSubmittedPage, {})
      }
      await this.tell(end, popupKeys)
      return this.input.done()
    }
    this.decision.value = reply.data
  }

  get outcome() {
    return this.decision.value && readOutcome(this.decision.value)
  }

  goOn() {
    const { journey, outcome } = this
    const { navigator } = journey
    const { productType, applicationId, leadsAppId } = this.decision.value ?? {}
    journey.add({ productType, applicationId, leadsAppId })
    switch (outcome?.leads) {
      case 'home':
        return goHome(journey)
      case 'advice':
        this.report('VOSK_9_2_pre_auto_result_page_advice')
        return void navigator.push(VoskPreAutoAdviceOptionPage, {})
      case 'submitted':
        return void navigator.push(VoskDocumentsSubmittedPage, {})
      case 'documents':
        this.report('VOSK_9_1_pre_auto_result_page_next')
        return void navigator.push(VoskUploadDocumentListPage, {})
    }
  }
}
