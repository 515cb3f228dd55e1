import {
  VoskCoborrowerAcceptancePage,
  VoskDocumentsSubmittedPage,
  VoskLoanAcceptancePage,
  VoskLoanInfoCoborrowerPage,
  VoskLoanInformationPage,
  VoskLoanStatusTrackingDetailPage,
  VoskLoanStatusTrackingPage,
  VoskNoneWkrCoborrowerPage,
  VoskPersonalInformationPage,
  VoskProductIntroductionPage,
  VoskUploadDocumentListPage,
  VoskWaitCoborrowerPage,
} from './doors'
import type { VoskJourney } from './VoskJourney'

/** Where the customer comes from, as the bank calls it. */
export type PreviousPage =
  | 'DEEPLINK'
  | 'VOSK_LANDING'
  | 'VOSK_PRODUCT_SELECTION'
  | 'VOSK_COLLATERAL_INFORMATION'
  | 'VOSK_DOCUMENTS_SUBMITTED'
  | 'VOSK_SUBMIT_RESULT'
  | 'VOSK_SUBMIT_RESULT_COBORROWER'

/** Opens the page that the bank's code names, and resolves when the customer is back. Some codes open nothing. */
export async function openNextPage(
  { navigator }: VoskJourney,
  code: string | number | undefined,
  from: PreviousPage,
  productName = '',
) {
  switch (String(code ?? 1)) {
    case '1':
      return navigator.push(VoskProductIntroductionPage, {})
    case '2':
      return navigator.push(VoskLoanInformationPage, {})
    case '3':
      return navigator.push(VoskLoanStatusTrackingDetailPage, {})
    case '4':
      return navigator.push(VoskUploadDocumentListPage, {})
    case '6':
      return navigator.push(VoskLoanAcceptancePage, {})
    case '7':
      return navigator.push(VoskCoborrowerAcceptancePage, { productName })
    case '8':
      return navigator.push(VoskPersonalInformationPage, {})
    case '9':
      return navigator.push(VoskWaitCoborrowerPage, {})
    case '10':
      return navigator.push(VoskNoneWkrCoborrowerPage, {})
    case '11':
      return navigator.push(VoskLoanStatusTrackingPage, { from })
    case '12':
      return navigator.push(VoskDocumentsSubmittedPage, {})
    case '13':
      return navigator.push(VoskLoanInfoCoborrowerPage, {})
  }
}
