/*
 * Drives the bill page's holder with scripted answers in place of the bank's. The first test
 * checks how the lines are grouped and what is asked for, the second how a failed first load ends,
 * the third that a failed reload changes nothing.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { CorvaneBillDetailsHolder } from './CorvaneBillDetailsHolder'

/**
 * One line of a bill, with what grouping and sorting look at as arguments; the amount also serves
 * to tell the lines apart in the results.
 */
const line = (
  mainInstallmentNo: string | undefined,
  loanCreationDate: string | undefined,
  oughtPeriodAmt: number,
  coinLoanIndicator = false,
) => ({
  mainInstallmentNo,
  loanCreationDate,
  oughtPeriodAmt,
  coinLoanIndicator,
  totPeriods: 12,
  outstandingPeriodAmt: 0,
  oughtTotal: 0,
  oughtInst: 0,
  numberOfInstallment: 1,
})

/**
 * Fills the navigator with empty screens up to the count asked for, since where the customer lands
 * on leaving depends on what lies behind. The holder is started but not awaited, as a failed start
 * waits for its popup to be pressed.
 */
const open = (getLoanBillData: Answers[string], pages = 2) => {
  const host = testCorvane({ getLoanBillData })
  while (host.journey.navigator.screens.value.length < pages) {
    void host.journey.navigator.push(() => null, {})
  }
  const done = vi.fn()
  const input = { prodPackageId: 'P', billNumber: 'B1', done }
  const holder = new CorvaneBillDetailsHolder(host.journey, input)
  return { ...host, holder, done, started: holder.start() }
}

test('what is due is told by draw-down, latest first, with all its lines', async () => {
  const { holder, started, documents } = open([
    {
      data: {
        billDetail: {
          llist01: [
            line(undefined, undefined, 1),
            line('A', '2026-03-01', 2),
            line('B', '2026-11-18', 3),
            line('B', '2026-11-18', 4, true),
            line('B', '2026-11-18', 5),
          ],
        },
      },
    },
  ])
  await started
  const amounts = holder.instalments.value.map((lines) => lines.map((one) => one.oughtPeriodAmt))
  expect(amounts).toEqual([[4, 3, 5], [2], [1]])
  expect(documents()[0]).toContain(
    'LoanBill: { billNo: "B1", prodPackageId: "P", billQueryMethod: null }',
  )
})

test.each([
  ['offline', 1],
  [{ code: 1999, head: 'SQL error' }, 2],
] as const)('a bill that fails (%j) is told, and left', async (answer, pages) => {
  const { journey, page, done, press } = open([answer], pages)
  const { popup } = journey.overlay
  await expect.poll(() => popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  await press()
  // The landing lies behind a link.
  if (pages > 1) await expect.poll(() => done.mock.calls).toHaveLength(1)
  else await expect.poll(page).toMatchObject({ name: 'CorvaneLandingPage', prodPackageId: 'P' })
})

test('a bill that can’t be had again after paying stays where it is', async () => {
  const { holder, journey, done, started } = open([{ data: { billDetail: {} } }, 'offline'])
  await started
  // The holder put itself among the debts when it was made, so this reaches it as a payment would.
  // The second answer is the failing one.
  for (const page of journey.debts) await page.update()
  expect([holder.bill.value !== undefined, journey.overlay.popup.value]).toEqual([true, undefined])
  expect(done).not.toHaveBeenCalled()
})
