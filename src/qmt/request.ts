/** How a customer comes into the journey. */
export interface QmtEntry {
  requestId: string
  /** Where the customer came from. */
  source: string
  channelId: string
  chProdId: string
}

export interface QmtPublicIdpEntry {
  requestId: string
  productId?: string
  channelId?: string
  chProdId?: string
  /** Where the customer came from and goes back to. */
  entryPointDeeplink?: string
}

/** What the pages of one statement request hand on to each other. */
export interface QmtRequest {
  productId: string
  requestId: string
  /** Where the customer came from. */
  entryPoint: string
  channelId: string
  chProdId: string
}

/** The terms of the national identity check, or those of the statement service. */
export interface TermsRequest extends QmtRequest {
  documentCode: 'NDID_TC' | 'QMT_TC'
}

export type StatusInput = Pick<QmtEntry, 'requestId' | 'source' | 'channelId'>
