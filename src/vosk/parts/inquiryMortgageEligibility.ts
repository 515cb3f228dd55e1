import { maybe, query, record, text } from '../../api/operation'

/** Opens an application, though it's written as a question. */
export const inquiryMortgageEligibility = query(
  'inquiryMortgageEligibility',
  { productType: text },
  record({ ncbTransactionId: maybe(text), applicationId: maybe(text) }),
)
