export { getLoanRepaymentData } from '../../../src/corvane/payBill'
