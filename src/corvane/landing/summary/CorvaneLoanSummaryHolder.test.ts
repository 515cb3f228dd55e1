import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { CorvaneLoanSummaryHolder, type LoanSummaryInput } from './CorvaneLoanSummaryHolder'

const toggle = { enableRepayment: true }
const drawn = { limitAmt: 50_000, availableBalance: 12_500, isDisabledAccount: false }
const paid = { ...drawn, availableBalance: 50_000 }
const summary = (change = {}) => ({
  data: {
    imagePath: '',
    toggle,
    creditLine: drawn,
    drawdowns: [{ loanDrawdownNo: 'D' }],
    ...change,
  },
})
const bills = (change = {}) => ({ data: { imagePath: '', toggle, ...change } })

async function open(...getLoanSummaryData: Answers[string]) {
  return openWith({}, getLoanSummaryData)
}

async function openWith(input: Partial<LoanSummaryInput>, getLoanSummaryData: Answers[string]) {
  const host = testCorvane({ getLoanSummaryData })
  const done = vi.fn()
  const holder = new CorvaneLoanSummaryHolder(host.journey, { prodPackageId: 'P', ...input, done })
  await holder.start()
  return { ...host, holder, done }
}

test.each([
  ['something is drawn', {}, true],
  ['nothing is drawn', { creditLine: paid }, false],
  ['there are no draw-downs', { drawdowns: undefined }, false],
  ['payments are closed', { toggle: { enableRepayment: false } }, false],
])('when %s, the customer can pay: %s', async (_case, change, payable) => {
  const { holder } = await open(summary(change))
  expect(holder.payable.value).toBe(payable)
})

test('the loan that is shown is the one that is paid', async () => {
  const { holder, documents } = await open(summary())
  void holder.pay()
  expect(documents().at(-1)).toContain('getLoanRepaymentData (prodPackageId: "P"')
})

test('draw-downs are told latest first, and undated ones last', async () => {
  const dates = ['2026-01-02 10:00:00', undefined, '2026-03-01 09:00:00 120', '2026-03-01 09:00:01']
  const drawdowns = dates.map((drawdownDateTime) => ({ drawdownDateTime }))
  const { holder } = await open(summary({ drawdowns }))
  const [january, undated, march, later] = dates
  expect(holder.drawdowns.value.map(({ drawdownDateTime }) => drawdownDateTime)).toEqual([
    later,
    march,
    january,
    undated,
  ])
})

test.each([
  ['that came', bills({ bills: [{ billNo: 'B' }] }), 1],
  ['of a customer without any', bills(), 0],
  ['that came with a warning', { code: 1001, ...bills({ bills: [{ billNo: 'B' }] }) }, 1],
])('bills %s are asked for once, when their tab is opened', async (_case, answer, count) => {
  const { holder, operations } = await open(summary(), answer)
  expect(operations()).toHaveLength(1)
  void holder.select(1)
  void holder.select(0)
  await holder.select(1)
  await expect.poll(() => holder.bills.value).toHaveLength(count)
  expect(operations()).toHaveLength(2)
})

test.each([
  ['refused', { code: 1999 }],
  ['lost', 'timeout'],
] as const)('bills that are %s are no empty list', async (_case, answer) => {
  const { holder, journey, done, press } = await open(summary(), answer)
  void holder.select(1)
  await expect.poll(() => journey.overlay.popup.value).toBeDefined()
  expect(holder.bills.value).toBeUndefined()
  await press()
  await expect.poll(() => done.mock.calls).toHaveLength(1)
})

test('bills that fail while the customer reads something else are asked for again', async () => {
  const { holder, journey } = await open(summary(), 'timeout', bills({ bills: [{}] }))
  const failed = holder.select(1)
  void holder.select(0)
  await failed
  expect(journey.overlay.popup.value).toBeUndefined()
  await holder.select(1)
  expect(holder.bills.value).toHaveLength(1)
})

test.each([
  ['shows what is owed now', [summary({ creditLine: paid }), bills()], [50_000, 0]],
  ['stays as it was when that can’t be had', ['timeout', 'timeout'], [12_500, 1]],
] as const)('the page of who is back from paying %s', async (_case, later, shown) => {
  const { holder, journey, operations } = await open(summary(), bills({ bills: [{}] }), ...later)
  await holder.select(1)
  for (const page of journey.debts) await page.update()
  expect(operations()).toHaveLength(4)
  const { creditLine } = holder.summary.value ?? {}
  expect([creditLine?.availableBalance, holder.bills.value?.length]).toEqual(shown)
  expect(journey.overlay.popup.value).toBeUndefined()
})

test('who comes back from another app, and has ordered nothing, asks nothing', async () => {
  const { call, operations } = await open(summary())
  for (const state of ['paused', 'resumed']) call('platform', 'lifecycle', { state })
  expect(operations()).toHaveLength(1)
})

test('an order that the bank is still at work on is waited for', async () => {
  vi.useFakeTimers({ now: new Date('2026-12-30T09:41:20+07:00') })
  const drawdownOf = (drawdownDateTime: string, drawdownAmt = 5000) => ({
    drawdownDateTime,
    drawdownAmt,
  })
  const before = [drawdownOf('2026-12-30 08:00:00'), drawdownOf('2026-12-30 09:41:30 120', 700)]
  const after = [...before, drawdownOf('2026-12-30 09:41:00')]
  const { holder, operations, page } = await openWith(
    { awaited: { amount: 5000, time: Date.now() } },
    [before, before, after].map((drawdowns) => summary({ drawdowns })),
  )
  holder.openHistory()
  await vi.advanceTimersByTimeAsync(60_000)
  // Also in the whole history, which was opened before.
  expect(Object(page()).drawdowns.value).toHaveLength(3)
  expect(operations()).toHaveLength(3)
  vi.useRealTimers()
})
