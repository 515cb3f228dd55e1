import { query, record } from '../../../src/api/operation'
import { CoinsSummary as usableCoins } from '../../../src/corvane/drawdown/input/operations'
import { CoinsSummary as ownedCoins } from '../../../src/corvane/landing/coins/operations'
import {
  getLoanSummary,
  getLoanSummaryBills,
} from '../../../src/corvane/landing/summary/operations'

export * from '../../../src/corvane/documents/statements/banks/operations'
export * from '../../../src/corvane/documents/statements/identity/operations'
export * from '../../../src/corvane/documents/statements/introduction/operations'
export * from '../../../src/corvane/documents/statements/status/operations'
export { submitTessavoRequest } from '../../../src/corvane/documents/statements/terms/operations'
export * from '../../../src/corvane/documents/upload/operations'
export { getDrawdownData } from '../../../src/corvane/drawdown/details/getDrawdownData'
export * from '../../../src/corvane/drawdown/input/operations'
export { drawdownConfirmation } from '../../../src/corvane/drawdown/order/operations'
export { getDrawdownReview } from '../../../src/corvane/drawdown/review/operations'
export * from '../../../src/corvane/landing/bills/operations'
export * from '../../../src/corvane/landing/coins/operations'
export * from '../../../src/corvane/landing/contract/operations'
export * from '../../../src/corvane/landing/landing/operations'
export * from '../../../src/corvane/landing/limit/operations'
export * from '../../../src/corvane/landing/questionnaire/operations'
export * from '../../../src/corvane/landing/welcome/operations'
export { getLanding } from '../../../src/corvane/parts/getLanding'
export { getLoanRepaymentData } from '../../../src/corvane/payBill'
export * from '../../../src/corvane/registration/application/consent/operations'
export * from '../../../src/corvane/registration/application/introduction/operations'
export * from '../../../src/corvane/registration/application/review/operations'
export * from '../../../src/corvane/registration/application/slip/operations'
export * from '../../../src/corvane/registration/application/status/operations'
export * from '../../../src/corvane/registration/contract/contract/operations'
export * from '../../../src/corvane/registration/contract/offers/operations'
export * from '../../../src/corvane/registration/contract/purpose/operations'
export { getAddressMaster } from '../../../src/corvane/registration/customer/address/operations'
export {
  getCustomerInfo,
  getEmploymentCharacteristicList,
  getEmploymentStatusList,
  getOccupationSubTypeList,
} from '../../../src/corvane/registration/customer/info/operations'
export { updateCustomerProfileDraft } from '../../../src/corvane/registration/customer/updateDraft'
export {
  getMobileNumberList,
  updateCustomerMobileNumber,
} from '../../../src/corvane/registration/mobile/operations'
export {
  getOtpValidation,
  sendMobileOtp,
} from '../../../src/corvane/registration/password/operations'
export { getRepaymentDetail } from '../../../src/corvane/registration/repayment/operations'
export { getTessavoLandingPublicidp } from '../../../src/statement/identity/identity'
export { requestNewTessavo } from '../../../src/statement/status/requestNewTessavo'

/** The coins' own page and the draw-down each ask for a part of it. */
export const CoinsSummary = query(
  'CoinsSummary',
  {},
  record({ ...ownedCoins.data.entries, ...usableCoins.data.entries }),
  'flat',
)

/** The module asks for one half of it at a time. */
export const getLoanSummaryData = query(
  'getLoanSummaryData',
  getLoanSummary.arguments.entries,
  record({ ...getLoanSummary.data.entries, ...getLoanSummaryBills.data.entries }),
)
