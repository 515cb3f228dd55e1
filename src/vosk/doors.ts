import { type Door, type Doors, doorsOf } from '../journey/door'
import type { AnsweredOffer } from './documents/offer/VoskLoanAcceptanceSubmittedPage'
import type { TrackingInput } from './documents/status/VoskLoanStatusTrackingHolder'
import type { UploadGroupInput } from './documents/upload/group/VoskUploadDocumentHolder'
import type { DocumentsSubmittedInput } from './documents/upload/submitted/VoskDocumentsSubmittedHolder'
import type { TermsInput } from './entry/terms/VoskTermsHolder'
import type { SubmittedInput } from './loan/result/VoskSubmitResultPage'
import type { AddCoborrowerInput } from './together/add/VoskAddCoborrowerHolder'
import type { InvitationInput } from './together/invitation/VoskCoborrowerAcceptanceHolder'

type Closing<Result = never> = { done(result?: Result): void }

// Most starts lead there, so it comes with them.
export { VoskLandingPage } from './entry/landing/VoskLandingPage'

export const voskDoors: Doors = []
const door = doorsOf(voskDoors)

// Entry

export const VoskTermsPage: Door<TermsInput> = door(
  'VoskTermsPage',
  () => import('./entry/terms/VoskTermsPage'),
)

export const VoskProductSelectionPage: Door<Closing> = door(
  'VoskProductSelectionPage',
  () => import('./entry/products/VoskProductSelectionPage'),
)

export const VoskProductIntroductionPage: Door<Closing> = door(
  'VoskProductIntroductionPage',
  () => import('./entry/introduction/VoskProductIntroductionPage'),
)

/** Hands back whether the customer accepts the text. */
export const VoskConsentPage: Door<{ text: string } & Closing<boolean>> = door(
  'VoskConsentPage',
  () => import('./entry/consent/VoskConsentPage'),
)

/** Shows a page of the web, such as the bank's privacy notice. */
export const VoskCustomWebViewPage: Door<{ address: string } & Closing> = door(
  'VoskCustomWebViewPage',
  () => import('./entry/web/VoskCustomWebViewPage'),
)

// The applicant

export const VoskPersonalInformationPage: Door<Closing> = door(
  'VoskPersonalInformationPage',
  () => import('./applicant/person/VoskPersonalInformationPage'),
)

export const VoskOccupationInfoPage: Door<Closing> = door(
  'VoskOccupationInfoPage',
  () => import('./work/occupation/VoskOccupationInfoPage'),
)

export const VoskMainOperatingAccountPage: Door<Closing> = door(
  'VoskMainOperatingAccountPage',
  () => import('./work/mainAccount/VoskMainOperatingAccountPage'),
)

// The home

export const VoskCollateralInfoPage: Door<Closing> = door(
  'VoskCollateralInfoPage',
  () => import('./collateral/VoskCollateralInfoPage'),
)

// The loan

export const VoskLoanInformationPage: Door<Closing> = door(
  'VoskLoanInformationPage',
  () => import('./loan/information/VoskLoanInformationPage'),
)

export const VoskLoanInfoCoborrowerPage: Door<Closing> = door(
  'VoskLoanInfoCoborrowerPage',
  () => import('./loan/information/VoskLoanInfoCoborrowerPage'),
)

/** The loan of an application that is on its way. */
export const VoskLoanInfoDetailPage: Door<Closing> = door(
  'VoskLoanInfoDetailPage',
  () => import('./loan/information/VoskLoanInfoDetailPage'),
)

/** Asks for the credit bureau's consent, then for a password, and submits the application. */
export const VoskNcbConsentPage: Door<Closing> = door(
  'VoskNcbConsentPage',
  () => import('./loan/bureau/VoskNcbConsentPage'),
)

export const VoskSubmitResultPage: Door<SubmittedInput> = door(
  'VoskSubmitResultPage',
  () => import('./loan/result/VoskSubmitResultPage'),
)

// Together

