export * from '../../../src/corvane/landing/landing/operations'
export * from '../../../src/corvane/landing/welcome/operations'
export { getLoanRepaymentData } from '../../../src/corvane/payBill'
