/*
 * Checks which gaps in the bank's data a page can bear. Each row wraps its data in a reply with a
 * written status and passes it through `readReply` with the real operation, so the operations' own
 * schemas decide whether the reply is ok.
 */
import { expect, test } from 'vitest'
import type { Operation } from '../api/operation'
import { readReply } from '../api/readReply'
import { inquiryPersonalInformation } from './applicant/person/operations'
import { inquiryNcbConsentInformation } from './loan/bureau/operations'
import { inquiryLoanInformation, inquiryLoanInformationDetail } from './loan/information/operations'
import { inquiryCountries } from './parts/lists'
import { inquiryLoanCalculation } from './parts/loan/details'
import { voskStatus } from './status'

const mobile = { selectedMobile: '', secureMobile: ['081-234-5678'] }
/**
 * The same label without a code is accepted for the loan's information and refused for the
 * personal information.
 */
const nameless = [{ label: 'อีเมล' }]
/**
 * The order counts, as the rows below cut this list: `slice(1)` leaves only the full terms, and
 * `slice(0, 1)` only the short ones.
 */
const consent = ['short_loan_tc', 'full_loan_tc'].map((contentName) => {
  return { contentName, contentDetail: 'ข้อกำหนด' }
})
const duration = { section: 'LOAN_INFO', key: 'DURATION', value: '30' }

// A row holds what is odd, whether the reply should be ok, the operation and its data. The first
// two also fill the test's title.
test.each<[string, boolean, Operation, object?]>([
  ['a label without a code', true, inquiryLoanInformation, { consent, labelList: nameless }],
  ['no terms to tick', false, inquiryLoanInformation, { consent: consent.slice(1) }],
  ['no terms to read', false, inquiryLoanInformation, { consent: consent.slice(0, 1) }],
  ['a question without a code', false, inquiryPersonalInformation, { mobile, labelList: nameless }],
  ['no questions', true, inquiryPersonalInformation, { mobile }],
  ['no phone', false, inquiryPersonalInformation, {}],
  ['nothing to agree to', false, inquiryNcbConsentInformation, { templateNcb: '' }],
  ['no details of a loan', false, inquiryLoanInformationDetail, {}],
  ['a loan without a line', false, inquiryLoanInformationDetail, { details: [] }],
  ['a loan to sign without its sum', false, inquiryLoanCalculation, { details: [duration] }],
  ['no countries', false, inquiryCountries],
])('a page that gets %s can be shown: %s', (_what, ok, operation, data) => {
  // `JSON.stringify` drops undefined, so the row without data sends a status alone.
  const reply = { [operation.name]: { status: voskStatus.write({}), data } }
  expect(readReply(JSON.stringify({ data: reply }), operation, voskStatus).ok).toBe(ok)
})
