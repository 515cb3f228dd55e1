import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { placeOrder } from '../order/placeOrder'
import { CorvaneReviewDrawdownHolder } from './CorvaneReviewDrawdownHolder'

vi.mock('../order/placeOrder', () => ({ placeOrder: vi.fn() }))

const review = {
  drawdownAmt: 5000,
  totalInterest: 284.15,
  integral: 1000,
  monthInstRate: 2.09,
  interestRate: 25,
  drawdownAmountWithCoin: 1000,
  drawdownAmountWithoutCoin: 4000,
  totalMonthlyInstallment: 1057.03,
  mainList: [
    { installment: 857.01, dueDate: '2027-06-05' },
    { installment: 857.03, dueDate: '2027-02-05' },
  ],
  listCoin: [
    { installment: 199, dueDate: '2027-03-05' },
    { installment: 200, dueDate: '2027-02-05' },
  ],
  baseRate: '7.125',
  spreadRate: '17.875',
  totalPeriods: 5,
  rpymDay: '5',
  content: [
    { sectionCode: 'LOAN_AMOUNT', labelCode: 'PRODUCT_NAME', label: 'QZ' },
    { sectionCode: 'INTEREST_REST', labelCode: 'MRR', label: 'Retail' },
  ],
}

async function open(answers: Answers, prodPackageId = '0014_QZ_DT_01') {
  const host = testCorvane(answers)
  const done = vi.fn()
  const holder = new CorvaneReviewDrawdownHolder(host.journey, {
    prodPackageId,
    loanAmtTotal: 5000,
    coinsValue: 1000,
    account: { accountNumber: '1234567890', accountName: 'My savings' },
    rateName: 'MRR',
    done,
  })
  const started = Promise.resolve(holder.start())
  await Promise.race([started, vi.waitUntil(() => host.journey.overlay.popup.value)])
  return { ...host, holder, done, shown: holder.review.value ?? expect.fail() }
}

test('the customer confirms what was shown', async () => {
  const { holder, shown, documents } = await open({ getDrawdownReview: [{ data: review }] })
  expect(documents()[0]).toContain(
    '{ coinsValue: 1000, loanAmtTotal: 5000, prodPackageId: "0014_QZ_DT_01", prodUsage: "B", totalPeriods: null, accountNo: "1234567890" }',
  )
  await holder.confirm(shown)
  expect(placeOrder).toHaveBeenCalledExactlyOnceWith(holder.journey, {
    prodPackageId: '0014_QZ_DT_01',
    loanAmtTotal: 5000,
    coinsValue: 1000,
    totalPeriods: undefined,
    drawdownAmt: 5000,
    payeeAcct: '1234567890',
    payeeAcctName: 'My savings',
  })
})
