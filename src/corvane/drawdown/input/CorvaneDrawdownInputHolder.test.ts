import { expect, test, vi } from 'vitest'
import { type Answers, doneOrAsked } from '../../../journey/testJourney'
import { RemoteFiles } from '../../../platform/RemoteFiles'
import { CorvaneJourney } from '../../CorvaneJourney'
import { testCorvane } from '../../testCorvane'
import { CorvaneDrawdownInputHolder } from './CorvaneDrawdownInputHolder'
import { changeDueDate } from './operations'

const qz = '0014_QZ_DT_01'
const tj = '0014_TJ_RV_01'
const nn = '0014_NN_NN_01'

const info = {
  creditLine: {
    availableBalance: '37,499.25',
    monthlyInterestRateWithoutCoin: 2.09,
    yearlyInterestRateWithoutCoin: 25,
    baseRate: '7.125',
    spreadRate: '17.875',
  },
  proConf: { dueDates: ['1', '5', '15'], minCreditLimit: '200' },
  drawdown: { remainingDrawdownAmtPerDay: '20,000', displayAvailableBalance: '20,000' },
  tenorList: '3,6',
}
const accounts = ['1', '2', '3', '4', '5'].map((accountNumber) => ({
  accountNumber,
  accountName: `A${accountNumber}`,
}))
const paidOn = (day: number) => ({
  data: {
    currentMonthlyDueDate: { label: `ทุกวันที่ ${day} ของเดือน` },
    allowMonthlyDueDateChange: true,
  },
})
const usual = (): Answers => ({
  getDrawdownInfo: [{ data: info }],
  getDueDateDetail: [paidOn(5)],
  CoinsSummary: [{ data: { availableCoins: 1234.5, minimumCoins: 100 } }],
  getDrawdownReview: [{ data: { totalPeriods: 5, totalMonthlyInstallment: 857.03 } }],
  getDrawdownAccount: [{ data: { accounts } }],
})

const Landing = () => null

async function open(prodPackageId: string, answers: Answers = {}, seen = 'true') {
  const host = testCorvane({ ...usual(), ...answers })
  const { navigator, preferences } = host.journey
  void navigator.push(Landing, {})
  preferences.write(`drawDownCoachMarkDisplayed${prodPackageId}`, seen)
  const done = vi.fn()
  const holder = new CorvaneDrawdownInputHolder(host.journey, { prodPackageId, done })
  await doneOrAsked(holder.start(), host.journey)
  const type = (digits: string) => {
    holder.amount.typing.value = true
    holder.amount.type(digits)
  }
  const draw = (digits: string) => {
    type(digits)
    holder.amount.leave()
  }
  /** Closes the sheet or page on top with a result. */
  const finish = (result?: unknown) => {
    const [top] = navigator.screens.value.slice(-1)
    Object(top?.view.props).done(result)
  }
  return { ...host, holder, done, type, draw, finish }
}

test('coins: the customer goes on with what they see', async () => {
  const { holder, type, draw, operations, page } = await open(qz)
  expect(operations()).toEqual([
    'CoinsSummary',
    'getDrawdownReview',
    'getDrawdownInfo',
    'getDueDateDetail',
    'getDrawdownAccount',
  ])
  expect(holder.mayGoOn.value).toBe(false)
  type('60000')
  expect(holder.mayGoOn.value).toBe(false)
  holder.amount.leave()
  expect(holder.amount.digits.value).toBe('37499')
  // They read what they get before they can go on.
  expect(holder.mayGoOn.value).toBe(false)
  await vi.waitUntil(() => holder.mayGoOn.value)

  expect(holder.coins.used.value).toBeUndefined()
  holder.useCoins(true)
  expect(holder.coins.used.value).toBe(1234)
  holder.coins.choose(300)
  expect(holder.figures.value).toMatchObject({
    amount: 37_499,
    free: { coins: 300 },
    charged: { amount: 37_199 },
  })
  // Another amount asks anew, and half of it may be too little for coins.
  draw('1001')
  expect(holder.coins.used.value).toBe(500)
  draw('200')
  expect(holder.coins.used.value).toBe(100)
  draw('5000')
  holder.coins.choose(7)
  expect(holder.coins.used.value).toBe(100)
  holder.coins.leave()
  holder.next()
  expect(page().name).not.toBe('CorvaneReviewDrawdownPage')
  await vi.waitUntil(() => holder.mayGoOn.value)
  // The tap that ends the typing may also be one on the switch.
  holder.coins.choose(7)
  holder.coins.leave()
  holder.useCoins(false)
  await new Promise((rest) => setTimeout(rest))
  holder.useCoins(true)
  holder.next()
  expect(page()).toMatchObject({
    name: 'CorvaneReviewDrawdownPage',
    loanAmtTotal: 5000,
    coinsValue: 100,
    totalPeriods: undefined,
    account: { accountNumber: '1' },
  })
})