/** Adds somebody who borrows too. Hands back whether the bank has them. */
export const VoskAddCoborrowerPage: Door<AddCoborrowerInput> = door(
  'VoskAddCoborrowerPage',
  () => import('./together/add/VoskAddCoborrowerPage'),
)

/** "Apply" leads here; it goes on to the personal information. */
export const VoskCoborrowerDetailPage: Door<Closing> = door(
  'VoskCoborrowerDetailPage',
  () => import('./together/detail/VoskCoborrowerDetailPage'),
)

export const VoskCoborrowerAcceptancePage: Door<InvitationInput> = door(
  'VoskCoborrowerAcceptancePage',
  () => import('./together/invitation/VoskCoborrowerAcceptancePage'),
)

export const VoskChangeCoborrowerDeclinePage: Door<Closing> = door(
  'VoskChangeCoborrowerDeclinePage',
  () => import('./together/declined/VoskChangeCoborrowerDeclinePage'),
)

/** `later` when the customer comes back to it, and hasn't sent something just now. */
export const VoskWaitCoborrowerPage: Door<{ later?: boolean } & Closing> = door(
  'VoskWaitCoborrowerPage',
  () => import('./loan/result/VoskWaitCoborrowerPage'),
)

export const VoskNoneWkrCoborrowerPage: Door<Closing> = door(
  'VoskNoneWkrCoborrowerPage',
  () => import('./together/invitation/VoskNoneWkrCoborrowerPage'),
)

// Documents

export const VoskLoanStatusTrackingPage: Door<TrackingInput> = door(
  'VoskLoanStatusTrackingPage',
  () => import('./documents/status/VoskLoanStatusTrackingPage'),
)

export const VoskLoanStatusTrackingDetailPage: Door<Closing> = door(
  'VoskLoanStatusTrackingDetailPage',
  () => import('./advice/result/VoskLoanStatusTrackingDetailPage'),
)

export const VoskLoanStatusTrackingQrPage: Door<Closing> = door(
  'VoskLoanStatusTrackingQrPage',
  () => import('./documents/status/VoskLoanStatusTrackingQrPage'),
)

export const VoskUploadDocumentListPage: Door<Closing> = door(
  'VoskUploadDocumentListPage',
  () => import('./documents/upload/list/VoskUploadDocumentListPage'),
)

/** The documents of one group, such as "DOCUMENT_PERSONAL". */
export const VoskUploadDocumentPage: Door<UploadGroupInput> = door(
  'VoskUploadDocumentPage',
  () => import('./documents/upload/group/VoskUploadDocumentPage'),
)

export const VoskDocumentsSubmittedPage: Door<DocumentsSubmittedInput> = door(
  'VoskDocumentsSubmittedPage',
  () => import('./documents/upload/submitted/VoskDocumentsSubmittedPage'),
)

export const VoskLoanAcceptancePage: Door<Closing> = door(
  'VoskLoanAcceptancePage',
  () => import('./documents/offer/VoskLoanAcceptancePage'),
)

/** Confirms an answer to an offer; a co-borrower's decline is one too. */
export const VoskLoanAcceptanceSubmittedPage: Door<AnsweredOffer> = door(
  'VoskLoanAcceptanceSubmittedPage',
  () => import('./documents/offer/VoskLoanAcceptanceSubmittedPage'),
)

/** Books the appraisal of the home. */
export const VoskAppraisalSchedulePage: Door<{ leadsAppId?: string } & Closing> = door(
  'VoskAppraisalSchedulePage',
  () => import('./documents/appraisal/VoskAppraisalSchedulePage'),
)

// Chat

/** `screen` is the chat's name for the page that the customer comes from. */
export const VoskLiveChatPage: Door<{ screen: string } & Closing> = door(
  'VoskLiveChatPage',
  () => import('./chat/VoskLiveChatPage'),
)

// For developers

export const VoskDebugLoginPage: Door<Closing> = door(
  'VoskDebugLoginPage',
  () => import('./debug/VoskDebugLoginPage'),
)
