/** One application for a loan, as its pages hand it on. */
export interface Application {
  productGroup: string
  custInfoDraftId: string
  applicationDraftId: string
  flow?: string
}
