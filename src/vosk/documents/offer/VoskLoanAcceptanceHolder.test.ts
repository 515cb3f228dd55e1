/*
 * Plays loan offers and answers against a scripted bank and checks the page, popup and requests
 * that follow. The tests share one offer and open, which starts a holder on it; a row changes just
 * the fields that it is about. Where an inquiry has two scripted replies, the first feeds start
 * and the second the check after a doubtful answer. The last test sets two journeys against each
 * other over one application.
 */
import { expect, test, vi } from 'vitest'
import { earlierChoice } from '../../../journey/earlierChoice'
import { type Answers, doneOrAsked } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskJourney } from '../../VoskJourney'
import { postLoanAcceptance } from './operations'
import { VoskLoanAcceptanceHolder } from './VoskLoanAcceptanceHolder'

const offer = {
  loanSubStatus: 'APPROVE',
  productType: 'VLEQ',
  borrowerType: 'M',
  loanAcceptInfo: [{ section: 'LOAN_INFO', key: 'APPROVE_AMOUNT', value: '3250000' }],
}

/**
 * The answers are spread last, so a test that scripts inquiryLoanAcceptance replaces the approved
 * offer, while one that scripts only postLoanAcceptance keeps it.
 */
async function open(answers: Answers) {
  const host = testVosk({ inquiryLoanAcceptance: [{ data: offer }], ...answers })
  const holder = new VoskLoanAcceptanceHolder(host.journey, { done: vi.fn() })
  await doneOrAsked(holder.start(), host.journey)
  return { ...host, holder }
}

// The columns are the loan's sub-status, the stored answer and the answer shown. The loan decides
// the kind of acceptance: a stored ACCEPT on APPROVEWITHCONDITION is shown as ACCEPTWITHCONDITION.
test.each([
  ['APPROVE', 'ACCEPT', 'ACCEPT'],
  ['APPROVEWITHCONDITION', 'ACCEPT', 'ACCEPTWITHCONDITION'],
  ['APPROVEWITHCONDITION', 'ACCEPTWITHCONDITION', 'ACCEPTWITHCONDITION'],
  ['APPROVE', 'DECLINE', 'DECLINE'],
  ['OTHER', 'ACCEPT', 'DECLINE'],
])('%s answered before with %s is confirmed as %s', async (loanSubStatus, stored, shown) => {
  const data = { ...offer, loanSubStatus, loanAcceptanceStatus: stored }
  const { page } = await open({ inquiryLoanAcceptance: [{ code: 1030, data }] })
  expect(page()).toMatchObject({
    name: 'VoskLoanAcceptanceSubmittedPage',
    acceptanceStatus: shown,
    productType: 'VLEQ',
  })
})

test.each([
  ['M', undefined, false],
  ['M', [{ section: 'LOAN_INFO', key: 'LOAN_INFO_SECTION', label: 'Loan' }], false],
  // Who borrows too is only told of the approval.
  ['C', undefined, true],
])('to a borrower “%s” the details %o are an offer: %s', async (borrowerType, details, shown) => {
  const data = { ...offer, borrowerType, loanAcceptInfo: details }
  const { holder, journey } = await open({ inquiryLoanAcceptance: [{ data }] })
  // Both must agree: either the offer is there and no popup is, or a popup is there and no offer.
  expect([holder.offer.value !== undefined, journey.overlay.popup.value === undefined]).toEqual([
    shown,
    shown,
  ])
})

test.each([
  ['APPROVE', 'ACCEPT'],
  ['APPROVEWITHCONDITION', 'ACCEPTWITHCONDITION'],
])('once it’s confirmed, %s is answered with %s', async (loanSubStatus, answer) => {
  const { holder, press, documents, page } = await open({
    inquiryLoanAcceptance: [{ data: { ...offer, loanSubStatus } }],
  })
  // Backing out of the decline must send nothing, so the two documents counted below are the
  // inquiry and the acceptance.
  void holder.decline()
  await press('secondary')
  void holder.accept()
  await press('primary')
  await expect.poll(() => page().name).toBe('VoskLoanAcceptanceSubmittedPage')
  expect(documents().slice(1).join()).toContain(`acceptanceStatus: "${answer}"`)
  expect(documents()).toHaveLength(2)
})

const answered = { code: 1030, data: { ...offer, loanAcceptanceStatus: 'ACCEPT' } }

// The second column is what the inquiry brings after the timeout: a stored answer is confirmed, an
// open offer means that the answer didn't arrive, and no reply leaves it unknown.
test.each<[string, Answers[string][number], string, string?]>([
  ['has it', answered, '', 'VoskLoanAcceptanceSubmittedPage'],
  ['has none', { data: offer }, 'ไม่สามารถดำเนินการต่อได้'],
  ['doesn’t say', 'offline', 'ยังไม่ทราบผลการทำรายการ', 'VoskLoanStatusTrackingPage'],
])('after a lost reply to an answer the bank %s', async (_case, known, words, next) => {
  const { holder, journey, press, page } = await open({
    inquiryLoanAcceptance: [{ data: offer }, known],
    postLoanAcceptance: ['timeout'],
  })
  void holder.accept()
  await press('primary')
  if (words) {
    await expect.poll(() => journey.overlay.popup.value?.title).toBe(words)
    await press('primary')
  }
  await expect.poll(() => page().name).toBe(next)
})

test('who declines after a hand-over, while the bank takes their acceptance, isn’t told that they have declined', async () => {
  const { journey, holder, operations } = await open({})
  // A second journey over the same base has a sender of its own, yet its acceptance for L1 must
  // still stop the decline.
  const before = new VoskJourney(journey, journey.settings, 'staging')
  const accepted = { leadsAppId: 'L1', productType: 'VLEQ', acceptanceStatus: 'ACCEPT' }
  void holder.decline()
  void before.sender.send(postLoanAcceptance, accepted)
  journey.overlay.popup.value?.answer('primary')
  await expect.poll(() => journey.overlay.popup.value?.title).toBe(earlierChoice.title)
  // One postLoanAcceptance is the acceptance; the decline never became a request.
  expect(operations()).toEqual(['inquiryLoanAcceptance', 'postLoanAcceptance'])
})
