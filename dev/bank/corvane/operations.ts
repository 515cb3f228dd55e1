import { query, record } from '../../../src/api/operation'
import {
  getLoanSummary,
  getLoanSummaryBills,
} from '../../../src/corvane/landing/summary/operations'

export { getLoanBillData } from '../../../src/corvane/landing/bills/operations'
export {
  acceptCreditLimitOfferList,
  getLimitOfferData,
  getLimitOfferList,
} from '../../../src/corvane/landing/limit/operations'
export { getLoanRepaymentData } from '../../../src/corvane/payBill'

/** The module asks for one half of it at a time. */
export const getLoanSummaryData = query(
  'getLoanSummaryData',
  getLoanSummary.arguments.entries,
  record({ ...getLoanSummary.data.entries, ...getLoanSummaryBills.data.entries }),
)
