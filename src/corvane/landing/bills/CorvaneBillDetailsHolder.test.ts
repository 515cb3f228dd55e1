import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { CorvaneBillDetailsHolder } from './CorvaneBillDetailsHolder'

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

const open = (getLoanBillData: Answers[string], fromLink = false) => {
  const host = testCorvane({ getLoanBillData })
  const done = vi.fn()
  const input = { prodPackageId: 'P', billNumber: 'B1', fromLink, done }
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
  ['offline', true],
  [{ code: 1999, head: 'SQL error' }, false],
] as const)('a bill that fails (%j) is told, and left', async (answer, fromLink) => {
  const { journey, page, done, press } = open([answer], fromLink)
  const { popup } = journey.overlay
  await expect.poll(() => popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  await press()
  await expect.poll(() => done.mock.calls.length + Number(page().name !== undefined)).toBe(1)
  expect(page()).toEqual(
    fromLink ? expect.objectContaining({ name: 'CorvaneLandingPage', prodPackageId: 'P' }) : {},
  )
})

test('a bill that can’t be had again after paying stays where it is', async () => {
  const { holder, journey, done, started } = open([{ data: { billDetail: {} } }, 'offline'])
  await started
  for (const page of journey.debts) await page.update()
  expect([holder.bill.value !== undefined, journey.overlay.popup.value]).toEqual([true, undefined])
  expect(done).not.toHaveBeenCalled()
})
