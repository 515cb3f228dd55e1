import { type Door, type Doors, doorsOf } from '../journey/door'
import type { QmtPublicIdpEntry, QmtRequest, StatusInput, TermsRequest } from './request'

type Closing<Result = never> = { done(result?: Result): void }

// Most starts lead there, so it comes with them.
export { QmtPrivateIdpLandingPage } from './privateIdpLanding/QmtPrivateIdpLandingPage'

export const qmtDoors: Doors = []
const door = doorsOf(qmtDoors)

export const QmtPublicIdpLandingPage: Door<QmtPublicIdpEntry> = door(
  'QmtPublicIdpLandingPage',
  () => import('./publicIdpLanding/QmtPublicIdpLandingPage'),
)
export const QmtTermsAndConditionsPage: Door<TermsRequest & Closing<boolean>> = door(
  'QmtTermsAndConditionsPage',
  () => import('./terms/QmtTermsAndConditionsPage'),
)
export const QmtSelectProductPage: Door<QmtRequest & Closing> = door(
  'QmtSelectProductPage',
  () => import('./selectProduct/QmtSelectProductPage'),
)
export const QmtIdentityRequestPage: Door<Omit<QmtRequest, 'productId'>> = door(
  'QmtIdentityRequestPage',
  () => import('./identityRequest/QmtIdentityRequestPage'),
)
export const QmtRequestStatusPage: Door<StatusInput> = door(
  'QmtRequestStatusPage',
  () => import('./requestStatus/QmtRequestStatusPage'),
)
