import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { loan } from '../../testLoan'
import { CorvaneRepaymentDetailHolder } from './CorvaneRepaymentDetailHolder'

const detail = {
  totalAccounts: 6,
  productType: 'QZ',
  availableRepaymentDates: [5, 15],
  availableRepaymentMethod: ['CASH', 'DIRECT_DEBIT'],
  mobileNumber: '0812345678',
  creditLimitAccountNumber: '1102003004',
  accounts: [
    { accountNumber: '6', accountTypeDesc: 'Savings' },
    { accountNumber: '5', accountTypeCode: 'B' },
    { accountNumber: '4', accountTypeCode: 'A', nickname: '' },
    { accountNumber: '3', accountTypeCode: 'A' },
    { accountNumber: '2', nickname: 'b' },
    { accountNumber: '123456789012', accountTypeDesc: 'Online', nickname: 'a' },
    { nickname: 'Nothing to debit' },
  ],
}

async function open(change: object = {}, input: object = {}, answers: Answers = {}) {
  const host = testCorvane({
    getRepaymentDetail: [{ data: { ...detail, ...change } }],
    getMobileNumberList: [{ data: { isMatchedCvnSingleMobile: true, mobileNumberList: [] } }],
    ...answers,
  })
  const { navigator, overlay } = host.journey
  void navigator.push(() => null, {})
  const holder = new CorvaneRepaymentDetailHolder(host.journey, {
    prodPackageId: 'P',
    done: vi.fn(),
    ...input,
  })
  void holder.start()
  await expect.poll(() => overlay.covers && !overlay.popup.value).toBe(false)
  return {
    ...host,
    holder,
    overlay,
    /** The page on top is done. */
    finish: async (result?: unknown) => {
      await expect.poll(() => navigator.screens.value.length).toBe(2)
      host.page().done(result)
      await expect.poll(() => overlay.covers).toBe(false)
    },
  }
}

const numbers = (accounts: { accountNumber: string }[]) =>
  accounts.map(({ accountNumber }) => accountNumber)

test('accounts stand in their order, and one from the list is what is shown and debited', async () => {
  const { holder, finish, sent } = await open()
  expect(numbers(holder.accounts.value)).toEqual(['123456789012', '2', '3', '4', '5', '6'])
  expect(holder.choice.value).toMatchObject({
    repaymentMethod: 'CASH',
    repaymentAccount: undefined,
  })
  holder.method.value = 'DIRECT_DEBIT'
  expect(holder.choice.value).toMatchObject({
    repaymentMethod: 'DIRECT_DEBIT',
    repaymentAccount: '123456789012',
  })

  for (const [place, order] of [
    [5, ['6', '123456789012', '2', '3', '4', '5']],
    [2, ['6', '123456789012', '2', '3', '4', '5']],
  ] as const) {
    const chosen = holder.accounts.value[place]
    void holder.chooseOtherAccount()
    await finish(chosen)
    expect(numbers(holder.accounts.value)).toEqual(order)
    expect(holder.account.value).toBe(chosen)
    expect(holder.choice.value?.repaymentAccount).toBe(chosen?.accountNumber)
  }
  // Whoever leaves the list without a choice has none.
  void holder.chooseOtherAccount()
  await finish()
  expect(holder.choice.value).toBeUndefined()

  void holder.chooseOtherAccount()
  await finish(holder.accounts.value[1])
  expect(sent('firebaseEvent').at(-1)).toMatchObject({
    params: { account_type: 'Online', account_no: 'xxxxxxxx9012' },
  })
})

test.each([
  ['no accounts', { availableRepaymentMethod: ['DIRECT_DEBIT'], accounts: undefined }, undefined],
  ['cash without accounts', { accounts: [] }, { repaymentMethod: 'CASH', repaymentDate: 5 }],
  ['no methods', { availableRepaymentMethod: [] }, { repaymentMethod: 'CASH' }],
  [
    'a new method before another',
    { availableRepaymentMethod: ['CARD', 'DIRECT_DEBIT'] },
    { repaymentMethod: 'DIRECT_DEBIT' },
  ],
  ['a new method', { availableRepaymentMethod: ['CARD'] }, { repaymentMethod: 'CASH' }],
  ['no days', { availableRepaymentDates: [] }, { repaymentDate: 1 }],
])('%s', async (_case, change, choice) => {
  const { holder } = await open(change)
  if (choice) expect(holder.choice.value).toMatchObject(choice)
  else expect(holder.choice.value).toBeUndefined()
})

test('who opens an account for the loan comes back to it, and to their choices, also on a bad line', async () => {
  const none = { ...detail, accounts: [], availableRepaymentMethod: ['DIRECT_DEBIT'] }
  const { holder, journey, sent, press } = await open(
    {},
    {},
    {
      getRepaymentDetail: [
        { data: none },
        'offline',
        { data: { ...none, accounts: detail.accounts } },
      ],
    },
  )
  holder.day.value = 15
  const { state } = journey.platform
  vi.useFakeTimers({ toFake: ['performance'] })
  for (const visit of [1, 2]) {
    const back = holder.openAccount()
    await expect.poll(() => sent('openLink')).toHaveLength(visit)
    expect(holder.choice.value).toBeUndefined()
    state.value = 'paused'
    vi.advanceTimersByTime(60_000)
    state.value = 'resumed'
    if (visit === 1) await press()
    await back
  }
  await expect
    .poll(() => holder.choice.value)
    .toMatchObject({ repaymentDate: 15, repaymentAccount: '123456789012' })
  vi.useRealTimers()
})

test('without days of the bank, the first and the last of the month are offered', async () => {
  vi.useFakeTimers({ now: new Date('2028-02-10T12:00:00'), toFake: ['Date'] })
  const { holder } = await open({ availableRepaymentDates: [] })
  expect(holder.days.value).toEqual([1, 29])
  vi.useRealTimers()
})

