import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { RemoteFiles } from '../../../platform/RemoteFiles'
import { testCorvane } from '../../testCorvane'
import { loan } from '../../testLoan'
import { CorvaneLandingHolder } from './CorvaneLandingHolder'

async function open(getLanding: Answers[string], answers: Answers = {}, pages = 1, input = {}) {
  const host = testCorvane({ getLanding, ...answers })
  const page = () => ({ ...host.page(), name: host.page().name || undefined })
  const { navigator, overlay } = host.journey
  for (let opened = 0; opened < pages; opened++) void navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new CorvaneLandingHolder(host.journey, { prodPackageId: 'A', ...input, done })
  void holder.start()
  await expect.poll(() => overlay.covers && !overlay.popup.value).toBe(false)
  return { ...host, page, holder, done, popup: overlay.popup }
}

test.each([
  [{ newlyApproved: true, repaymentSelected: true }, undefined],
  [{ newlyApproved: false, repaymentSelected: true }, undefined],
  [{ newlyApproved: true, repaymentSelected: false }, 'CorvaneWelcomePage'],
  [{ newlyApproved: false, repaymentSelected: false }, 'CorvaneRepaymentDetailPage'],
])('a loan that is %j leads to %s', async (state, name) => {
  const { page, holder } = await open([loan('A', state)])
  expect(page().name).toBe(name)
  expect(holder.landing.value === undefined).toBe(name !== undefined)
  if (name) {
    expect(page()).toMatchObject({
      prodPackageId: 'A',
      entryAction: 'DEEPLINK',
      entryProduct: 'A',
    })
  }
})

test('who is back from paying before the page has loaded sees what is owed since', async () => {
  const { journey } = testCorvane({ getLanding: [loan('A'), loan('B')] })
  const holder = new CorvaneLandingHolder(journey, { prodPackageId: 'A', done: () => {} })
  void holder.start()
  for (const page of journey.debts) await page.update()
  expect(holder.product.value).toBe('B')
})

test('the slider shows another product once its data is there, and goes back when none comes', async () => {
  const { holder, documents, press, page } = await open([
    loan('A'),
    loan('B'),
    'offline',
    loan('B'),
  ])
  await holder.swipe(1)
  expect([holder.product.value, holder.place.value]).toEqual(['B', 1])
  expect(documents()[1]).toContain('prodPackageId: "B"')
  const failed = holder.swipe(0)
  await press()
  await failed
  expect([holder.product.value, holder.place.value]).toEqual(['B', 1])
  expect(holder.loads.value).toBe(3)
  await holder.refresh()
  expect(documents().at(-1)).toContain('prodPackageId: "B"')
  for (const open of ['openSummary', 'openBill', 'openLimitOffer'] as const) {
    void holder[open]()
    expect(page()).toMatchObject({ prodPackageId: 'B' })
  }
})

test('who flicks on gets the last loan, and who has pressed something the one that was shown', async () => {
  const { holder, journey, documents } = await open([loan('A'), loan('B'), loan('C')])
  await Promise.all([holder.swipe(1), holder.swipe(2)])
  expect(holder.product.value).toBe('C')
  const uncover = journey.overlay.cover()
  await holder.swipe(0)
  uncover()
  expect([holder.product.value, documents().length]).toEqual(['C', 3])
})

test('the loan that is shown is found among the products, also when the bank doesn’t say where', async () => {
  const { holder } = await open([loan('B', { productSequence: null })])
  expect(holder.place.value).toBe(1)
})

test('a swipe to a loan without a repayment leads to its set-up, and from there back', async () => {
  const { holder, page } = await open([loan('A'), loan('B', { repaymentSelected: false })])
  await holder.swipe(1)
  expect(page()).toMatchObject({
    name: 'CorvaneRepaymentDetailPage',
    prodPackageId: 'B',
    entryAction: 'SWIPED',
    entryProduct: 'A',
  })
})

test.each([
  ['a broken line', 'offline' as const, 'close', 'กรุณาลองอีกครั้ง'],
  ['a refusal', { code: 1001, head: 'No', desc: 'Sorry' }, 'close', 'No'],
  ['a success without a loan', { head: 'Done', desc: 'Fine' }, 'close', 'กรุณาลองอีกครั้ง'],
  ['a closed service', { code: 9003, head: 'No', desc: 'a\\nb' }, 'openLink', 'No'],
])('%s at the start is told, and gives the screen back', async (_case, answer, method, title) => {
  const { press, popup, sent } = await open([answer])
  expect(popup.value?.title).toBe(title)
  expect(popup.value?.description).not.toContain('\\')
  await press()
  await expect.poll(() => sent(method)).toHaveLength(1)
})

