/*
 * Names the pages that other code can open and ties each to the import that loads it. The imports
 * at the top are types only and vanish when compiled, so naming a page's input here doesn't load
 * its code. The list is made first and given to `doorsOf`, whose `door` makes the entries below
 * it. The landing page is the exception: it's exported directly and loaded along with this module.
 */
import { type Door, type Doors, doorsOf } from '../journey/door'
import type { StatementEntry, StatementStatusInput } from './documents/statements/request'
import type { UploadEntryInput } from './documents/upload/document'
import type { LoanEntry } from './entry'
import type { WelcomeInput } from './landing/welcome/CorvaneWelcomeHolder'
import type { Application } from './registration/application'
import type { ConsentDocument, StatusInput } from './registration/entry'

/**
 * With the default `never`, `done` can be called but not with a value. `Closing<string>` allows
 * one, yet it stays optional, so whoever opens the page has to cope with undefined.
 */
type Closing<Result = never> = { done(result?: Result): void }
/**
 * Joined with other types by `&`, so that a page for one product asks for its package id in the
 * same way.
 */
type OfProduct = { prodPackageId: string }

// Most starts lead there, so it comes with them.
export { CorvaneLandingPage } from './landing/landing/CorvaneLandingPage'

/**
 * Has to stand above the doors: `doorsOf` takes this very array, and the constants below are made
 * in order while the module loads.
 */
export const corvaneDoors: Doors = []
const door = doorsOf(corvaneDoors)

/**
 * The import sits in an arrow, so nothing is fetched until that arrow is called. Constant, string
 * and module name agree for every door here; rename them together. The path is written out in full
 * because bundlers find a dynamic import by its literal text.
 */
export const CorvaneWelcomePage: Door<WelcomeInput> = door(
  'CorvaneWelcomePage',
  () => import('./landing/welcome/CorvaneWelcomePage'),
)
/**
 * Without an annotation the type is the one `door` infers from its arguments.
 */
export const CorvaneContractPage = door(
  'CorvaneContractPage',
  () => import('./landing/contract/CorvaneContractPage'),
)
export const CorvaneBillDetailsPage = door(
  'CorvaneBillDetailsPage',
  () => import('./landing/bills/CorvaneBillDetailsPage'),
)
export const CorvaneLoanSummaryPage = door(
  'CorvaneLoanSummaryPage',
  () => import('./landing/summary/CorvaneLoanSummaryPage'),
)
export const CorvaneLimitOfferPage = door(
  'CorvaneLimitOfferPage',
  () => import('./landing/limit/CorvaneLimitOfferPage'),
)
/**
 * Needs nothing but a way to close, and gives no result.
 */
export const CorvaneMyCoinsPage: Door<Closing> = door(
  'CorvaneMyCoinsPage',
  () => import('./landing/coins/CorvaneMyCoinsPage'),
)
/**
 * The parts add up: whoever opens it has to give `prodPackageId`, `customerId` and `done`.
 */
export const CorvaneQuestionnairePage: Door<OfProduct & { customerId: string } & Closing> = door(
  'CorvaneQuestionnairePage',
  () => import('./landing/questionnaire/CorvaneQuestionnairePage'),
)
export const CorvanePdfViewerPage: Door<
  { title: string; url: string; fullUrl: string; isDownloadable: boolean } & Closing
> = door('CorvanePdfViewerPage', () => import('./landing/pdf/CorvanePdfViewerPage'))

export const CorvaneDrawdownInputPage: Door<OfProduct & Closing> = door(
  'CorvaneDrawdownInputPage',
  () => import('./drawdown/input/CorvaneDrawdownInputPage'),
)
/**
 * The history's holder imports this page directly and pushes it without the door, so its code also
 * comes along with the history.
 */
export const CorvaneDrawdownDetailsPage = door(
  'CorvaneDrawdownDetailsPage',
  () => import('./drawdown/details/CorvaneDrawdownDetailsPage'),
)
/**
 * Its input holds a live signal of draw-downs, not a plain list, so that one ordered a moment ago
 * can still appear.
 */
export const CorvaneDrawdownHistoryPage = door(
  'CorvaneDrawdownHistoryPage',
  () => import('./drawdown/history/CorvaneDrawdownHistoryPage'),
)

/**
 * `refId` may be left out; `productGroup` may not.
 */
export const CorvaneIntroductionPage: Door<
  LoanEntry & { productGroup: string; refId?: string } & Closing
> = door(
  'CorvaneIntroductionPage',
  () => import('./registration/application/introduction/CorvaneIntroductionPage'),
)
/**
 * Takes the whole application, as the review page does, and not just an id; unlike the review it
 * hands nothing back.
 */
export const CorvaneCustomerInfoPage: Door<{ application: Application } & Closing> = door(
  'CorvaneCustomerInfoPage',
  () => import('./registration/customer/info/CorvaneCustomerInfoPage'),
)
/** Hands back the id of the application's draft. */
export const CorvaneReviewPage: Door<{ application: Application } & Closing<string>> = door(
  'CorvaneReviewPage',
  () => import('./registration/application/review/CorvaneReviewPage'),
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
export const CorvaneOfferSelectionPage = door(
  'CorvaneOfferSelectionPage',
  () => import('./registration/contract/offers/CorvaneOfferSelectionPage'),
)
export const CorvaneReviewSubmissionPage = door(
  'CorvaneReviewSubmissionPage',
  () => import('./registration/contract/contract/CorvaneReviewSubmissionPage'),
)
/**
 * Needs the fields of `LoanEntry` as well as the package id, where the draw-down input page does
 * with the id alone.
 */
export const CorvaneRepaymentDetailPage: Door<OfProduct & LoanEntry & Closing> = door(
  'CorvaneRepaymentDetailPage',
  () => import('./registration/repayment/CorvaneRepaymentDetailPage'),
)

export const CorvaneDocumentUploadEntryPage: Door<UploadEntryInput & Closing> = door(
  'CorvaneDocumentUploadEntryPage',
  () => import('./documents/upload/entry/CorvaneDocumentUploadEntryPage'),
)
/**
 * Asks for an `entryPoint` on top of the `StatementEntry`, which the identity page below takes as
 * it is.
 */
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
