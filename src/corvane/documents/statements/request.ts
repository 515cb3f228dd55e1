/** How a customer comes to a page of a statement request. */
export interface StatementEntry {
  requestId?: string
  productId?: string
  /** Where the request began: "LANDINGPAGE", "UPLOAD_DOC", or nothing for a link. */
  flow?: string
}

/** What the pages of one statement request hand on to each other. */
export interface StatementRequest extends StatementEntry {
  requestId: string
  productId: string
}

export type StatementStatusInput = StatementEntry & {
  requestId: string
  /** Where a link says that the customer comes from. */
  source?: string
}
