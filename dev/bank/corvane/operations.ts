export { getDrawdownData } from '../../../src/corvane/drawdown/details/getDrawdownData'
export * from '../../../src/corvane/drawdown/input/operations'
export { drawdownConfirmation } from '../../../src/corvane/drawdown/order/operations'
export { getDrawdownReview } from '../../../src/corvane/drawdown/review/operations'
export * from '../../../src/corvane/landing/landing/operations'
export * from '../../../src/corvane/landing/welcome/operations'
export { getLoanRepaymentData } from '../../../src/corvane/payBill'
export * from '../../../src/corvane/registration/application/consent/operations'
export * from '../../../src/corvane/registration/application/introduction/operations'
export {
  getMobileNumberList,
  updateCustomerMobileNumber,
} from '../../../src/corvane/registration/application/mobile/operations'
export {
  getOtpValidation,
  sendMobileOtp,
} from '../../../src/corvane/registration/application/password/operations'
export * from '../../../src/corvane/registration/application/slip/operations'
export * from '../../../src/corvane/registration/application/status/operations'
