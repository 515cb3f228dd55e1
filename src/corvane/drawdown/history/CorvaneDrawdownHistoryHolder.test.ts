/*
 * Checks how past draw-downs are grouped by month, how the choice of a month narrows them, and
 * where an entry leads. `open` sets up a fresh journey and holder for each test, with a fixed date
 * as today.
 */
import { signal } from '@preact/signals'
import { afterEach, expect, test, vi } from 'vitest'
import type { Drawdown } from '../../parts/drawdown'
import { testCorvane } from '../../testCorvane'
import { CorvaneDrawdownHistoryHolder } from './CorvaneDrawdownHistoryHolder'
import { CorvaneDrawdownHistoryPage } from './CorvaneDrawdownHistoryPage'

/**
 * Newest first, as the holder expects: two in one month, the same month in two different years,
 * and one without a date.
 */
const dates = [
  '2027-01-05 09:41:00',
  '2027-01-02 00:10:00',
  '2026-12-31 23:50:00',
  '2025-12-31 08:00:00',
  undefined,
]

function open() {
  // Only `Date` is faked, so promises and timers run as usual. With today in 2027, January needs
  // no year, while December 2026 becomes '69', from the Thai year 2569.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-01-06') })
  const host = testCorvane()
  const drawdowns = signal(dates.map((drawdownDateTime) => ({ drawdownDateTime }) as Drawdown))
  const input = { prodPackageId: 'P1', drawdowns, done: vi.fn() }
  void host.journey.navigator.push(CorvaneDrawdownHistoryPage, input)
  const holder = new CorvaneDrawdownHistoryHolder(host.journey, input)
  const shown = () => holder.groups.value.map(({ month, drawdowns }) => [month, drawdowns.length])
  return { ...host, holder, shown }
}

afterEach(() => vi.useRealTimers())

test('months are told apart by their year, and what has no date comes without one', () => {
  const { holder, shown } = open()
  expect(shown()).toEqual([
    ['ม.ค.', 2],
    ['ธ.ค. 69', 1],
    ['ธ.ค. 68', 1],
    ['', 1],
  ])
  expect(holder.months.value).toEqual(['ทุกเดือน', 'ม.ค.', 'ธ.ค. 69', 'ธ.ค. 68'])
})

test('a month is chosen with "Done" alone', async () => {
  const { holder, shown, page } = open()
  // `chooseMonth` has to run first, without waiting, so that the sheet is open when `done` is
  // called on it. No place stands for closing it without a choice.
  const choose = async (place?: number) => {
    const chosen = holder.chooseMonth()
    page().done(place)
    await chosen
  }
  // Place 2 in the list of months is 'ธ.ค. 69', and place 0 brings all of them back.
  await choose(2)
  expect(shown()).toEqual([['ธ.ค. 69', 1]])
  await choose()
  expect(shown()).toEqual([['ธ.ค. 69', 1]])
  await choose(0)
  expect(shown()).toHaveLength(4)
})

test('an entry leads to its details', () => {
  const { holder, page } = open()
  holder.open({ loanDrawdownNo: 'D1' } as Drawdown)
  expect(page()).toMatchObject({ drawdownId: 'D1', prodPackageId: 'P1' })
})
