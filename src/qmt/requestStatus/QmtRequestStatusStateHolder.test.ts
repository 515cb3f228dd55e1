/*
 * Drives the status holder through scripted bank answers under fake timers and checks what the
 * customer sees, which links open and how often the bank is asked. `open` starts a holder on a
 * test host and hands back probes for popups, links and sent documents. The scripted results are
 * used up in order, one per question. Times in the tests follow from the ten-second refresh rate
 * in `answer`, so changing that rate shifts nearly every expectation here.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { PopupAnswer } from '../../ui/Overlay'
import { testQmt } from '../testQmt'
import { QmtRequestStatusStateHolder } from './QmtRequestStatusStateHolder'

const links = { callbackDeeplink: 'dizavavuzi://back', introductionDeeplink: 'dizavavuzi://again' }
/**
 * Builds one bank answer. `more` is spread last, so a test can override the limit or add fields
 * such as the time left.
 */
const answer = (requestStatus: string, more = {}) => ({
  data: { requestStatus, refreshRateInSec: 10, refreshMaxLimit: 2, ...links, ...more },
})
/**
 * The customer hasn't yet proved who they are.
 */
const unproved = answer('REQUESTED_PRIVATE')
/**
 * Identity is proved and 600 seconds remain to pay.
 */
const paying = answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 600 })

// Must run before a holder starts, or its timers would run on the real clock.
beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

/**
 * Starts the page and lets the first answer arrive. `results` scripts the answers to the status
 * query, while `more` scripts other operations on the host.
 */
async function open(results: NonNullable<Parameters<typeof testQmt>[0]>[string], more = {}) {
  const host = testQmt({ getTessavoRequestResult: results, ...more })
  const input = { requestId: 'R1', source: '', channelId: 'APP' }
  const status = new QmtRequestStatusStateHolder(host.journey, input)
  status.start()
  // One millisecond is enough to settle the first question but far too short for the next one at
  // ten seconds.
  await vi.advanceTimersByTimeAsync(1)
  const popup = () => host.journey.overlay.popup.value
  // Answers the popup that is open and lets what follows settle. With no popup open it does
  // nothing but advance the clock.
  const press = async (button: PopupAnswer = 'primary') => {
    popup()?.answer(button)
    await vi.advanceTimersByTimeAsync(1)
  }
  const opened = () => host.sent('openLink').map(({ url }) => url)
  return { ...host, status, popup, press, opened }
}

test('a customer who never proves who they are is asked for as often as the bank allows', async () => {
  const { status, documents, popup, press, opened } = await open([unproved])
  expect(status.covered.value).toBe(true)
  await vi.advanceTimersByTimeAsync(60_000)
  // The first question plus the two repeats that `refreshMaxLimit` allows, at 0, 10 and 20
  // seconds. The remaining 40 seconds bring no fourth.
  expect(documents()).toHaveLength(3)
  expect(status.covered.value).toBe(false)
  expect(popup()?.title).toBe('กรุณาขอรายการเดินบัญชีอีกครั้ง')
  await press()
  expect(documents().at(-1)).toContain('requestNewTessavo')
  expect(opened()).toEqual([links.introductionDeeplink])
})

test('what the last question brings is shown, not the limit', async () => {
  // The third answer arrives at 20 seconds, just as the limit is reached; its success must win
  // over the popup about the limit.
  const { status, popup } = await open([unproved, unproved, answer('STATEMENT_SUCCESS')])
  await vi.advanceTimersByTimeAsync(60_000)
  expect(status.view.value).toBe('delivered')
  expect(popup()).toBeUndefined()
})

// The failed proof leads to a new request through the introduction link. An unknown status leads
// out through the callback link and is reported with the name of the field.
test.each([
  ['IDP_AUTHEN_FAILED', 'กรุณาขอรายการเดินบัญชีอีกครั้ง', links.introductionDeeplink, []],
  [
    'SOMETHING_NEW',
    'ไม่สามารถดำเนินการต่อได้',
    links.callbackDeeplink,
    [{ crash_message: 'unknown value', crash_detail: 'requestStatus' }],
  ],
])('%s ends in words and a way on', async (requestStatus, title, link, reports) => {
  const { status, popup, press, opened, sent } = await open([answer(requestStatus)])
  expect(sent('reportException')).toEqual(reports)
  expect(status.covered.value).toBe(false)
  expect(popup()?.title).toBe(title)
  await press()
  expect(opened()).toEqual([link])
})

test('a refusal is told, and the link of the last answer leads out', async () => {
  // The refusal carries no links, so the way out has to come from the `paying` answer before it.
  const { popup, press, opened } = await open([paying, { code: 1001 }])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(popup()?.title).toBe('ไม่สามารถดำเนินการต่อได้')
  await press()
  expect(opened()).toEqual([links.callbackDeeplink])
})

// Each row gives the refresh limit and the answers that get lost after the first one. In the last
// row four are lost with a limit of 1, so lost answers must not end the wait even far beyond that
// limit.
test.each([
  ['a lost answer', 2, ['timeout']],
  ['the last one that the bank allows', 1, ['offline']],
  ['many', 1, ['offline', 'offline', 'timeout', 'offline']],
] as const)('%s doesn’t end the wait', async (_name, refreshMaxLimit, lost) => {
  const waiting = answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 600, refreshMaxLimit })
  const { status, popup } = await open([waiting, ...lost, answer('STATEMENT_SUCCESS')])
  // Advances until the last lost answer has come: 10 seconds for one, 40 for four. The success
  // follows 10 seconds later.
  await vi.advanceTimersByTimeAsync(lost.length * 10_000)
  expect([status.view.value, popup()]).toEqual(['waiting', undefined])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(status.view.value).toBe('delivered')
})

