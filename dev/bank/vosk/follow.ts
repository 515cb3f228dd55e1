/*
 * Follows an application after it was sent: its status, the choice of the loan and the answer to
 * the bank's offer. The first two are fixed answers that change parts of the file's data. The
 * offer has state, since the customer's reply must show at the next inquiry. Its stories wrap the
 * maker in a function, so that each customer begins without a reply.
 */
import type { Answers, Story } from '../story'
import { accepted } from './entry'
import { usualData } from './fromFiles'
import * as operations from './operations'

type Operations = typeof operations

const tracking = 'wkrvosk://loantracking/landing'
const offer = 'wkrvosk://loanacceptance/approvalresult?leadsappId=L-2001'

/** The bank keeps the customer's answer to its offer. */
function keepAnswer(loses = false): Answers<Operations> {
  // The empty string means that no reply has been given yet.
  let answer = ''
  return {
    ...accepted,
    // Before a reply the offer comes as in the file. Afterwards it comes with code 1030 and the
    // posted status in loanAcceptanceStatus.
    inquiryLoanAcceptance: () => {
      const data = usualData(operations.inquiryLoanAcceptance)
      return answer ? { code: 1030, data: { ...data, loanAcceptanceStatus: answer } } : { data }
    },
    postLoanAcceptance: (_call, { acceptanceStatus }) => {
      // The reply is kept before the answer is chosen. So even where the answer is lost, the next
      // inquiry returns 1030 and shows that the reply arrived.
      answer = acceptanceStatus
      return loses ? { code: Number.NaN } : {}
    },
  }
}

/** The loan is to be chosen next. */
const choosing: Answers<Operations> = {
  ...accepted,
  inquiryLoanStatusTracking: () => {
    const data = usualData(operations.inquiryLoanStatusTracking)
    const status = { loanStatus: 'COBORROWER', loanSubStatus: 'SUBMIT' }
    // The list is cut to its first item, whose two status fields are replaced while the rest
    // stays.
    return { data: { ...data, item: [{ ...data.item[0], ...status }] } }
  },
}

export const followStories: Story<Operations>[] = [
  { name: 'home-loan-status', deepLink: tracking, answers: accepted },
  { name: 'home-loan-choose', deepLink: tracking, answers: choosing },
  {
    // Nothing but the terms has to be agreed to before the application goes out.
    name: 'home-loan-chosen',
    deepLink: tracking,
    answers: {
      ...choosing,
      inquiryLoanInformation: () => {
        // Only the first two consents remain, and csent is emptied, which is why the walk below
        // ticks a single checkbox before it submits.
        const data = usualData(operations.inquiryLoanInformation)
        // The terms come first.
        return { data: { ...data, consent: data.consent.slice(0, 2), csent: {} } }
      },
    },
    walk: [
      'VOSKLoanStatusTracking.continueButton',
      'LoanInfoPageKey.durationInputTextField',
      '10 ปี',
      'LoanInfoPageKey.durationButton',
      'LoanInfoPageKey.termAndConCheckbox',
      'LoanInfoPageKey.submitButton',
    ],
  },
  {
    name: 'home-loan-none',
    deepLink: tracking,
    answers: {
      ...accepted,
      inquiryLoanStatusTracking: () => ({ code: 9300, desc: 'คุณยังไม่มีคำขอสินเชื่อ' }),
    },
  },
  { name: 'home-loan-offer', deepLink: offer, answers: () => keepAnswer() },
  { name: 'home-loan-offer-lost', deepLink: offer, answers: () => keepAnswer(true) },
]
