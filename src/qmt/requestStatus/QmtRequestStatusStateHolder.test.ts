import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { testQmt } from '../testQmt'
import { QmtRequestStatusStateHolder } from './QmtRequestStatusStateHolder'

const links = { callbackDeeplink: 'dizavavuzi://back', introductionDeeplink: 'dizavavuzi://again' }
const answer = (requestStatus: string, more = {}) => ({
  data: { requestStatus, refreshRateInSec: 10, refreshMaxLimit: 2, ...links, ...more },
})
const unproved = answer('REQUESTED_PRIVATE')
const paying = answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 600 })

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

async function open(results: NonNullable<Parameters<typeof testQmt>[0]>[string], more = {}) {
  const host = testQmt({ getTessavoRequestResult: results, ...more })
  const input = { requestId: 'R1', source: '', channelId: 'APP' }
  const status = new QmtRequestStatusStateHolder(host.journey, input)
  status.start()
  await vi.advanceTimersByTimeAsync(1)
  const popup = () => host.journey.overlay.popup.value
  const press = async () => {
    popup()?.answer('primary')
    await vi.advanceTimersByTimeAsync(1)
  }
  const opened = () => host.sent('openLink').map(({ url }) => url)
  return { ...host, status, popup, press, opened }
}

test('a customer who never proves who they are is asked for as often as the bank allows', async () => {
  const { status, documents, popup, press, opened } = await open([unproved])
  expect(status.covered.value).toBe(true)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(documents()).toHaveLength(3)
  expect(status.covered.value).toBe(false)
  expect(popup()?.title).toBe('กรุณาขอรายการเดินบัญชีอีกครั้ง')
  await press()
  expect(documents().at(-1)).toContain('requestNewTessavo')
  expect(opened()).toEqual([links.introductionDeeplink])
})

test('what the last question brings is shown, not the limit', async () => {
  const { status, popup } = await open([unproved, unproved, answer('STATEMENT_SUCCESS')])
  await vi.advanceTimersByTimeAsync(60_000)
  expect(status.view.value).toBe('delivered')
  expect(popup()).toBeUndefined()
})

test.each([
  ['IDP_AUTHEN_FAILED', 'กรุณาขอรายการเดินบัญชีอีกครั้ง', links.introductionDeeplink],
  ['SOMETHING_NEW', 'ไม่สามารถดำเนินการต่อได้', links.callbackDeeplink],
])('%s ends in words and a way on', async (requestStatus, title, link) => {
  const { status, popup, press, opened } = await open([answer(requestStatus)])
  expect(status.covered.value).toBe(false)
  expect(popup()?.title).toBe(title)
  await press()
  expect(opened()).toEqual([link])
})

test('a broken line is told, and the link of the last answer leads out', async () => {
  const { popup, press, opened } = await open([paying, 'offline'])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(popup()?.title).toBe('ไม่สามารถดำเนินการต่อได้')
  await press()
  expect(opened()).toEqual([links.callbackDeeplink])
})

test('the time left follows the clock on the wall, and its end asks the bank anew', async () => {
  const { status, documents } = await open([
    answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 90, refreshMaxLimit: 1 }),
    answer('IDP_AUTHEN_PASS', { requestExpiredInSec: 80, refreshMaxLimit: 1 }),
    answer('IDP_AUTHEN_PASS', { refreshMaxLimit: 1 }),
    answer('STATEMENT_SUCCESS'),
  ])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(status.remaining.value).toBe(80)
  vi.setSystemTime(Date.now() + 70_000)
  await vi.advanceTimersByTimeAsync(1000)
  expect(status.remaining.value).toBe(9)
  expect(documents()).toHaveLength(2)
  await vi.advanceTimersByTimeAsync(9000)
  expect(status.view.value).toBe('checking')
  expect(documents()).toHaveLength(3)
  await vi.advanceTimersByTimeAsync(10_000)
  expect(status.view.value).toBe('delivered')
})

test('while the customer is away nothing is asked; their return replaces what the page said', async () => {
  const { status, call, documents, popup } = await open([paying, 'offline', paying])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(popup()).toBeDefined()
  call('platform', 'lifecycle', { state: 'paused' })
  await vi.advanceTimersByTimeAsync(60_000)
  expect(documents()).toHaveLength(2)
  call('platform', 'lifecycle', { state: 'resumed' })
  await vi.advanceTimersByTimeAsync(1)
  expect(popup()).toBeUndefined()
  expect(status.view.value).toBe('waiting')
})

test('a page that is gone asks nothing more', async () => {
  const { status, documents } = await open([paying])
  status.end()
  await vi.advanceTimersByTimeAsync(700_000)
  expect(documents()).toHaveLength(1)
})

test('analytics hear which banks have delivered', async () => {
  const bank = (asAbbrevNameEn: string, numberOfAccount: number, status = 'SUCCESS') => ({
    asAbbrevNameEn,
    numberOfAccount,
    status,
  })
  const { sent } = await open([
    answer('STATEMENT_SUCCESS', {
      noOfRequestedAs: 3,
      noOfReceivedAs: 2,
      requestDetail: [bank('A', 2), bank('B', 0, 'FAILED'), bank('C', 4)],
    }),
  ])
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
