export * from '../../../src/corvane/documents/statements/banks/operations'
export * from '../../../src/corvane/documents/statements/identity/operations'
export * from '../../../src/corvane/documents/statements/introduction/operations'
export * from '../../../src/corvane/documents/statements/status/operations'
export { submitTessavoRequest } from '../../../src/corvane/documents/statements/terms/operations'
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
export { getTessavoLandingPublicidp } from '../../../src/statement/identity/identity'
export { requestNewTessavo } from '../../../src/statement/status/requestNewTessavo'
