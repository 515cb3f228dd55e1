import { formatAmount } from '../../../src/text/formatAmount'
import type { Answers } from '../story'
import { usualData } from './fromFiles'
import type * as operations from './operations'
import { inquiryLoanCalculation, inquiryOtpGenerate } from './operations'

/** What the chosen loan costs. */
export const calculateLoan = {
  inquiryLoanCalculation: (_call, args) => {
    const values: Record<string, string> = {
      APPROVE_AMOUNT: formatAmount(args.loanAmount + 100_000),
      HOUSE_LOAN: formatAmount(args.loanAmount),
      DURATION: String(args.duration),
    }
    // details is taken out so that it can go back rewritten: for a loanAmount of 2,000,000 the
    // detail keyed APPROVE_AMOUNT shows 2,100,000, formatted, and a key that values lacks keeps
    // its own value.
    const { details, ...data } = usualData(inquiryLoanCalculation)
    const write = (detail: { key: string; value: string }) => ({
      ...detail,
      value: values[detail.key] ?? detail.value,
    })
    return { data: { ...data, details: details.map(write) } }
  },
} satisfies Answers<typeof operations>

/** The bank sends a password to the customer's phone, and takes the application for no other. */
export function confirmByPassword(borrowerType = 'M') {
  const password = '246813'
  return {
    // Message and answer carry the same reference, built from the same call.
    inquiryOtpGenerate: (call, _args, customer) => {
      customer.message(`รหัส OTP ${password} (อ้างอิง KBXQ${call})`)
      return { data: { ...usualData(inquiryOtpGenerate), reference: `KBXQ${call}` } }
    },
    postOtpValidate: (_call, { otp }) =>
      otp === password
        ? { data: { submitResult: 'SUBMIT_COMPLETE', borrowerType } }
        : { code: 1032 },
  } satisfies Answers<typeof operations>
}
