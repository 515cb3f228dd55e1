/*
 * Runs the status holder against a test host whose answers are scripted, with fake timers in place
 * of real waiting. Each test opens the holder with a list of answers, moves the clock, and then
 * looks at the view, the popup, the page reached and the events or operations sent. The answers
 * fix the rhythm: a question every 10 seconds and at most two repeats, so the bank is asked at 0,
 * 10 and 20 seconds.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import type { StatementStatusInput } from '../request'
import { CorvaneTessavoStatusHolder } from './CorvaneTessavoStatusHolder'

/**
 * A result with the fields these tests share. `more` is spread last, so it can replace any of
 * them.
 */
const answer = (requestStatus: string, more = {}) => ({
  data: {
    requestStatus,
    productId: 'P',
    refreshRateInSec: 10,
    refreshMaxLimit: 2,
    reRequestAllowPeriod: '180D',
    nextAvailableDate: '2027-06-28',
    coinEarnedAmount: 0,
    ...more,
  },
})
const unproved = answer('REQUESTED_PRIVATE')
/**
 * Leaves 600 seconds to pay, which makes this the waiting view and not the checking one.
 */
const waiting = answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 600 })
/**
 * The product comes from the bank's answer here, as most tests open the holder without one.
 */
const landing = { name: 'CorvaneLandingPage', prodPackageId: 'P' }
const documents = { name: 'CorvaneDocumentUploadEntryPage', productId: 'P' }
const fixed = 'ไม่สามารถดำเนินการต่อได้'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

/**
 * Starts the holder and lets its first answer arrive. `input` can replace the request id or add a
 * flow and source; `more` scripts the other operations.
 */
async function open(
  results: NonNullable<Answers[string]>,
  input: Partial<StatementStatusInput> = {},
  more: Answers = {},
) {
  const host = testCorvane({ getTessavoRequestResult: results, ...more })
  const status = new CorvaneTessavoStatusHolder(host.journey, { requestId: 'S2', ...input })
  status.start()
  // One millisecond lets the pending promises and short timers of the first question finish.
  await vi.advanceTimersByTimeAsync(1)
  const popup = () => host.journey.overlay.popup.value
  const press = async () => {
    // Does nothing to the popup when there is none, so tests may press after a step that succeeds.
    popup()?.answer('primary')
    await vi.advanceTimersByTimeAsync(1)
  }
  const events = () => host.sent('firebaseEvent').map(({ eventName }) => eventName)
  return { ...host, status, popup, press, events }
}

// The number is how often the load event is expected. An identity that stays unproved is loaded
// three times, once at the start and once for each of the two repeats, before the popup comes.
test.each([
  ['an identity that isn’t known in time', [unproved], fixed, ['private_idp_load', 3]],
  [
    'a refused identity',
    [answer('IDP_AUTHEN_FAILED')],
    'กรุณาขอรายการเดินบัญชีอีกครั้ง',
    ['private_idp_error', 1],
  ],
  ['a status that nobody knows', [answer('SOMETHING_NEW')], fixed, []],
  ['a refusal', [waiting, { code: 1001, head: 'No', desc: '' }], 'No', ['waiting_load', 1]],
])('%s is told, and leads out', async (_case, results, title, [event, times = 0]) => {
  // The same ending must lead back to two different places, depending on the flow.
  for (const [flow, page] of [
    [undefined, landing],
    ['UPLOAD_DOC', documents],
  ] as const) {
    // Each flow gets its own copy of the answers, so the first run can't change the list for the
    // second.
    const host = await open([...results], { flow })
    await vi.advanceTimersByTimeAsync(60_000)
    expect(host.popup()?.title).toBe(title)
    // Without an event in the row this looks for a name that nobody sends, and expects none.
    const told = host.events().filter((name) => name === `cvn_tessavo_${event}`)
    expect(told).toHaveLength(Number(times))
    await host.press()
    expect(host.page()).toMatchObject(page)
  }
})

