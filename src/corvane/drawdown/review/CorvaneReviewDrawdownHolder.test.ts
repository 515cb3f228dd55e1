/*
 * Runs the holder of the review page against a host with prepared answers, from the bank's reply
 * to the order that follows. `open` starts a holder for each case, and the tests then look at the
 * review it kept, the documents it sent and the popup it raised. Several go on through
 * `readFigures` and `readTerms`, since the customer sees the figures only after those have read
 * the review. The cases vary one common answer, `review`, by spreading changes over it.
 */
import { expect, test, vi } from 'vitest'
import { type Answers, doneOrAsked } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { readFigures, readTerms } from '../details/readDrawdown'
import { views } from '../parts/views'
import { CorvaneReviewDrawdownHolder } from './CorvaneReviewDrawdownHolder'

/**
 * The sums fit together: 1000 with coins and 4000 without make 5000, and the February instalments
 * of 857.03 and 200 make 1057.03. Both lists are out of order on purpose, and each instalment
 * differs by its amount, so a test can tell which one was picked.
 */
const review = {
  drawdownAmt: 5000,
  totalInterest: 285.11,
  monthInstRate: 2.09,
  interestRate: 25,
  integral: 1000,
  drawdownAmountWithCoin: 1000,
  drawdownAmountWithoutCoin: 4000,
  totalPeriods: 5,
  totalMonthlyInstallment: 1057.03,
  mainList: [
    { installment: 857.01, dueDate: '2027-06-05' },
    { installment: 857.03, dueDate: '2027-02-05' },
    { installment: 857.02, dueDate: '2027-03-05' },
  ],
  listCoin: [
    { installment: 199, dueDate: '2027-03-05' },
    { installment: 200, dueDate: '2027-02-05' },
  ],
}

/**
 * Waits until the start is over or a popup asks something, because a failed start stays pending
 * until the customer presses. `done` comes after `input`, so a case can't replace the mock that
 * it's checked by.
 */
async function open(answers: Answers, input = {}) {
  const host = testCorvane(answers)
  const done = vi.fn()
  const holder = new CorvaneReviewDrawdownHolder(host.journey, {
    prodPackageId: '0014_QZ_DT_01',
    loanAmtTotal: 5000,
    coinsValue: 1000,
    account: { accountNumber: '1234567890', accountName: 'Savings' },
    rateName: 'MRR',
    ...input,
    done,
  })
  await doneOrAsked(holder.start(), host.journey)
  return { ...host, holder, done }
}

test.each([
  ['Malee', 'Malee'],
  [undefined, 'Savings'],
])(
  'who confirms orders what was shown, for the payee that the bank calls %s',
  async (accountName, payee) => {
    const { holder, documents } = await open({
      getDrawdownReview: [{ data: { ...review, accountName } }],
    })
    expect(holder.payee.value.accountName).toBe(payee)
    // Only the review has been asked for so far; the order must not leave before the customer
    // confirms.
    expect(documents()).toHaveLength(1)
    await holder.confirm()
    // The case gives no `totalPeriods`, which still goes out, as null.
    expect(documents()[0]).toContain(
      'coinsValue: 1000, loanAmtTotal: 5000, prodPackageId: "0014_QZ_DT_01", prodUsage: "B", totalPeriods: null, accountNo: "1234567890"',
    )
    // The order carries the name from `payee`, the one on the page, and not simply the name the
    // page was opened with.
    expect(documents()[1]).toContain(
      `coinsValue: 1000, loanAmtTotal: 5000, payeeAcctInd: "E", payeeAcct: "1234567890", payeeAcctName: "${payee}"`,
    )
  },
)

test('instalments are told from the first to the last, in whatever order they come', async () => {
  const { holder } = await open({ getDrawdownReview: [{ data: review }] })
  const shown = holder.review.value ?? expect.fail()
  const reading = { prodPackageId: '0014_QZ_DT_01', name: '', free: true, label: 'last' } as const
  // Both monthly amounts are those of 2027-02-05, the earliest date, though it stands second in
  // each list.
  expect(readFigures(shown, reading)).toMatchObject({
    free: { amount: 1000, coins: 1000, monthly: 200 },
    charged: { amount: 4000, monthly: 857.03 },
  })
  expect(readTerms(shown)).toMatchObject({ from: '2027-02-05', to: '2027-06-05', monthly: 1057.03 })
})

test('what the bank leaves out reads as it was asked for, and its rates as on the page before', async () => {
  // `undivided` takes the coin instalments away too, so they're put back: with 1000 coins asked
  // for, `isWhole` refuses a review without them.
  const data = { ...review, ...undivided, drawdownAmt: null, listCoin: review.listCoin }
  const rates = { baseRate: '7.125', spreadRate: '17.875' }
  const { holder } = await open({ getDrawdownReview: [{ data }] }, rates)
  const shown = holder.review.value ?? expect.fail()
  const reading = { name: '', free: true, label: 'last' } as const
  // The amounts come from the input: 5000 was asked for, 1000 of it with coins, which leaves 5000
  // - 1000 = 4000.
  expect(readFigures(shown, { ...reading, prodPackageId: coins })).toMatchObject({
    amount: 5000,
    free: { amount: 1000, coins: 1000, monthly: 200 },
    charged: { amount: 4000, monthly: 857.03 },
  })
  expect(readFigures(shown, { ...reading, prodPackageId: variable })).toMatchObject({
    reference: { name: 'MRR', rate: '7.125', spread: '17.875' },
  })
})