test('who comes back from paying to a broken line hears of their statements all the same', async () => {
  // With a limit of 1, the question at 10 seconds uses up the repeats. The return to the app asks
  // once more and meets the timeout, and the holder must still ask again 10 seconds later.
  const { status, call, popup } = await open([
    answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 600, refreshMaxLimit: 1 }),
    answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 590, refreshMaxLimit: 1 }),
    'timeout',
    answer('STATEMENT_SUCCESS'),
  ])
  await vi.advanceTimersByTimeAsync(10_000)
  call('platform', 'lifecycle', { state: 'paused' })
  call('platform', 'lifecycle', { state: 'resumed' })
  await vi.advanceTimersByTimeAsync(1)
  expect([status.view.value, popup()]).toEqual(['waiting', undefined])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(status.view.value).toBe('delivered')
})

// The time column is when the broken line is met: at once when nothing came before, or at 20
// seconds after two unproved answers.
test.each([
  ['before the first answer', [], 0],
  ['at the last question about an identity', [unproved, unproved], 20_000],
])('a line that breaks %s leaves the customer the choice', async (_name, before, time) => {
  const { status, popup, press, operations } = await open([...before, 'offline', paying])
  await vi.advanceTimersByTimeAsync(time)
  expect(popup()?.title).toBe('ยังไม่ทราบสถานะการขอรายการเดินบัญชี')
  await press()
  expect(status.view.value).toBe('waiting')
  // Asking again repeats the status question; it must not create a second request at the bank.
  expect(operations()).not.toContain('requestNewTessavo')
})

test('who doesn’t want to ask again gets out', async () => {
  // No answer has brought a callback link, so the customer leaves by another link than the one in
  // `links`.
  const { press, opened } = await open(['offline'])
  await press('secondary')
  expect(opened()).toEqual(['dizavavuzi://lifestylelanding'])
})

test('who has to log in anew doesn’t wait for ever', async () => {
  const { journey, popup } = await open([paying])
  // Replaces the call after the first answer, so the question at 10 seconds gets the 401. Unlike a
  // timeout or a lost connection, this has to end the wait with a popup.
  vi.spyOn(journey.api, 'call').mockResolvedValue({ ok: false, failed: 'http 401' })
  await vi.advanceTimersByTimeAsync(10_000)
  expect(popup()?.title).toBe('ไม่สามารถดำเนินการต่อได้')
})

test('the time left follows the clock on the wall, and its end asks the bank anew', async () => {
  // The limit of 1 is used up by the second answer, so the third question can come from nothing
  // but the end of the countdown.
  const { status, documents } = await open([
    answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 90, refreshMaxLimit: 1 }),
    answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 80, refreshMaxLimit: 1 }),
    answer('IDP_AUTHEN_PASS', { refreshMaxLimit: 1 }),
    answer('STATEMENT_SUCCESS'),
  ])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(status.remaining.value).toBe(80)
  // Moves the clock by 70 seconds without firing timers, as when a device sleeps. The next tick
  // must read the clock: 80 - 70 - 1 leaves 9, where counting ticks would give 79.
  vi.setSystemTime(Date.now() + 70_000)
  await vi.advanceTimersByTimeAsync(1000)
  expect(status.remaining.value).toBe(9)
  expect(documents()).toHaveLength(2)
  await vi.advanceTimersByTimeAsync(9000)
  // The third answer has no time left to pay, which turns waiting into checking.
  expect(status.view.value).toBe('checking')
  expect(documents()).toHaveLength(3)
  await vi.advanceTimersByTimeAsync(10_000)
  expect(status.view.value).toBe('delivered')
})

test('while the customer is away nothing is asked; their return replaces what the page said', async () => {
  // The refusal arrives at 10 seconds and opens the popup; the third answer is kept for the
  // return.
  const { status, call, documents, popup } = await open([paying, { code: 1001 }, paying])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(popup()).toBeDefined()
  call('platform', 'lifecycle', { state: 'paused' })
  await vi.advanceTimersByTimeAsync(60_000)
  // Still the two questions from before the pause, although a minute has passed.
  expect(documents()).toHaveLength(2)
  call('platform', 'lifecycle', { state: 'resumed' })
  await vi.advanceTimersByTimeAsync(1)
  expect(popup()).toBeUndefined()
  expect(status.view.value).toBe('waiting')
})

test('a page that is gone asks nothing more', async () => {
  const { status, documents } = await open([paying])
  status.end()
  // Runs past the 600 seconds of `paying`, so neither the polling nor the end of the countdown may
  // ask again.
  await vi.advanceTimersByTimeAsync(700_000)
  expect(documents()).toHaveLength(1)
})

test('analytics hear which banks have delivered', async () => {
  const bank = (asAbbrevNameEn: string, numberOfAccount: number, status = 'SUCCESS') => ({
    asAbbrevNameEn,
    numberOfAccount,
    status,
  })
  // Two of three banks have delivered, which makes the result partial. The failed bank B must be
  // missing from both joined lists, so that the counts 2 and 4 line up with A and C.
  const { sent } = await open([
    answer('STATEMENT_SUCCESS', {
      noOfRequestedAs: 3,
      noOfReceivedAs: 2,
      requestDetail: [bank('A', 2), bank('B', 0, 'FAILED'), bank('C', 4)],
    }),
  ])
  // Extra parameters are tolerated, but the array must hold exactly one event.
  expect(sent('firebaseEvent')).toMatchObject([
    {
      eventName: 'common_qmt_part_success_result_load',
      params: {
        entry_point: 'APP',
        number_of_success_accounts: '2|4',
        success_bank_name: 'A|C',
        screen_name: 'qmtcm_tessavo_request_status',
      },
    },
  ])
})