// The third answer comes with the last permitted question. It has to win over the popup that three
// unproved answers would bring.
test('what the last question brings is shown, not the limit', async () => {
  const { status, popup, events } = await open([unproved, unproved, answer('STATEMENT_SUCCESS')])
  await vi.advanceTimersByTimeAsync(60_000)
  expect(status.view.value).toBe('delivered')
  expect(popup()).toBeUndefined()
  expect(events().at(-1)).toBe('cvn_tessavo_all_success_result_load')
})

test('a waiting request can be left, and pulled once the bank isn’t asked by itself', async () => {
  const { status, operations } = await open([waiting])
  expect(status.leavable.value).toBe(true)
  expect(status.resting.value).toBe(false)
  await vi.advanceTimersByTimeAsync(60_000)
  // One question at the start and two repeats; after that the clock alone brings no more.
  expect(operations()).toHaveLength(3)
  expect(status.resting.value).toBe(true)
  status.refresh()
  await vi.advanceTimersByTimeAsync(60_000)
  // A pull asks exactly once and doesn't start a new round of repeats.
  expect(operations()).toHaveLength(4)
})

// The customer leaves after 25 seconds, when three questions are out. Coming back after 30 more
// seconds is within the 600 seconds to pay, after 700 it is beyond them. Both must lead to the
// same end.
test.each([
  ['before their time to pay is over', 30],
  ['after it', 700],
])('who comes back %s hears how the request goes on', async (_case, seconds) => {
  const late = answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 0 })
  const { status, call, operations, popup } = await open([
    waiting,
    waiting,
    waiting,
    late,
    late,
    answer('STATEMENT_SUCCESS'),
  ])
  await vi.advanceTimersByTimeAsync(25_000)
  call('platform', 'lifecycle', { state: 'paused' })
  await vi.advanceTimersByTimeAsync(seconds * 1000)
  // Nothing is asked while the app is paused.
  expect(operations()).toHaveLength(3)
  call('platform', 'lifecycle', { state: 'resumed' })
  await vi.advanceTimersByTimeAsync(1)
  // The question at the return brings a waiting status with no seconds left, which shows as
  // checking.
  expect(status.view.value).toBe('checking')
  // The repeats start afresh after the return: a late answer at 10 seconds, the success at 20. Had
  // the old count gone on, the limit would already be used up.
  await vi.advanceTimersByTimeAsync(20_000)
  expect(status.view.value).toBe('delivered')
  expect(popup()).toBeUndefined()
})

// The return asks a second time, but a failed question must neither replace a result already shown
// nor open a popup.
test('a result stays when the line is broken at the customer’s return', async () => {
  const { status, call, operations, popup } = await open([answer('STATEMENT_SUCCESS'), 'offline'])
  call('platform', 'lifecycle', { state: 'paused' })
  call('platform', 'lifecycle', { state: 'resumed' })
  await vi.advanceTimersByTimeAsync(1)
  expect(operations()).toHaveLength(2)
  expect(status.view.value).toBe('delivered')
  expect(popup()).toBeUndefined()
})

/**
 * The flow is the one the bank's result names, because the input has none.
 */
const introduction = {
  name: 'CorvaneTessavoIntroPage',
  productId: 'P',
  flow: 'LANDINGPAGE',
  entryPoint: 'unsuccess_result',
}

// The last number counts all operations, the first question included. A failed request goes on
// without asking for a renewal; a timed-out one needs `requestNewTessavo` to succeed first, which
// in the last row takes two tries.
test.each([
  ['STATEMENT_FAILED', [], 1],
  ['STATEMENT_TIMEOUT', [{}], 2],
  ['STATEMENT_TIMEOUT', [{ code: 1001, head: 'No', desc: '' }, {}], 3],
])('after %s, a new request begins with the introduction', async (ending, renewals, asked) => {
  const { status, press, page, operations } = await open(
    [answer(ending, { flow: 'LANDINGPAGE' })],
    {},
    { requestNewTessavo: [...renewals] },
  )
  // Runs once for one or two expected operations and twice for three.
  for (let tries = 1; tries < Math.max(2, asked); tries++) {
    void status.requestAgain()
    await vi.advanceTimersByTimeAsync(1)
    await press()
  }
  expect(operations()).toHaveLength(asked)
  expect(page()).toMatchObject(introduction)
})