test('a customer without a loan is introduced to one, and leaves who comes back without', async () => {
  const { page, done } = await open([{ code: 2001 }], {
    getProductInfo: [{ data: { productGroup: 'QZ' } }],
  })
  await expect.poll(page).toMatchObject({ name: 'CorvaneIntroductionPage', productGroup: 'QZ' })
  page().done()
  await expect.poll(() => done.mock.calls).toHaveLength(1)
})

test('who has a loan reads at each swipe how to get another, and keeps theirs', async () => {
  const { holder, page, documents, done } = await open(
    [loan('A'), { code: 2001 }, loan('A'), { code: 2001 }, loan('A')],
    { getProductInfo: [{ data: { productGroup: 'B' } }] },
  )
  for (const _time of ['first', 'second']) {
    await holder.swipe(1)
    await expect.poll(page).toMatchObject({ name: 'CorvaneIntroductionPage', productGroup: 'B' })
    expect(documents().at(-1)).toContain('getProductInfo (prodPackageId: "B")')
    page().done()
    await expect.poll(() => page().name).toBeUndefined()
    await expect.poll(() => documents().at(-1)).toContain('prodPackageId: "A"')
  }
  expect(done).not.toHaveBeenCalled()
})

test.each([
  ['a broken line', 'offline' as const],
  ['a refusal', { code: 1001, head: 'No', desc: 'Sorry' }],
])('who has a loan keeps it in sight when %s hides how to get another', async (_case, answer) => {
  const { holder, press, sent, done } = await open([loan('A'), { code: 2001 }, loan('A')], {
    getProductInfo: [answer],
  })
  await holder.swipe(1)
  await press()
  await holder.refresh()
  expect([sent('close'), sent('openLink'), done.mock.calls]).toEqual([[], [], []])
})

test('who has set up their repayment reads that it worked, also when no picture explains the page', async () => {
  const { journey } = await open([loan('A')], {}, 1, { isSetUp: true })
  await expect.poll(() => journey.overlay.toast.value?.text).toBe('ตั้งค่าการผ่อนจ่ายสำเร็จแล้ว')
})

test('who is back while pictures explain the page gets them once, and then reads that it worked', async () => {
  const picture = vi.spyOn(RemoteFiles.prototype, 'picture').mockResolvedValue('blob:mark')
  const explained = loan('A', { coachMark: { imagePath1: 'mark.svg' } })
  const { holder, journey, page } = await open([explained, explained], {}, 1, { isSetUp: true })
  await expect.poll(() => page().name).toBe('CoachMarks')
  await holder.refresh()
  await new Promise(setImmediate)
  picture.mockRestore()
  page().done()
  expect(page().name).not.toBe('CoachMarks')
  await expect.poll(() => journey.overlay.toast.value?.text).toBe('ตั้งค่าการผ่อนจ่ายสำเร็จแล้ว')
})

test.each([
  [{ data: { isTncRequired: true } }, 'CorvaneContractPage'],
  [{ data: { isTncRequired: false } }, 'CorvaneDrawdownInputPage'],
  [{}, 'CorvaneDrawdownInputPage'],
  [{ code: 1001, head: 'No', desc: '' }, undefined],
])('who wants money and hears %j comes to %s', async (answer, name) => {
  // The link named another loan than the one that is shown.
  const { holder, page, popup } = await open([loan('B')], { validateLandingDrawdown: [answer] })
  void holder.drawMoney()
  await expect.poll(() => page().name ?? popup.value?.title).toBe(name ?? 'No')
  if (name) expect(page()).toMatchObject({ prodPackageId: 'B' })
})

