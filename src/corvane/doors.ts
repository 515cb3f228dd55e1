import { type Door, door } from '../journey/door'
import { unbuilt } from '../journey/unbuilt'
import type { StatementEntry, StatementStatusInput } from './documents/statements/request'
import type { LandingInput, LoanEntry } from './entry'
import type { Application } from './registration/application'
import type { ConsentDocument, StatusInput } from './registration/entry'

type Closing<Result = never> = { done(result?: Result): void }
type OfProduct = { prodPackageId: string }

export const CorvaneLandingPage: Door<LandingInput & Closing> = door(
  'CorvaneLandingPage',
  () => import('./landing/landing/CorvaneLandingPage'),
)
export const CorvaneContractPage = unbuilt<OfProduct & Closing>('CorvaneContractPage')
export const CorvaneBillDetailsPage = unbuilt<
  OfProduct & { billNumber: string; fromLink: boolean } & Closing
>('CorvaneBillDetailsPage')
export const CorvaneLoanSummaryPage = unbuilt<OfProduct & Closing>('CorvaneLoanSummaryPage')
export const CorvaneLimitOfferPage = unbuilt<OfProduct & { previousScreen: string } & Closing>(
  'CorvaneLimitOfferPage',
)
export const CorvaneMyCoinsPage = unbuilt<Closing>('CorvaneMyCoinsPage')
export const CorvaneQuestionnairePage = unbuilt<OfProduct & { customerId: string } & Closing>(
  'CorvaneQuestionnairePage',
)
export const CorvanePdfViewerPage = unbuilt<
  { title: string; url: string; fullUrl: string; isDownloadable: boolean } & Closing
>('CorvanePdfViewerPage')

export const CorvaneDrawdownInputPage = unbuilt<OfProduct & Closing>('CorvaneDrawdownInputPage')
export const CorvaneDrawdownDetailsPage = unbuilt<
  OfProduct & { drawdownId: string; fromLink: boolean } & Closing
>('CorvaneDrawdownDetailsPage')

export const CorvaneIntroductionPage: Door<
  LoanEntry & { productGroup: string; refId?: string } & Closing
> = door(
  'CorvaneIntroductionPage',
  () => import('./registration/application/introduction/CorvaneIntroductionPage'),
)
export const CorvaneCustomerInfoPage = unbuilt<{ application: Application } & Closing>(
  'CorvaneCustomerInfoPage',
)
/** Hands back the id of the application's draft. */
export const CorvaneReviewPage = unbuilt<{ application: Application } & Closing<string>>(
  'CorvaneReviewPage',
)
/** Hands back the customer's answer; nothing when they leave without one. */
export const CorvaneConsentDocumentPage: Door<ConsentDocument & Closing<boolean>> = door(
  'CorvaneConsentDocumentPage',
  () => import('./registration/application/consent/CorvaneConsentDocumentPage'),
)
export const CorvaneSubmissionStatusPage: Door<StatusInput & Closing> = door(
  'CorvaneSubmissionStatusPage',
  () => import('./registration/application/status/CorvaneSubmissionStatusPage'),
)
export const CorvaneOfferSelectionPage = unbuilt<{ preApplicationId: string } & Closing>(
  'CorvaneOfferSelectionPage',
)
export const CorvaneReviewSubmissionPage = unbuilt<
  { preApplicationId: string; fromStatus: boolean } & Closing
>('CorvaneReviewSubmissionPage')
export const CorvaneRepaymentDetailPage = unbuilt<OfProduct & LoanEntry & Closing>(
  'CorvaneRepaymentDetailPage',
)

export const CorvaneDocumentUploadEntryPage = unbuilt<
  { customerId: string; productId: string; customerName: string; fromLink: boolean } & Closing
>('CorvaneDocumentUploadEntryPage')
export const CorvaneTessavoIntroPage: Door<StatementEntry & { entryPoint: string } & Closing> =
  door(
    'CorvaneTessavoIntroPage',
    () => import('./documents/statements/introduction/CorvaneTessavoIntroPage'),
  )
export const CorvaneTessavoLandingPublicIdpPage: Door<StatementEntry & Closing> = door(
  'CorvaneTessavoLandingPublicIdpPage',
  () => import('./documents/statements/identity/CorvaneTessavoLandingPublicIdpPage'),
)
export const CorvaneTessavoRequestStatusPage: Door<StatementStatusInput & Closing> = door(
  'CorvaneTessavoRequestStatusPage',
  () => import('./documents/statements/status/CorvaneTessavoRequestStatusPage'),
)