test.each([
  [
    '0014_TJ_RV_01',
    7.125,
    'เทียบเท่าร้อยละ 7.125 ต่อปี (MRR + ร้อยละ 3 ต่อปี)\nMRR ขณะนี้เท่ากับร้อยละ 4.125 ต่อปี\nRetail',
  ],
  [
    '0014_TJ_RV_01',
    7,
    'เทียบเท่าร้อยละ 7.00 ต่อปี (MRR + ร้อยละ 3 ต่อปี)\nMRR ขณะนี้เท่ากับร้อยละ 4.125 ต่อปี\nRetail',
  ],
  ['0014_NN_NN_01', 7, 'เทียบเท่าร้อยละ 7 ต่อปี'],
])('the rate of %s reads for a year of %d %%', async (prodPackageId, interestRate, words) => {
  // The fixed product gets the same reference rates and label as the variable one, to show that
  // its text ignores them.
  const content = [{ sectionCode: 'INTEREST_REST', labelCode: 'MRR', label: 'Retail' }]
  const rates = { interestRate, baseRate: '4.125', spreadRate: '3', content }
  const { holder } = await open({ getDrawdownReview: [{ data: { ...review, ...rates } }] })
  const shown = holder.review.value ?? expect.fail()
  const figures = readFigures(shown, { prodPackageId, name: '', free: false, label: 'last' })
  expect(views.review.rates(figures)).toMatchObject([{ text: `*${words}` }])
})

/**
 * The test above reads these names only when it runs, after the whole module has loaded. The
 * tables below read them at once, so the declarations must stay above those tables.
 */
const [coins, variable, fixed] = ['0014_QZ_DT_01', '0014_TJ_RV_01', '0014_NN_NN_01']
const undivided = {
  integral: null,
  drawdownAmountWithCoin: null,
  drawdownAmountWithoutCoin: null,
  listCoin: null,
}

// What is needed depends on the case. With everything paid by coins the other part is 0, so an
// empty `mainList` will do; with no coins, `listCoin` may be missing. An interest of 0 is a figure
// like others, since only undefined counts as missing.
test.each([
  [
    'all paid by coins',
    coins,
    5000,
    { totalInterest: 0, drawdownAmountWithoutCoin: 0, mainList: [] },
  ],
  ['without interest', coins, 1000, { totalInterest: 0, monthInstRate: 0, interestRate: 0 }],
  ['without coins', coins, 0, undivided],
  ['of a fixed rate', fixed, 0, undivided],
  ['of a variable rate', variable, 0, { ...undivided, baseRate: '7.125', spreadRate: '17.875' }],
])('a draw-down %s can be confirmed', async (_name, prodPackageId, coinsValue, told) => {
  const answers = { getDrawdownReview: [{ data: { ...review, ...told } }] }
  const { holder } = await open(answers, { prodPackageId, coinsValue })
  expect(holder.review.value).toBeDefined()
})

// The first five fields are required in the answer itself. The last three are optional there, and
// `isWhole` finds them missing for the product or the coins at hand.
test.each([
  [fixed, 'totalInterest'],
  [fixed, 'monthInstRate'],
  [fixed, 'interestRate'],
  [fixed, 'totalMonthlyInstallment'],
  [fixed, 'totalPeriods'],
  [variable, 'spreadRate'],
  [coins, 'listCoin'],
  [coins, 'mainList'],
])('nobody confirms a draw-down of %s without %s', async (prodPackageId, name) => {
  // The name comes last, so its null wins over the rates set just before, and exactly one field is
  // missing.
  const data = { ...review, baseRate: '7.125', spreadRate: '17.875', [name]: null }
  const { holder, journey } = await open({ getDrawdownReview: [{ data }] }, { prodPackageId })
  expect(holder.review.value).toBeUndefined()
  expect(journey.overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
})

// The refused answer carries a complete review, to show that its data doesn't count.
test.each<[string, Answers[string]]>([
  ['refused', [{ code: 2000, head: 'No', desc: 'Sorry', data: review }]],
  ['without data', [{}]],
  ['that never comes', ['timeout']],
])('a review %s leads back, and nothing can be confirmed', async (_what, answer) => {
  const { holder, done, documents, press } = await open({ getDrawdownReview: answer })
  // Without a review `confirm` returns at once, so the request for the review stays the only
  // document.
  await holder.confirm()
  expect(documents()).toHaveLength(1)
  expect(done).not.toHaveBeenCalled()
  await press()
  // The start goes on only after the press, so `done` may be called a little later.
  await vi.waitUntil(() => done.mock.calls.length)
})