test.each([
  ['CREDIT_FROZEN', false, 'temporary_freeze', 'Do it', 'corvaneBillPayment'],
  ['CREDIT_FROZEN_OVER_DPD', true, 'permanent_freeze', 'Do it', 'corvaneBillPayment'],
  ['CREDIT_FROZEN_OVER_DPD', false, 'permanent_freeze', 'ตกลง', undefined],
  ['NO_ELIGIBLE_CASA', false, 'no_eligible_casa', 'Do it', 'openLink'],
  ['constructor', false, 'constructor', 'Do it', undefined],
])('%s (overdue: %s) is explained', async (parameter, isOverdue, warning, label, method) => {
  const bill = { hasOutstandingBill: true, totalDueAmount: 1, isDisabledBillCta: false, isOverdue }
  const drawdown = [{ enableDrawdown: false, parameter, popupButton: 'Do it' }]
  const { holder, popup, press, sent } = await open([loan('A', { drawdown, payment: [bill] })], {
    getLoanRepaymentData: [{ data: { prodPackageId: 'A', billerId: 'B', ref1: '1' } }],
  })
  void holder.explainBlock()
  expect(popup.value?.primary.label).toBe(label)
  await press()
  if (method) await expect.poll(() => sent(method)).toHaveLength(1)
  expect(sent('firebaseEvent').map(({ params }) => params)).toContainEqual(
    expect.objectContaining({ cvn_warning_message: warning }),
  )
})

test('who has added an account for the money, and is back, may draw it', async () => {
  const drawdown = [{ enableDrawdown: false, parameter: 'NO_ELIGIBLE_CASA' }]
  const { holder, press, sent, call } = await open([loan('A', { drawdown }), loan('A')])
  void holder.explainBlock()
  await press()
  await expect.poll(() => sent('openLink')).toHaveLength(1)
  for (const state of ['paused', 'resumed']) call('platform', 'lifecycle', { state })
  await expect.poll(() => holder.drawdown.value?.parameter).toBeUndefined()
})

test.each([
  ['pelliqa_loan_detail', 1, 'close'],
  ['home', 1, 'openLink'],
  ['pelliqa_loan_detail', 2, undefined],
])('who came from %s leaves %d pages by %s', async (source, pages, method) => {
  const { holder, journey, sent, done } = await open([loan('A')], {}, pages)
  journey.preferences.write('entrypoint', source)
  void holder.leave()
  if (method) await expect.poll(() => sent(method)).toHaveLength(1)
  else expect(done).toHaveBeenCalledOnce()
})

test('who can’t pay because of a bad line can try again where they are', async () => {
  const { holder, press, sent } = await open([loan('A')], {
    getLoanRepaymentData: ['timeout', { data: { prodPackageId: 'A', billerId: 'B', ref1: '1' } }],
  })
  const lost = holder.pay()
  await press()
  await lost
  expect(sent('close')).toEqual([])
  await holder.pay()
  expect(sent('corvaneBillPayment')).toHaveLength(1)
})

test('the host gets what a payment needs, amounts as texts', async () => {
  const { holder, sent } = await open([loan('A')], {
    getLoanRepaymentData: [
      { data: { prodPackageId: 'A', billerId: 'B', ref1: '1', paymentFullAmount: 1500.5 } },
    ],
  })
  await holder.pay()
  // The host reads these in their order.
  expect(Object.entries(sent('corvaneBillPayment')[0] ?? {})).toEqual([
    ['prodPackageId', 'A'],
    ['billerId', 'B'],
    ['ref1', '1'],
    ['ref2', null],
    ['paymentFullAmount', '1500.5'],
    ['paymentPaidOff', null],
    ['acceptLanguage', 'th'],
    ['repaymentSource', ''],
    ['glPartnerId', null],
    ['repaymentDate', null],
    ['systemDate', null],
  ])
})

const bill = {
  hasOutstandingBill: true,
  totalDueAmount: 1,
  isDisabledBillCta: false,
  isOverdue: false,
}
test.each([
  ['has paid reads so', loan('A'), 0],
  ['can’t be told keeps the page as it was', 'offline' as const, 1],
])('who comes back from the host’s payment and %s', async (_case, later, bills) => {
  const answers = {
    getLoanRepaymentData: [{ data: { prodPackageId: 'A', billerId: 'B', ref1: '1' } }],
  }
  const { holder, popup, call, operations } = await open(
    [loan('A', { payment: [bill] }), later],
    answers,
  )
  await holder.pay()
  expect(operations()).toEqual(['getLanding', 'getLoanRepaymentData'])
  for (const state of ['inactive', 'paused', 'resumed']) call('platform', 'lifecycle', { state })
  await expect.poll(operations).toHaveLength(3)
  await expect.poll(() => holder.landing.value?.payment).toHaveLength(bills)
  expect(popup.value).toBeUndefined()
})
