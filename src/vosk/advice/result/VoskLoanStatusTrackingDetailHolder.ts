import { signal } from '@preact/signals'
import type { Unanswered } from '../../../journey/Journey'
import { entryOf } from '../../../text/entryOf'
import type { Page } from '../../../ui/Navigator'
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
    const missed = await this.load()
    if (!missed) return
    await this.fail(missed, popupKeys)
    if (!this.decision.value) this.input.done()
  }

  /** Shows what the bank says now, or hands back why it can't be had. */
  private async load(): Promise<Unanswered | undefined> {
    const { journey } = this
    const { leadsAppId, applicationId } = journey.application
    const reply = await this.ask(inquiryLoanStatusTrackingDetail, { leadsAppId, applicationId })
    if (!reply.ok) return reply
    // The bank has decided by now, and an old message still leads here. Without a status it's still the pre-approval.
    if (!/^(PRE AUTO|CANCEL|)$/.test(reply.data.loanStatus ?? '')) {
      const from = 'VOSK_LOAN_STATUS_TRACKING'
      return void journey.navigator.replace(VoskLoanStatusTrackingPage, { from })
    }
    journey.preApproval = entryOf(results, reply.data.loanSubStatus ?? '')
    if (!this.decision.value) this.report('VOSK_9_pre_auto_result_page')
    const end = readEnd(reply.data, Date.now())
    if (end) {
      const { loanStatus, productType, applicationId, leadsAppId } = reply.data
      // Who has handed in their documents can't be too late with them.
      if (loanStatus !== 'CANCEL' && readOutcome(reply.data).leads === 'submitted') {
        journey.add({ productType, applicationId, leadsAppId })
        return void journey.navigator.replace(VoskDocumentsSubmittedPage, {})
      }
      await this.tell(end, popupKeys)
      return void this.input.done()
    }
    this.decision.value = reply.data
  }

  get outcome() {
    return this.decision.value && readOutcome(this.decision.value)
  }

  goOn() {
    const { journey, outcome } = this
    const decision = this.decision.value ?? {}
    const { productType, applicationId, leadsAppId } = decision
    journey.add({ productType, applicationId, leadsAppId })
    // Time may have run out meanwhile. The bank knows whether it matters.
    if (outcome?.leads !== 'home' && readEnd(decision, Date.now())) return this.start()
    switch (outcome?.leads) {
      case 'home':
        return goHome(journey)
      case 'advice':
        this.report('VOSK_9_2_pre_auto_result_page_advice')
        return this.visit(VoskPreAutoAdviceOptionPage)
      case 'submitted':
        return this.visit(VoskDocumentsSubmittedPage)
      case 'documents':
        this.report('VOSK_9_1_pre_auto_result_page_next')
        return this.visit(VoskUploadDocumentListPage)
    }
  }

  /** What the customer does there may change what is known here. Without a line they find the page as they left it. */
  private async visit(page: Page<{ done(): void }>) {
    await this.heard(this.journey.navigator.push(page, {}))
    await this.load()
  }
}
