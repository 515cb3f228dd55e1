import { type DataOf, list, maybe, mutation, query, record, text } from '../../../api/operation'
import { texts } from '../../parts/schemas'

/** Whether an employer offers its people a loan on terms of their own, and how they may repay it. */
export const inquiryPackageLoan = query(
  'inquiryPackageLoan',
  { applicationId: text, companyCode: text, productType: text },
  maybe(
    record({
      ...texts('payrollStaff', 'ats', 'offerPackageLoan'),
      packageLoan: maybe(list(record(texts('paybackMethod', 'packageLoanCode')))),
      ...texts('atsAccount', 'atsAccountTypeCode', 'atsAccountName'),
      ...texts('atsAccountTypeDescription', 'atsAccountNoDisplay'),
    }),
  ),
)

export type PackageLoan = Partial<NonNullable<DataOf<typeof inquiryPackageLoan.data>>>

export const postPackageLoanAcceptance = mutation('postPackageLoanAcceptance', {
  applicationId: text,
  packageLoanFlag: text,
})
