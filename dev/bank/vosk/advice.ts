/*
 * Plays a customer who follows the bank's advice on a loan application. The story hands over the
 * function itself, so each customer starts with flags of their own. The post answers set those
 * flags, and the inquiry for the advice shows them again. Inviting the co-borrower also changes
 * what the tracking of the loan says.
 */
import type { Answers, Story } from '../story'
import { accepted } from './entry'
import { usualData } from './fromFiles'
import * as operations from './operations'
import { people } from './together'

type Operations = typeof operations

/** The bank remembers which of its advice the customer has followed. Its answer to the last step is lost. */
function rememberAdvice(): Answers<Operations> {
  const saved = { coBorrowerFlag: 'N', addMoreIncomeFlag: 'N', decreaseLoanAmountFlag: 'N' }
  let waits = false
  const { coborrower } = usualData(operations.inquiryPreautoAdviceAddCoborrower)
  return {
    ...accepted,
    ...people(coborrower),
    // The flags are spread last, so they win over those in the file.
    inquiryPreautoAdviceOptions: () => ({
      data: { ...usualData(operations.inquiryPreautoAdviceOptions), ...saved },
    }),
    postPreautoAdviceAddCoborrower: (_call, { coborrowFlag }) => {
      saved.coBorrowerFlag = coborrowFlag
      return {}
    },
    postPreautoAdviceIncreaseIncome: () => {
      saved.addMoreIncomeFlag = 'Y'
      return {}
    },
    postPreautoDecreaseAmount: () => {
      saved.decreaseLoanAmountFlag = 'Y'
      return {}
    },
    // The invitation counts from the first call on, though that call brings no usable code; a
    // second try learns with 1899 that it has gone out.
    inquiryCoborrowerNotification: () => {
      if (waits) return { head: 'ส่งคำเชิญไปแล้ว', code: 1899 }
      waits = true
      return { code: Number.NaN }
    },
    inquiryLoanStatusTracking: () => {
      const data = usualData(operations.inquiryLoanStatusTracking)
      // Before the invitation this is false, and spreading false adds nothing, so the item keeps
      // its status from the file.
      const status = waits && { loanStatus: 'COBORROWER', nextStepFlag: '0' }
      return { data: { ...data, item: [{ ...data.item[0], ...status }] } }
    },
  }
}

const deepLink = 'wkrvosk://loantracking/preautodetail?leadsappId=L-2001'

export const adviceStories: Story<Operations>[] = [
  { name: 'home-loan-advice', deepLink, answers: rememberAdvice },
]
