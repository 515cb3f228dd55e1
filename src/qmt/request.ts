/** What the pages of one statement request hand on to each other. */
export interface QmtRequest {
  productId: string
  requestId: string
  /** Where the customer came from. */
  entryPoint: string
  channelId: string
  chProdId: string
}