const bill = { entryAction: 'BNPL', serviceNumber: '081', amount: '20' }
const home = { url: 'dizavavuzi://lifestylelanding' }

test.each([
  ['home', {}, 'openLink', home],
  [
    'to their bill',
    bill,
    'navigateToBillPayment',
    { originRepaymentSelected: 'false', amount: '20' },
  ],
  ['home without a loan that was shown before', { entryAction: 'SWIPED' }, 'openLink', home],
])('whoever leaves goes %s', async (_where, input, method, args) => {
  const { holder, sent } = await open({}, input)
  void holder.leave()
  await expect.poll(() => sent(method)).toMatchObject([args])
})

test('the bill opens once, and who is back from it stays, and leaves for good', async () => {
  vi.useFakeTimers({ toFake: ['performance'] })
  const { holder, sent, page, finish } = await open({}, bill)
  holder.day.value = 15
  for (const _tap of [1, 2, 3]) {
    holder.leave()
    vi.advanceTimersByTime(1000)
  }
  expect(sent('openLink')).toEqual([])
  expect(page().name).toBe('')
  expect(holder.choice.value).toMatchObject({ repaymentDate: 15 })
  holder.leave()
  expect(sent('openLink')).toMatchObject([home])

  for (const outcome of [unknown, done]) {
    void holder.confirm()
    await expect.poll(() => page().name).toBe('CorvaneOtpPage')
    await finish(outcome)
    await expect.poll(page).toMatchObject(landing)
    expect(page()).not.toHaveProperty('entryAction', 'BNPL')
  }
  expect(sent('navigateToBillPayment')).toHaveLength(1)
  vi.useRealTimers()
})

test('whoever came from another loan goes back to it', async () => {
  const { holder, page } = await open({}, { entryAction: 'SWIPED', entryProduct: 'Q' })
  void holder.leave()
  expect(page()).toMatchObject({ name: 'CorvaneLandingPage', prodPackageId: 'Q' })
})

test('what can’t be loaded is told, can’t be confirmed, leads to the bill, and home from there', async () => {
  const { holder, journey, overlay, sent, operations, press } = await open({}, bill, {
    getRepaymentDetail: [{ code: 1899, head: 'No', desc: 'Sorry' }],
  })
  expect(overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  void holder.confirm()
  await press()
  await expect.poll(() => sent('navigateToBillPayment')).toHaveLength(1)
  for (const state of ['paused', 'resumed'] as const) journey.platform.state.value = state
  await press()
  await expect.poll(() => sent('openLink')).toMatchObject([home])
  expect(operations()).toEqual(['getRepaymentDetail', 'getRepaymentDetail'])
  expect(sent('navigateToBillPayment')).toHaveLength(1)
})

test('who doesn’t wait for the choices finds them when they are back from their bill', async () => {
  const { holder, journey, overlay } = await open({}, bill)
  holder.detail.value = undefined
  void holder.start()
  overlay.stop()
  await new Promise(setImmediate)
  expect(holder.detail.value).toBeUndefined()
  for (const state of ['paused', 'resumed'] as const) journey.platform.state.value = state
  await expect.poll(() => holder.detail.value).toBeDefined()
})

const landing = {
  name: 'CorvaneLandingPage',
  prodPackageId: 'P',
  isSetUp: true,
}
const [done, unknown] = [{ is: 'done' }, { is: 'unknown' }]
const earlier = { ...unknown, earlier: true }

test.each([
  ['leads to the loan', {}, done, { ...landing, failure: { title: 'ตั้งค่าการผ่อนจ่ายสำเร็จแล้ว' } }, 0],
  // What stands behind the bill can't be set up twice.
  ['leads back to the bill, and to the loan', bill, done, landing, 1],
  [
    'whose answer stays unknown leads to the loan with the bill',
    bill,
    unknown,
    { ...landing, ...bill },
    0,
  ],
  [
    'that may have confirmed an earlier choice tells no success',
    {},
    earlier,
    { ...landing, isSetUp: false },
    0,
  ],
  ['that is not given changes nothing', bill, undefined, { name: '' }, 0],
])('a password %s', async (_case, input, outcome, next, payments) => {
  const { holder, finish, page, sent, press, journey } = await open({}, input)
  const update = vi.fn()
  journey.debts.add({ update })
  void holder.confirm()
  await expect.poll(() => page().name).toBe('CorvaneOtpPage')
  expect(page()).toMatchObject({
    flow: 'repaymentSelection',
    event: 'cvn_landing_welcome_otp',
    productType: 'QZ',
    creditLimitAccount: '1102003004',
    repaymentDate: 5,
    repaymentMethod: 'CASH',
  })
  await finish(outcome)
  if (outcome === earlier) await press()
  await expect.poll(page).toMatchObject(next)
  const handed = sent('navigateToBillPayment')
  expect(handed).toHaveLength(payments)
  if (payments) expect(handed[0]).toMatchObject({ originRepaymentSelected: 'true' })
  // What they owe is told anew when they are back from paying.
  for (const state of ['paused', 'resumed'] as const) journey.platform.state.value = state
  await undefined
  expect(update).toHaveBeenCalledTimes(payments)
})

test.each([
  [loan('P1', { repaymentSelected: true }), true],
  [loan('P1', { repaymentSelected: false }), false],
  [{ code: 7 }, undefined],
  ['offline' as const, undefined],
])('whether the repayment is set up is read off %o', async (answer, has) => {
  const { holder, page } = await open({}, {}, { getLanding: [answer] })
  void holder.confirm()
  await expect.poll(() => page().name).toBe('CorvaneOtpPage')
  expect(await Object(page()).arrived()).toBe(has)
})