test.each([
  ['explains the page', '', 'CoachMarks'],
  ['disturbs nobody who has begun to type', '5', 'Landing'],
])('a picture that comes late %s', async (_what, typed, top) => {
  let deliver = (_picture: string) => {}
  const late = new Promise<string>((resolve) => {
    deliver = resolve
  })
  vi.spyOn(RemoteFiles.prototype, 'picture').mockReturnValueOnce(late)
  const proConf = { ...info.proConf, coachMark: 'mark.svg' }
  const answers = { getDrawdownInfo: [{ data: { ...info, proConf } }] }
  const { holder, page } = await open(nn, answers, '')
  holder.amount.type(typed)
  deliver('blob:mark')
  await new Promise(setImmediate)
  expect(page().name).toBe(top)
})

test('no coins are used where they can’t be', async () => {
  const { holder, draw } = await open(qz, {
    getDrawdownInfo: [{ data: { ...info, proConf: { ...info.proConf, minCreditLimit: '150' } } }],
  })
  holder.useCoins(true)
  draw('199')
  expect(holder.coins.used.value).toBeUndefined()
  expect(holder.figures.value).toMatchObject({ free: undefined, charged: { amount: 199 } })
})

test.each([tj, nn])('%s: a tenor has its price, for this amount only', async (product) => {
  const { holder, draw, type, documents, page } = await open(product)
  draw('15000')
  expect(holder.mayGoOn.value).toBe(false)
  await holder.chooseTenor('6')
  expect(documents().at(-1)).toContain('loanAmtTotal: 15000, totalPeriods: "6"')
  expect(holder.instalment.value).toEqual({ tenor: '6', monthly: 857.03 })
  // Who only looks at the amount keeps it.
  draw('15000')
  expect(holder.mayGoOn.value).toBe(true)
  draw('15001')
  expect(holder.mayGoOn.value).toBe(false)
  // An answer for an older amount is dropped.
  const late = holder.chooseTenor('3')
  type('9000')
  await late
  expect(holder.instalment.value).toBeUndefined()
  holder.amount.leave()
  await holder.chooseTenor('3')
  holder.next()
  expect(page()).toMatchObject({
    loanAmtTotal: 9000,
    coinsValue: 0,
    totalPeriods: '3',
    baseRate: '7.125',
    spreadRate: '17.875',
  })
})

test('a tenor whose answer is lost can be chosen again', async () => {
  const { holder, draw, done, press } = await open(nn, {
    getDrawdownReview: ['timeout', { data: { totalMonthlyInstallment: 857.03 } }],
  })
  draw('15000')
  const lost = holder.chooseTenor('3')
  await press()
  await lost
  await holder.chooseTenor('3')
  expect(done).not.toHaveBeenCalled()
  expect(holder.mayGoOn.value).toBe(true)
})

const refused = { code: 2000, head: 'No', desc: 'Sorry' }
test.each<[string, string, Answers]>([
  ['the limits', nn, { getDrawdownInfo: [{ ...refused, data: info }] }],
  ['the due day', tj, { getDueDateDetail: [{ code: 2000 }] }],
  ['the accounts', nn, { getDrawdownAccount: ['timeout'] }],
  ['the coins', qz, { CoinsSummary: [{ code: 2000 }] }],
  ['the months', qz, { getDrawdownReview: [{ code: 2000 }] }],
])('without %s the customer reads why, and goes back', async (_what, product, answers) => {
  const { holder, done, press } = await open(product, answers)
  expect(holder.info.value).toBeUndefined()
  expect(done).not.toHaveBeenCalled()
  await press()
  await vi.waitUntil(() => done.mock.calls.length)
})

test('who has never collected coins draws without them', async () => {
  const { holder, draw } = await open(qz, { CoinsSummary: [{ code: 1899 }] })
  draw('5000')
  expect(holder.coins.owned.value?.availableCoins).toBeUndefined()
  expect(holder.mayGoOn.value).toBe(true)
})

