import { type DataOf, list, maybe, mutation, query, record, text } from '../../../api/operation'

/** Whether an employer offers its people a loan on terms of their own, and how they may repay it. */
export const inquiryPackageLoan = query(
  'inquiryPackageLoan',
  { applicationId: text, companyCode: text, productType: text },
  maybe(
    record({
      payrollStaff: maybe(text),
      ats: maybe(text),
      offerPackageLoan: maybe(text),
      packageLoan: maybe(
        list(record({ paybackMethod: maybe(text), packageLoanCode: maybe(text) })),
      ),
      atsAccount: maybe(text),
      atsAccountTypeCode: maybe(text),
      atsAccountName: maybe(text),
      atsAccountTypeDescription: maybe(text),
      atsAccountNoDisplay: maybe(text),
    }),
  ),
)

export type PackageLoan = Partial<NonNullable<DataOf<typeof inquiryPackageLoan.data>>>

export const postPackageLoanAcceptance = mutation('postPackageLoanAcceptance', {
  applicationId: text,
  packageLoanFlag: text,
})
