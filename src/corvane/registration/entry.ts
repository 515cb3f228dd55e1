/** A legal document of a loan, to be read or answered. */
export interface ConsentDocument {
  documentCode:
    | 'PRIVACY_NOTICE_FULL'
    | 'PRIVACY_NOTICE_SHORT'
    | 'TERM_N_CONDITIONS'
    | 'NCB_CONSENT'
    | 'MODEL_CONSENT'
    | 'SALE_SHEET'
    | 'LOAN_CONTRACT'
  /** The title of a sales sheet. */
  title?: string
  /** The text of a document that came with an earlier answer of the bank. */
  html?: string
  productType?: string
  productGroup?: string
  custInfoDraftId?: string
  applicationDraftId?: string
  /** The bank decides ahead of the application what it can offer. */
  isPreApproval?: boolean
  flow?: 'postSubmissionRegis' | 'migrateProduct'
  /** The package of a loan that the customer has already. */
  productId?: string
  contractAcceptFlag?: boolean
}

/** Which answer of the bank the customer waits for. */
export interface StatusInput {
  /** With "preApproveRegis" it's that to the pre-application, else that to the application. */
  flow?: string
  applicationId?: string
  preApplicationId?: string
  /** What a link calls either of them. */
  deeplinkId?: string
  /** Who follows a link may never have applied. */
  fromLink?: boolean
  /** In seconds. The bank tells both with each status, too. */
  pollingInterval?: string
  pollingTimes?: string
  /** How the customer has just answered the credit bureau's consent. */
  ncbAccepted?: boolean
}