test.each([
  ['nobody to pay', nn, { getDrawdownAccount: [{ data: { accounts: [] } }] }],
  ['an account without a number', nn, { getDrawdownAccount: [{ data: { accounts: [{}] } }] }],
  ['a product that nobody knows', 'X', {}],
])('%s: nothing can be drawn', async (_why, product, answers) => {
  const { holder, draw, page } = await open(product, answers)
  draw('5000')
  await holder.chooseTenor('3')
  holder.next()
  expect(page().name).toBe('Landing')
})

test('a due day that was changed is shown, also when the months can’t be told', async () => {
  const { holder, journey, finish, documents } = await open(qz, {
    getDrawdownReview: [{ data: { totalPeriods: 5 } }, 'offline'],
  })
  const before = holder.dueDay.value
  const requests = documents().length
  // Who leaves the choice, or chooses the same, changes nothing.
  for (const result of [undefined, '5']) {
    const unchanged = holder.changeDueDay()
    finish(result)
    await unchanged
  }
  expect(documents()).toHaveLength(requests)
  expect(holder.dueDay.value).toBe(before)

  const changed = holder.changeDueDay()
  finish('15')
  await changed
  expect(documents()[requests]).toContain(`repaymentDay: "15", prodPackageId: "${qz}"`)
  expect(holder.dueDay.value).toBe('ทุกวันที่ 15 ของเดือน')
  expect(holder.months.value).toBe(5)
  expect(journey.overlay.popup.value).toBeUndefined()
})

test('a refused change leaves the due day as it was', async () => {
  const { holder, journey, finish } = await open(qz, { changeDueDate: [{ code: 2000 }] })
  const before = holder.dueDay.value
  void holder.changeDueDay()
  finish('15')
  await vi.waitUntil(() => journey.overlay.popup.value)
  expect(holder.dueDay.value).toBe(before)
})

test.each<[string, Answers[string], { day: number; told: boolean; left: number }]>([
  ['was made', [paidOn(15)], { day: 15, told: false, left: 0 }],
  ['was not made', [paidOn(5)], { day: 5, told: true, left: 0 }],
  // A page that can't say on which day the money is paid back is left.
  ['nobody knows of', ['timeout'], { day: 5, told: true, left: 1 }],
])('a change of the due day without an answer, which %s', async (_what, later, outcome) => {
  const { holder, journey, finish, press, done } = await open(qz, {
    changeDueDate: ['timeout'],
    getDueDateDetail: [paidOn(5), ...later],
  })
  const changed = holder.changeDueDay()
  finish('15')
  if (outcome.told) await press()
  await changed
  expect(holder.dueDay.value).toBe(`ทุกวันที่ ${outcome.day} ของเดือน`)
  expect(journey.overlay.popup.value).toBeUndefined()
  expect(done).toHaveBeenCalledTimes(outcome.left)
})

test('a due day isn’t told as changed while the bank takes another one from before a hand-over', async () => {
  const { holder, journey, finish, done, press } = await open(qz)
  const before = new CorvaneJourney(journey, journey.settings)
  void holder.changeDueDay()
  void before.sender.send(changeDueDate, { dueDate: { repaymentDay: '20', prodPackageId: qz } })
  finish('15')
  await press()
  await vi.waitUntil(() => done.mock.calls.length)
  expect(holder.dueDay.value).toBe('ทุกวันที่ 5 ของเดือน')
})

test('an account without a number isn’t offered', async () => {
  const { holder } = await open(qz, {
    getDrawdownAccount: [{ data: { accounts: [{}, { accountName: 'A' }, ...accounts] } }],
  })
  expect(holder.accounts.value).toEqual(accounts)
})

test('an account from the list comes first, and gets the money', async () => {
  const { holder, finish } = await open(qz)
  holder.chooseAccount(holder.accounts.value[1] ?? expect.fail())
  expect(holder.account.value?.accountNumber).toBe('2')
  const chosen = holder.chooseOtherAccount()
  finish({ accountNumber: '5', accountName: 'A5' })
  await chosen
  expect(holder.account.value?.accountNumber).toBe('5')
  expect(holder.accounts.value.map(({ accountNumber }) => accountNumber).join('')).toBe('51234')
})
