/*
 * Checks where an application's statuses lead, and how the tracking holder changes the journey
 * when it loads, goes on and leaves. The first table calls nextStep directly; the other tests run
 * a holder against scripted replies. Several of them compare the journey before and after a look,
 * because the holder takes over the application that the bank names and has to give the former one
 * back.
 */
import { expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { nextStep } from './nextStep'
import { VoskLoanStatusTrackingHolder } from './VoskLoanStatusTrackingHolder'

// The columns are loanStatus, loanSubStatus, userSubmitDoc, the page and the end of the event's
// name. PRE AUTO with ADVICE goes to the detail page even with documents sent, as just APPROVE
// asks for them there. The row with constructor makes sure that a name which plain objects inherit
// isn't taken for a known result.
test.each([
  ['COBORROWER', 'SUBMIT', 'N', 'VoskLoanInformationPage', undefined],
  ['PRE AUTO', 'APPROVE', 'Y', 'VoskDocumentsSubmittedPage', undefined],
  ['FOLLOW UP', 'ANY', 'Y', 'VoskDocumentsSubmittedPage', undefined],
  ['PRE AUTO', 'APPROVE', 'N', 'VoskLoanStatusTrackingDetailPage', 'PreAuto_Approved'],
  ['PRE AUTO', 'ADVICE', 'Y', 'VoskLoanStatusTrackingDetailPage', 'PreAuto_Advice'],
  ['PRE AUTO', 'constructor', 'N', 'VoskLoanStatusTrackingDetailPage', undefined],
  ['FOLLOW UP', 'FOLLOW UP', 'N', 'VoskUploadDocumentListPage', 'FollowUp'],
  ['APPROVAL RESULT', 'APPROVE', 'N', 'VoskLoanAcceptancePage', 'AppResult_Approved'],
  ['APPROVAL RESULT', 'APPROVEWITHCONDITION', '', 'VoskLoanAcceptancePage', 'AppResult_AppWCon'],
  ['FOLLOW UP', 'WAIT', 'N', undefined, undefined],
])('%s, %s with documents "%s" goes on to %s', (loanStatus, loanSubStatus, sent, page, event) => {
  const application = { loanStatus, loanSubStatus, userSubmitDoc: sent, nextStepFlag: '1' }
  const next = nextStep(application as never)
  expect(next && Object(next.page).displayName).toBe(page)
  expect(next?.event).toBe(event && `VOSK_StatusTracking_${event}`)
  // The same statuses with the flag '0' must lead nowhere, whatever the row says.
  expect(nextStep({ ...application, nextStepFlag: '0' } as never)).toBeUndefined()
})

test('the status is asked again once the customer went on, not after they read, and stays in sight when that fails', async () => {
  const next = { loanStatus: 'FOLLOW UP', loanSubStatus: 'FOLLOW UP', nextStepFlag: '1' }
  const data = { item: [{ ...next, leadsAppId: 'L5', body: [{ title: 'One' }] }] }
  // The second reply fails on purpose: it is what goOn meets when it asks again.
  const host = testVosk({ inquiryLoanStatusTracking: [{ data }, 'offline'] })
  const { journey, page } = host
  const done = vi.fn()
  const holder = new VoskLoanStatusTrackingHolder(journey, { from: 'VOSK_LANDING', done })
  await holder.start()
  // The bank's item names no applicationId, so the journey keeps its own A1 beside the new L5.
  expect(journey.application).toMatchObject({ leadsAppId: 'L5', applicationId: 'A1' })

  void journey.navigator.push(() => null, {})
  void holder.follow('4')
  expect(page().name).toBe('VoskLoanStatusTrackingQrPage')
  journey.navigator.close()
  // A timer runs after the pending promise callbacks, so a second inquiry caused by closing the
  // page would be counted by now.
  await new Promise((resolve) => setTimeout(resolve))
  expect(host.operations()).toHaveLength(1)
  void holder.goOn()
  journey.navigator.close()
  // Answers the popup that tells of the failed second inquiry.
  await host.press()
  await Promise.resolve()
  // The failed reply leaves tracking as it was, so the step is still there and the holder has no
  // reason to call done.
  expect(holder.steps).toMatchObject([{ title: 'One' }])
  expect(done).not.toHaveBeenCalled()
})

// loanStatus COBORROWER makes start turn the journey into a referral, and with SUBMIT the next
// page is the loan information.
test('who comes back to a loan that others borrow too has a referral', async () => {
  const item = [{ loanStatus: 'COBORROWER', loanSubStatus: 'SUBMIT', nextStepFlag: '1' }]
  const { journey, page } = testVosk({ inquiryLoanStatusTracking: [{ data: { item } }] })
  const holder = new VoskLoanStatusTrackingHolder(journey, { from: 'VOSK_LANDING', done: vi.fn() })
  await holder.start()
  void holder.goOn()
  expect(page().name).toBe('VoskLoanInformationPage')
  expect(journey.application).toMatchObject({ flowType: 'MORTGAGE', isReferral: '1' })
})

// Code 9300 isn't treated as a failure: its description becomes the text to read, and no popup has
// to be answered before start ends.
test('who has no application reads the bank’s words for it', async () => {
  const { journey } = testVosk({ inquiryLoanStatusTracking: [{ code: 9300, desc: 'Nothing yet' }] })
  const holder = new VoskLoanStatusTrackingHolder(journey, { from: 'DEEPLINK', done: vi.fn() })
  await holder.start()
  expect(holder.nothing.value).toBe('Nothing yet')
  expect(holder.application).toBeUndefined()
})

// The columns are the application that the customer joins, the one that the bank names, and
// whether they still count as co-borrower. Joining A9 and seeing A1 clears the borrower type,
// since the two numbers differ.
test.each([
  ['A9', 'A9', true],
  // A link may have told no number.
  ['', 'A9', true],
  // Who joins one loan may have one of their own.
  ['A9', 'A1', false],
])('who joins "%s" and looks at %s only joins there: %s', async (joined, applicationId, joins) => {
  const item = [{ applicationId, loanStatus: 'FOLLOW UP', loanSubStatus: 'FOLLOW UP' }]
  const { journey } = testVosk(
    { inquiryLoanStatusTracking: [{ data: { item } }] },
    { applicationId: joined, borrowerType: 'C' },
  )
  const input = { from: 'VOSK_LANDING', done: vi.fn() } as const
  // The holder remembers the journey's application when it is built, so this has to come before
  // start changes it.
  const holder = new VoskLoanStatusTrackingHolder(journey, input)
  await holder.start()
  expect(journey.isCoBorrower).toBe(joins)
  // The page below goes on with the one that they came from.
  holder.leave()
  // The row that began without a number expects A9 too: what was learned about the same loan
  // outlasts the look.
  expect(journey.application).toMatchObject({ applicationId: 'A9', borrowerType: 'C' })
})

// Here just leadsAppId tells the loans apart: L1 replaces L9 during the look, and leave must bring
// back L9 without the A1 that came with the other loan.
test('who came for a loan by its second number alone goes on with it after a look at another', async () => {
  const item = [{ applicationId: 'A1', leadsAppId: 'L1' }]
  const known = { applicationId: '', leadsAppId: 'L9' }
  const { journey } = testVosk({ inquiryLoanStatusTracking: [{ data: { item } }] }, known)
  const holder = new VoskLoanStatusTrackingHolder(journey, { from: 'DEEPLINK', done: vi.fn() })
  await holder.start()
  expect(journey.application.leadsAppId).toBe('L1')
  holder.leave()
  expect(journey.application).toMatchObject(known)
})

// The last column says for the first and second inquiry whether the picture was asked for. A
// picture from the page before makes both go without it; otherwise the first fetches it and the
// second relies on the stored one.
test.each([
  ['the page before has it', 'data:image/png;base64,QQ==', [false, false]],
  ['it has none', undefined, [true, false]],
])('the picture behind the status is loaded once at most: %s', async (_case, background, asked) => {
  const photo = { data: 'QQ==' }
  const backgroundImage = [{ productType: 'VOSK_LANDING_HEADER', photo }]
  const host = testVosk({ inquiryLoanStatusTracking: [{ data: { backgroundImage } }] })
  const input = { from: 'VOSK_LANDING', background, done: vi.fn() } as const
  const holder = new VoskLoanStatusTrackingHolder(host.journey, input)
  await holder.start()
  await holder.start()
  expect(host.documents().map((document) => document.includes('backgroundImage'))).toEqual(asked)
  // The photo's data QQ== becomes the same address as the one passed in, so both rows can expect
  // one value. In the second row it also shows that the second reply didn't wipe the picture.
  expect(holder.background).toBe('data:image/png;base64,QQ==')
})
