import { mutation, text } from '../../../api/operation'

export const postOperativeAccount = mutation('postOperativeAccount', {
  productType: text,
  applicationId: text,
  repaymentMethod: text,
  repaymentAccountNo: text,
  repaymentAccountType: text,
  repaymentAccountName: text,
  receivingAccountNo: text,
  receivingAccountType: text,
  receivingAccountName: text,
  packageLoanCode: text,
})
