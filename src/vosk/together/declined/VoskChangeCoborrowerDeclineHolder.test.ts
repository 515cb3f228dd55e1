import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskChangeCoborrowerDeclineHolder } from './VoskChangeCoborrowerDeclineHolder'

async function open(left: object, answers: Answers = {}) {
  const host = testVosk({
    inquiryCommonConfiguration: [{ data: [{ textArea: 'A' }, {}, { textArea: 'B' }] }],
    inquiryChangeCoborrowerFromRejected: [{ data: left }],
    ...answers,
  })
  const done = vi.fn()
  const holder = new VoskChangeCoborrowerDeclineHolder(host.journey, { done })
  void holder.start()
  await expect.poll(() => holder.decline.value ?? host.journey.overlay.popup.value).toBeTruthy()
  return { ...host, holder, done }
}

test.each([
  // The customer submitted it on another day.
  ['Y', {}, { name: 'VoskWaitCoborrowerPage', later: true }],
  ['N', { loanStatus: 'PRE AUTO', coBorrowerIsNTB: true }, { name: 'VoskSubmitResultPage' }],
  ['N', { loanStatus: 'PRE AUTO', applicationId: 'A2' }, { name: 'VoskSubmitResultPage' }],
  ['N', { loanStatus: 'NEW' }, { name: 'VoskLoanInformationPage' }],
  ['N', undefined, { name: 'VoskLoanInformationPage' }],
])('going on alone, with others pending: %s, and %o', async (pending, data, next) => {
  const { holder, page, operations, journey } = await open(
    { coborrowerPendingFlag: pending },
    { postContinueFromCoBorrowerRejected: [{ data }] },
  )
  const decline = holder.decline.value
  expect(decline?.text).toBe('AB')
  if (decline) void holder.goOnAlone(decline)
  // Nobody borrows with them any more, as the result takes it when it isn't told otherwise.
  await expect.poll(page).toEqual({ ...next, done: expect.any(Function) })
  expect(operations().includes('postContinueFromCoBorrowerRejected')).toBe(pending === 'N')
  expect(journey.application).toMatchObject({
    applicationId: Object(data).applicationId ?? 'A1',
    flowType: 'MORTGAGE',
  })
})

test('only who says so cancels, reads that it is done, and can’t cancel again', async () => {
  const { holder, journey, page, press } = await open({ productType: 'VLEQ' })
  const regretted = holder.cancel()
  await press('secondary')
  await regretted
  expect(page().name).toBeUndefined()
  void holder.cancel()
  await press()
  await expect.poll(() => page().name).toBe('VoskLoanAcceptanceSubmittedPage')
  expect(page()).toMatchObject({ productType: 'VLEQ', acceptanceStatus: 'DECLINE' })
  expect(journey.navigator.screens.value).toHaveLength(1)
})

test.each([
  ['goOnAlone', 'timeout', 'VoskLoanStatusTrackingPage'],
  ['cancel', 'timeout', 'VoskLoanStatusTrackingPage'],
  // Nothing was sent.
  ['goOnAlone', 'offline', undefined],
] as const)('of %s with the outcome "%s" the status tells: %s', async (wish, lost, next) => {
  const { holder, press, operations, page } = await open(
    {},
    {
      postContinueFromCoBorrowerRejected: [lost],
      postPreautoAdviceLoanAcceptanceCancel: [lost],
    },
  )
  if (holder.decline.value) void holder[wish](holder.decline.value)
  if (wish === 'cancel') await press()
  await expect.poll(() => operations().at(-1)).toMatch('post')
  await press()
  await expect.poll(() => page().name).toBe(next)
})

test('of two failures the first one is told', async () => {
  const { journey, done, press } = await open(
    {},
    {
      inquiryCommonConfiguration: [{ code: 5, head: 'First' }],
      inquiryChangeCoborrowerFromRejected: [{ code: 5, head: 'Second' }],
    },
  )
  expect(journey.overlay.popup.value?.title).toBe('First')
  await press()
  await expect.poll(() => done.mock.calls.length).toBe(1)
})
