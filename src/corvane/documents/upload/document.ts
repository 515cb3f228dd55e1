import type * as v from 'valibot'
import type { UploadDocument, UploadedDocumentsSummary } from './operations'

export type Category =
  'Payslip / Payment Certificate' | 'House Registration' | 'Vehicle Registration'

/** What the bank knows of one kind of documents. */
export type Uploaded = NonNullable<v.InferOutput<typeof UploadedDocumentsSummary.data>>[number]

/** Whether the bank has such a document, reviewed or not. */
export function isUploaded({ pendingForApproval = 0, approved = 0 }: Uploaded) {
  return pendingForApproval > 0 || approved > 0
}

/** Whether the bank takes no more of them. A count that it leaves out isn't none. */
export function isClosed({ pendingForApproval, approved }: Uploaded) {
  return pendingForApproval !== 0 || approved !== 0
}

export interface UploadEntryInput {
  customerId: string
  productId: string
  customerName: string
}

/** What the pages about one document hand on. */
export interface UploadInput {
  customerId: string
  productId: string
  coinsToEarn: number
  /** Ends them all. After a change the bank has something new, or may have. */
  leave(changed: boolean): void
}

type Metadata = v.InferInput<typeof UploadDocument.arguments.entries.metadata>

/** A document as the customer describes it. */
export interface IncomeDocument {
  category: Category
  documentType: string
  metadata: Omit<Metadata, 'idNumber'>
  /** What the customer reads again before they send it. */
  details: { label: string; value: string }[]
}
