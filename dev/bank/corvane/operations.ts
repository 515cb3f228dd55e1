export * from '../../../src/corvane/landing/landing/operations'
export * from '../../../src/corvane/landing/welcome/operations'
export { getLoanRepaymentData } from '../../../src/corvane/payBill'
export { getAddressMaster } from '../../../src/corvane/registration/customer/address/operations'
export {
  getCustomerInfo,
  getEmploymentCharacteristicList,
  getEmploymentStatusList,
  getOccupationSubTypeList,
} from '../../../src/corvane/registration/customer/info/operations'
export { updateCustomerProfileDraft } from '../../../src/corvane/registration/customer/updateDraft'