const routed = (routingFlow: string) => ({
  data: { productId: 'P', routingFlow, enrollmentFlag: 'Y' },
})

// The renewal times out, so the landing tells whether it got through: "PRIVATE_IDP" means that a
// new request is open. The numbers are presses needed and renewals sent. When the landing can't be
// read either, the second press only asks again; the renewal is sent twice only if the bank is
// known not to have it.
test.each([
  ['has opened the new request', [routed('PRIVATE_IDP')], 1, 1],
  ['can’t tell at first', ['offline' as const, routed('PRIVATE_IDP')], 2, 1],
  ['hasn’t got the wish', [routed('WAITING_SCREEN')], 2, 2],
])('without an answer the bank is asked, which %s', async (_case, landings, presses, sent) => {
  const { status, press, page, operations } = await open(
    [answer('STATEMENT_TIMEOUT', { flow: 'LANDINGPAGE' })],
    {},
    { requestNewTessavo: ['timeout', {}], getTessavoLanding: [...landings] },
  )
  for (let pressed = 0; pressed < presses; pressed++) {
    // No press before the last one may have left the page.
    expect(page().name).toBeUndefined()
    void status.requestAgain()
    await vi.advanceTimersByTimeAsync(1)
    await press()
  }
  expect(page()).toMatchObject(introduction)
  expect(operations().filter((name) => name === 'requestNewTessavo')).toHaveLength(sent)
})

test('analytics hear where a result was read and which banks have delivered', async () => {
  const bank = (asAbbrevNameEn: string, numberOfAccount: number, status = 'SUCCESS') => ({
    asAbbrevNameEn,
    numberOfAccount,
    status,
  })
  // Bank B failed, so its name and its zero accounts are missing from the joined lists "A|C" and
  // "2|1".
  const requestDetail = [bank('A', 2), bank('B', 0, 'FAILED'), bank('C', 1)]
  const result = answer('STATEMENT_SUCCESS', {
    noOfRequestedAs: 3,
    noOfReceivedAs: 2,
    requestDetail,
  })
  // Any source makes the entry point "inbox". The flow "UPLOAD_DOC" has no say in `goHome`, which
  // ends at the landing page.
  const { status, sent, page } = await open([result], { source: 'home', flow: 'UPLOAD_DOC' })
  status.goHome()
  expect(sent('firebaseEvent')).toMatchObject([
    {
      eventName: 'cvn_tessavo_part_success_result_load',
      params: {
        entry_point: 'inbox',
        number_of_success_accounts: '2|1',
        success_bank_name: 'A|C',
        product_code: 'P',
      },
    },
    { eventName: 'cvn_tessavo_part_success_result_back' },
  ])
  expect(page()).toMatchObject(landing)
})

// Days are divided by 30 and rounded down, so 45 days are one month. Text that doesn't fit the
// pattern, or no period, gives 0.
test.each([
  ['180D', 6],
  ['45D', 1],
  ['6M', 6],
  ['soon', 0],
  [null, 0],
])('a period of %s is %i months', async (reRequestAllowPeriod, months) => {
  const next = { reRequestAllowPeriod, nextAvailableDate: null, coinEarnedAmount: null }
  const { status } = await open([answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 600, ...next })])
  // Who waits sees how long they can pay, whatever the bank tells of a next request.
  expect([status.view.value, status.months.value]).toEqual(['waiting', months])
})
