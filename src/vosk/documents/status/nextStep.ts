/*
 * Picks the page that follows from an application's statuses, and with it the event to track. The
 * checks run from the special cases to the general ones and the first match wins, so their order
 * is part of the rule.
 */
import type { DataOf } from '../../../api/operation'
import type { Door } from '../../../journey/door'
import { entryOf } from '../../../text/entryOf'
import {
  VoskDocumentsSubmittedPage,
  VoskLoanAcceptancePage,
  VoskLoanInformationPage,
  VoskLoanStatusTrackingDetailPage,
  VoskUploadDocumentListPage,
} from '../../doors'
import type { inquiryLoanStatusTracking } from '../../parts/operations'

type Followed = NonNullable<DataOf<typeof inquiryLoanStatusTracking.data>['item']>[number]

interface Step {
  page: Door<{ done(): void }>
  event?: string
}

/** Where an application goes on, and what analytics are told; nothing while it's the bank's turn. */
export function nextStep(application: Followed | undefined): Step | undefined {
  // Without the flag '1' the statuses don't matter.
  if (application?.nextStepFlag !== '1') return
  const { loanStatus, loanSubStatus, userSubmitDoc } = application
  if (loanStatus === 'COBORROWER' && loanSubStatus === 'SUBMIT') {
    return { page: VoskLoanInformationPage }
  }
  const asksForDocuments =
    loanStatus === 'FOLLOW UP' || (loanStatus === 'PRE AUTO' && loanSubStatus === 'APPROVE')
  // This stands before the PRE AUTO branch, which would otherwise send those who already handed in
  // their documents to the detail page.
  if (userSubmitDoc === 'Y' && asksForDocuments) return { page: VoskDocumentsSubmittedPage }
  if (loanStatus === 'PRE AUTO') {
    // An unknown sub-status gives no result, so the page still opens but no event is tracked.
    const result = entryOf({ ADVICE: 'Advice', APPROVE: 'Approved' }, loanSubStatus ?? '')
    return {
      page: VoskLoanStatusTrackingDetailPage,
      event: result && `VOSK_StatusTracking_PreAuto_${result}`,
    }
  }
  if (loanSubStatus === 'FOLLOW UP') {
    return { page: VoskUploadDocumentListPage, event: 'VOSK_StatusTracking_FollowUp' }
  }
  // FOLLOW UP with the sub-status WAIT gets this far and leads nowhere.
  if (loanStatus !== 'APPROVAL RESULT') return
  const result = loanSubStatus === 'APPROVE' ? 'Approved' : 'AppWCon'
  return { page: VoskLoanAcceptancePage, event: `VOSK_StatusTracking_AppResult_${result}` }
}
