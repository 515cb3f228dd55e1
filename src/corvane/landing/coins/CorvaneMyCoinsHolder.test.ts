/*
 * Drives the coins holder with scripted answers and a fake clock, as loading a history takes a
 * second at least. Each test opens the holder through one helper, which steps the clock past the
 * first load, and then looks at the signals, the requests, the tracked events and the page on top.
 * The cases cover a shown history, a customer without an account, failures of either request, and
 * the choice of another month.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { CorvaneMyCoinsHolder } from './CorvaneMyCoinsHolder'

// In Bangkok it's 2027 already.
beforeEach(() => void vi.useFakeTimers({ now: Date.parse('2027-01-01T00:30+07:00') }))
afterEach(() => void vi.useRealTimers())

const entry = (trxnDate: string, trxnCoins: number | string) => ({ trxnDate, trxnCoins })
/**
 * Two entries share a date without being neighbours, and one count comes as text, which is read as
 * the number 2.5.
 */
const entries = [entry('2027-01-05', 10), entry('2027-01-02', '2.5'), entry('2027-01-05', 3)]

async function open(answers: Answers) {
  const host = testCorvane({
    CoinsSummary: [{ data: { availableCoins: '12.5', openAcctDate: '2025-03-04' } }],
    ...answers,
  })
  const done = vi.fn()
  const holder = new CorvaneMyCoinsHolder(host.journey, { done })
  void holder.start()
  // One millisecond before the second is over nothing may show yet, not even the balance, which
  // waits for the history.
  await vi.advanceTimersByTimeAsync(999)
  expect(holder.summary.value).toBeUndefined()
  await vi.advanceTimersByTimeAsync(1)
  return {
    ...host,
    holder,
    done,
    // Each day becomes its date followed by its counts, such as 2027-01-05, 10, 3.
    shown: () =>
      holder.days.value?.map(([date, day]) => [date, ...day.map((one) => one.trxnCoins)]),
    events: () => host.sent('firebaseEvent'),
  }
}

test.each<[string, Answers, unknown]>([
  [
    'by date',
    { CoinsTransactions: [{ data: entries }] },
    [
      ['2027-01-05', 10, 3],
      ['2027-01-02', 2.5],
    ],
  ],
  [
    'even beside a refusal',
    { CoinsTransactions: [{ code: 7, data: [entry('a', 1)] }] },
    [['a', 1]],
  ],
  ['when it’s empty', { CoinsTransactions: [{ data: [] }] }, []],
])('the history of this month is shown %s', async (_name, answers, days) => {
  const { holder, shown, documents } = await open(answers)
  // By UTC the clock still stands at 17:30 on 31 December, so asking for January shows that the
  // month is taken from Bangkok's date.
  expect(documents().join()).toContain('(startDate: "20270101", endDate: "20270131")')
  expect(holder.summary.value?.availableCoins).toBe(12.5)
  expect(shown()).toEqual(days)
})

test('who has never collected coins is led to where they begin', async () => {
  const { holder, events, shown, page, journey, done } = await open({
    CoinsSummary: [{ code: 1899 }],
    CoinsTransactions: ['offline'],
  })
  expect(holder.collects.value).toBe(false)
  // The history failed as well, but without an account that doesn't matter: no error is tracked.
  expect(shown()).toBeUndefined()
  expect(events()).toMatchObject([
    { eventName: 'cvn_no_account_coin_summary_account', params: { customer_id: 'U1' } },
  ])
  // With no page behind it, leaving opens the landing; with one, as further down, it calls done
  // instead.
  holder.leave()
  expect(page().name).toBe('CorvaneLandingPage')
  // Who came from there finds it as it was.
  void journey.navigator.push(() => null, {})
  holder.leave()
  expect(done).toHaveBeenCalledTimes(1)
})

// A failure without a status from the bank is tracked with code 1, a refusal with its own code.
test.each<[string, Answers, object]>([
  ['no balance', { CoinsSummary: ['offline'] }, { customer_id: 'U1', error_code: '1' }],
  ['a balance that the bank leaves out', { CoinsSummary: [{ data: {} }] }, { error_code: '1' }],
  [
    'a refused balance',
    { CoinsSummary: [{ code: 7, desc: 'No ledger' }] },
    { customer_id: 'U1', error_code: '7', error_message: 'No ledger' },
  ],
  ['no history', { CoinsTransactions: ['timeout'] }, { error_code: '1' }],
  ['a refused history', { CoinsTransactions: [{ code: 7 }] }, { error_code: '7' }],
])('%s is told, and leads to the landing', async (_name, answers, params) => {
  const { events, shown, page, press } = await open(answers)
  expect(events()).toMatchObject([
    { eventName: 'cvn_coin_summary_api_error', params: { month_name: 'ม.ค.', ...params } },
  ])
  expect(shown()).toBeUndefined()
  // The customer stays until they have pressed the popup away.
  expect(page().name).toBeUndefined()
  await press()
  await vi.advanceTimersByTimeAsync(1)
  expect(page().name).toBe('CorvaneLandingPage')
})

test('in January the wheel leads to the months of last year', async () => {
  const { holder, page, documents, events, shown } = await open({
    CoinsTransactions: [{ data: entries }, { data: [] }],
  })
  const choose = async (name?: string) => {
    void holder.chooseMonth()
    // The sheet's input is read from the page on top, so the test can act as the wheel: it answers
    // with a place, or with nothing as when the sheet is closed.
    const { options, chosen, done } = page() as unknown as {
      options: string[]
      chosen: number
      done(place?: number): void
    }
    const before = options[chosen]
    done(name === undefined ? undefined : options.indexOf(name))
    // Lets the second pass that a new month's history takes.
    await vi.advanceTimersByTimeAsync(1000)
    return before
  }
  expect(await choose()).toBe('ม.ค.')
  // Closing the wheel without a choice asks for nothing more: there are still just the requests
  // for the balance and the first history.
  expect(documents()).toHaveLength(2)
  await choose('ธ.ค. 69')
  expect(documents()[2]).toContain('(startDate: "20261201", endDate: "20261231")')
  expect(holder.monthName.value).toBe('ธ.ค. 69')
  // An empty list, not undefined: the month is known to have no entries.
  expect(shown()).toEqual([])
  // The list has exactly one event, so the closed wheel tracked nothing. The year is the Buddhist
  // one, 2026 + 543 = 2569.
  expect(events()).toMatchObject([
    {
      eventName: 'cvn_coin_summary_month',
      params: { month_name: 'ธ.ค.,2569', customer_id: 'U1' },
    },
  ])
  expect(await choose()).toBe('ธ.ค. 69')
})
