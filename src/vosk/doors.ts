import { type Door, door } from '../journey/door'
import type { TermsInput } from './entry/terms/VoskTermsHolder'
import { notBuilt } from './notBuilt'
import type { PreviousPage } from './openNextPage'

type Closing<Result = never> = { done(result?: Result): void }

// Entry

export const VoskEntryPage: Door<{ link: string } & Closing> = door(
  'VoskEntryPage',
  () => import('./entry/link/VoskEntryPage'),
)

export const VoskTermsPage: Door<TermsInput> = door(
  'VoskTermsPage',
  () => import('./entry/terms/VoskTermsPage'),
)

export const VoskLandingPage: Door<Closing> = door(
  'VoskLandingPage',
  () => import('./entry/landing/VoskLandingPage'),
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

// The applicant

export const VoskPersonalInformationPage: Door<Closing> = door(
  'VoskPersonalInformationPage',
  () => import('./applicant/person/VoskPersonalInformationPage'),
)

export const VoskOccupationInfoPage = notBuilt('VoskOccupationInfoPage')

// The home

export const VoskCollateralInfoPage: Door<Closing> = door(
  'VoskCollateralInfoPage',
  () => import('./collateral/VoskCollateralInfoPage'),
)

// The loan

export const VoskLoanInformationPage = notBuilt('VoskLoanInformationPage')

export const VoskLoanInfoCoborrowerPage = notBuilt('VoskLoanInfoCoborrowerPage')

// Together

/** "Apply" leads here; it goes on to the personal information. */
export const VoskCoborrowerDetailPage = notBuilt('VoskCoborrowerDetailPage')

export const VoskCoborrowerAcceptancePage = notBuilt<{ fromLink?: boolean; productName?: string }>(
  'VoskCoborrowerAcceptancePage',
)

export const VoskChangeCoborrowerDeclinePage = notBuilt('VoskChangeCoborrowerDeclinePage')

export const VoskWaitCoborrowerPage = notBuilt('VoskWaitCoborrowerPage')

export const VoskNoneWkrCoborrowerPage = notBuilt('VoskNoneWkrCoborrowerPage')

// Documents

export const VoskLoanStatusTrackingPage = notBuilt<{
  from: PreviousPage
  /** The landing's picture, which lies behind the page until it has one of its own. */
  background?: string
}>('VoskLoanStatusTrackingPage')

export const VoskLoanStatusTrackingDetailPage = notBuilt('VoskLoanStatusTrackingDetailPage')

export const VoskLoanStatusTrackingQrPage = notBuilt('VoskLoanStatusTrackingQrPage')

export const VoskUploadDocumentListPage = notBuilt('VoskUploadDocumentListPage')

export const VoskDocumentsSubmittedPage = notBuilt('VoskDocumentsSubmittedPage')

export const VoskLoanAcceptancePage = notBuilt('VoskLoanAcceptancePage')

// Chat

/** `screen` is the chat's name for the page that the customer comes from. */
export const VoskLiveChatPage: Door<{ screen: string } & Closing> = door(
  'VoskLiveChatPage',
  () => import('./chat/VoskLiveChatPage'),
)
