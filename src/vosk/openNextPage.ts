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
  | 'VOSK_LOAN_STATUS_TRACKING'

/** There are codes for no page, and the bank may have new ones. */
const noPage = {
  title: 'ยังไม่มีขั้นตอนถัดไป',
  description: 'ดูสถานะการสมัครได้ที่หน้าหลัก',
}

/** Opens the page that the bank's code names, and resolves when the customer is back. Where it names none, they read so. */
export async function openNextPage(
  journey: VoskJourney,
  code: string | number | undefined,
  from: PreviousPage,
  productName = '',
  /** Whether the page takes the place of the one that asks. */
  instead = false,
) {
  const { navigator } = journey
  const open: typeof navigator.push = (page, input) =>
    instead ? navigator.replace(page, input) : navigator.push(page, input)
  switch (String(code ?? 1)) {
    case '1':
      return open(VoskProductIntroductionPage, {})
    case '2':
      return open(VoskLoanInformationPage, {})
    case '3':
      return open(VoskLoanStatusTrackingDetailPage, {})
    case '4':
      return open(VoskUploadDocumentListPage, {})
    case '6':
      return open(VoskLoanAcceptancePage, {})
    case '7':
      return open(VoskCoborrowerAcceptancePage, { productName })
    case '8':
      return open(VoskPersonalInformationPage, {})
    case '9':
      return open(VoskWaitCoborrowerPage, { later: true })
    case '10':
      return open(VoskNoneWkrCoborrowerPage, {})
    case '11':
      return open(VoskLoanStatusTrackingPage, { from })
    case '12':
      return open(VoskDocumentsSubmittedPage, {})
    case '13':
      return open(VoskLoanInfoCoborrowerPage, {})
  }
  await journey.tell(noPage)
}
