/*
 * Takes the customer out of a statement request by resetting the navigator, without waiting for
 * it. Only the flow "UPLOAD_DOC" leads to the document upload; any other flow, or none, leads to
 * the landing page.
 */
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneDocumentUploadEntryPage, CorvaneLandingPage } from '../../doors'
import { defaultProduct } from '../../products'
import type { StatementEntry } from './request'

export function openLanding({ navigator }: CorvaneJourney, productId?: string) {
  void navigator.reset(CorvaneLandingPage, { prodPackageId: productId })
}

export function openDocuments({ navigator }: CorvaneJourney, productId?: string) {
  // An empty product id falls back to the default too, not just a missing one.
  void navigator.reset(CorvaneDocumentUploadEntryPage, {
    customerId: '',
    productId: productId || defaultProduct,
    customerName: '',
  })
}

/** Leaves the request for where it began. */
export function leaveRequest(journey: CorvaneJourney, { flow, productId }: StatementEntry) {
  if (flow === 'UPLOAD_DOC') openDocuments(journey, productId)
  else openLanding(journey, productId)
}
