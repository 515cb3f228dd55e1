import { afterEach, expect, test, vi } from 'vitest'
import { type Answers, doneOrAsked } from '../../../journey/testJourney'
import { CorvaneJourney } from '../../CorvaneJourney'
import { testCorvane } from '../../testCorvane'
import { type DrawdownOrder, placeOrder } from './placeOrder'

const order: DrawdownOrder = {
  prodPackageId: '0014_QZ_DT_01',
  loanAmtTotal: 5000,
  coinsValue: 100,
  payeeAcct: '1234567890',
  payeeAcctName: 'Malee',
}

const drawn = { DrawdownConfirmDetail: { loanInformation: { drawdownTrxnSeq: 'T1' } } }

const Review = () => null

function open(answers: Answers = { drawdownConfirmation: [{ data: drawn }] }) {
  const host = testCorvane(answers)
  void host.journey.navigator.push(Review, {})
  /** Hands lending over once more, as the host does for a link or after a reload. */
  const handOver = (userId = 'U1') => {
    const { settings } = host.journey
    const session = { ...settings.session, userId }
    return new CorvaneJourney(host.journey, { ...settings, session })
  }
  const orders = () => host.documents().filter((text) => text.includes('drawdownConfirmation'))
  const popup = async ({ overlay } = host.journey) => {
    await expect.poll(() => overlay.popup.value).toBeDefined()
    return overlay.popup.value
  }
  return { ...host, handOver, orders, popup }
}

afterEach(() => vi.useRealTimers())

test('one press is one order, and leads to the slip with nothing behind it', async () => {
  const { journey, orders, page } = open()
  await Promise.all([
    placeOrder(journey, order),
    placeOrder(journey, { ...order, loanAmtTotal: 700 }),
  ])
  expect(orders()).toEqual([
    expect.stringContaining(
      '(drawdownConfirm: { prodPackageId: "0014_QZ_DT_01", ccyCode: "THB", coinsValue: 100, ' +
        'loanAmtTotal: 5000, payeeAcctInd: "E", payeeAcct: "1234567890", payeeAcctName: "Malee", ' +
        'totalPeriods: null })',
    ),
  ])
  expect(page()).toMatchObject({ name: 'CorvaneSlipPage', drawdownId: 'T1' })
  expect(journey.navigator.screens.value).toHaveLength(1)
})

test('the chosen tenor goes out as a number', async () => {
  const { journey, orders } = open()
  await placeOrder(journey, { ...order, totalPeriods: '12' })
  expect(orders()).toEqual([expect.stringContaining('totalPeriods: 12 }')])
})

test('leaving, the back gesture and another hand-off in the middle of an order send nothing', async () => {
  const { journey, orders, call, handOver, popup } = open()
  const placed = placeOrder(journey, order)
  call('platform', 'back')
  call('platform', 'lifecycle', { state: 'paused' })
  const second = handOver()
  call('platform', 'lifecycle', { state: 'resumed' })
  await placed
  expect(orders()).toHaveLength(1)
  // The customer finds their way to the same review again.
  void placeOrder(second, order)
  expect(await popup(second)).toMatchObject({ title: 'รายการเบิกใช้วงเงินซ้ำ' })
  expect(orders()).toHaveLength(1)
})

test('the back gesture closes nothing while an order is on its way', async () => {
  const { journey, phone, call, sent } = open()
  // The phone is told of the order before it's sent, and of its answer.
  phone.secureWrite = () => call('platform', 'back')
  await placeOrder(journey, order)
  expect(sent('secureWrite')).toHaveLength(2)
  expect(sent('close')).toEqual([])
})

test('an order that waits for the phone is never sent once the host hands over another customer', async () => {
  const { journey, orders, handOver } = open()
  vi.spyOn(journey.platform, 'secureWrite').mockImplementationOnce(async () => journey.end())
  void placeOrder(journey, order)
  await expect.poll(() => journey.ended).toBe(true)
  await placeOrder(handOver('U2'), { ...order, loanAmtTotal: 700 })
  expect(orders()).toEqual([expect.stringContaining('loanAmtTotal: 700')])
})

test.each<[string, Partial<DrawdownOrder> & { after?: number; userId?: string }, number]>([
  ['the same amount is asked about', {}, 1],
  ['not another one', { loanAmtTotal: 4999 }, 2],
  ['nor of another product', { prodPackageId: '0014_NN_NN_01' }, 2],
  ['nor after three minutes', { after: 180_000 }, 2],
  ['nor when the clock has been put back', { after: -1 }, 2],
  ['nor by another customer', { userId: 'U2' }, 2],
])('%s', async (_name, { after = 179_000, userId = 'U1', ...change }, sent) => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const { journey, orders, handOver } = open()
  await placeOrder(journey, order)
  vi.setSystemTime(Date.now() + after)
  const second = handOver(userId)
  await doneOrAsked(placeOrder(second, { ...order, ...change }), second)
  expect(orders()).toHaveLength(sent)
})

test.each([
  ['of which nobody knows whether it was drawn, is asked about', ['timeout'], 1],
  ['that the bank refused, isn’t', [{ code: 1899 }], 2],
] as const)('another amount after an order %s', async (_name, answers, sent) => {
  const { journey, orders, popup, handOver } = open({ drawdownConfirmation: [...answers] })
  void placeOrder(journey, order)
  await popup()
  const second = handOver()
  await doneOrAsked(placeOrder(second, { ...order, loanAmtTotal: 700 }), second)
  expect(orders()).toHaveLength(sent)
})

test('another amount is asked about when a hand-off kept the customer from reading of the first', async () => {
  const { journey, orders, popup, handOver } = open()
  const ask = journey.api.call.bind(journey.api)
  vi.spyOn(journey.api, 'call').mockImplementation((...order) => {
    const reply = ask(...order)
    journey.end()
    return reply
  })
  await placeOrder(journey, order)
  const second = handOver()
  void placeOrder(second, { ...order, loanAmtTotal: 700 })
  expect(await popup(second)).toMatchObject({ title: 'ยังไม่ทราบผลการเบิกใช้วงเงิน' })
  expect(orders()).toHaveLength(1)
})

test('what was drawn after a hand-off is asked about, though an older order has failed since', async () => {
  const { journey, popup, handOver } = open()
  let fail = (_reply: { ok: false; failed: 'offline' }) => {}
  vi.spyOn(journey.api, 'call').mockReturnValue(
    new Promise((resolve) => {
      fail = resolve
    }),
  )
  const older = placeOrder(journey, order)
  await expect.poll(() => vi.mocked(journey.api.call).mock.calls).toHaveLength(1)
  const second = handOver()
  journey.end()
  const another = { ...order, loanAmtTotal: 700 }
  const drawing = placeOrder(second, another)
  ;(await popup(second))?.answer('secondary')
  await drawing
  fail({ ok: false, failed: 'offline' })
  await doneOrAsked(older, journey)
  void placeOrder(second, another)
  expect(await popup(second)).toMatchObject({ title: 'รายการเบิกใช้วงเงินซ้ำ' })
})

test.each([
  ['keeps nothing', 'secureWrite'],
  ['never says what it has kept', 'secureRead'],
] as const)(
  'on a phone that %s the same amount is asked about all the same',
  async (_what, method) => {
    const { journey, orders, popup, handOver } = open()
    vi.spyOn(journey.platform, method).mockRejectedValue(new Error('no key store'))
    await placeOrder(journey, order)
    const second = handOver()
    void placeOrder(second, order)
    expect(await popup(second)).toMatchObject({ title: 'รายการเบิกใช้วงเงินซ้ำ' })
    expect(orders()).toHaveLength(1)
  },
)

test('a repeated amount is drawn only when the customer insists', async () => {
  const { journey, orders, popup, page, sent, handOver } = open()
  await placeOrder(journey, order)
  const second = handOver()
  const looked = placeOrder(second, order)
  ;(await popup(second))?.answer('primary')
  await looked
  expect(orders()).toHaveLength(1)
  expect(second.navigator.screens.value).toHaveLength(1)

  const insisted = placeOrder(second, order)
  const asked = await popup(second)
  expect(asked?.secondary?.label).toBe('ยืนยันทำรายการ')
  asked?.answer('secondary')
  await insisted
  expect(orders()).toHaveLength(2)
  expect(sent('firebaseEvent')).toMatchObject([
    { params: { land_to: 'cvn_loan_summ_dd_det' } },
    { params: { land_to: 'cvn_dd_slip' } },
  ])
  expect(page()).toMatchObject({ name: 'CorvaneSlipPage' })
})

test('the back gesture takes the question away, and the customer may order again', async () => {
  const { journey, orders, popup, handOver, call } = open()
  await placeOrder(journey, order)
  journey.end()
  const second = handOver()
  for (const _page of [1, 2]) void second.navigator.push(Review, {})
  void placeOrder(second, order)
  await popup(second)
  call('platform', 'back')
  expect(second.overlay.covers).toBe(false)
  expect(second.navigator.screens.value).toHaveLength(1)
  await placeOrder(second, { ...order, loanAmtTotal: 700 })
  expect(orders()).toHaveLength(2)
})

test.each([
  [
    'the bank’s words',
    { head: 'วงเงินไม่พอ', desc: 'ลดจำนวนเงิน', data: { odd: 1 } },
    { title: 'วงเงินไม่พอ', description: 'ลดจำนวนเงิน' },
  ],
  ['ours where it has none', {}, { title: 'กรุณาลองอีกครั้ง' }],
  [
    'both where it has only the half',
    { desc: 'ลดจำนวนเงิน' },
    { title: 'กรุณาลองอีกครั้ง', description: 'ลดจำนวนเงิน' },
  ],
])('a refused order tells %s and leads to the landing', async (_name, words, read) => {
  const refusal = { code: 1899, ...words }
  const { journey, popup, page, sent } = open({ drawdownConfirmation: [refusal] })
  const placed = placeOrder(journey, order)
  const told = await popup()
  expect(told).toMatchObject(read)
  told?.answer('primary')
  await placed
  expect(page()).toMatchObject({ name: 'CorvaneLandingPage', prodPackageId: order.prodPackageId })
  expect(journey.navigator.screens.value).toHaveLength(1)
  expect(sent('firebaseEvent')).toMatchObject([{ eventName: 'cvn_dd_review_valid_fail' }])
})

test.each<[string, Answers[string]]>([
  ['a silent bank', ['timeout']],
  ['a reply that can’t be read', [{ code: '1000' as never }]],
  ['a refusal without a word', [{ code: 5000 }]],
])('%s leads to the history, and nobody is told to try again', async (_name, answers) => {
  const { journey, popup, page, orders, call } = open({ drawdownConfirmation: answers })
  const placed = placeOrder(journey, order)
  const told = await popup()
  call('platform', 'back')
  expect(journey.overlay.popup.value).toBe(told)
  expect(told?.title).toBe('ยังไม่ทราบผลการเบิกใช้วงเงิน')
  expect(told?.primary.label).toBe('ดูประวัติการใช้ QZ')
  told?.answer('primary')
  await placed
  expect(page().name).toBe('CorvaneLoanSummaryPage')
  expect(page()).toMatchObject({ awaited: { amount: 5000 } })
  expect(journey.navigator.screens.value).toHaveLength(2)

  // The question before another order leads there, too.
  const another = placeOrder(journey, { ...order, loanAmtTotal: 700 })
  ;(await popup())?.answer('primary')
  await another
  expect(page()).toMatchObject({ awaited: { amount: 5000 } })
  expect(journey.navigator.screens.value).toHaveLength(3)
  expect(orders()).toHaveLength(1)
})

test('an order that never left the phone has failed, and the next one isn’t asked about', async () => {
  const answers: Answers = { drawdownConfirmation: ['offline', { data: drawn }] }
  const { journey, popup, page, orders } = open(answers)
  const placed = placeOrder(journey, order)
  const told = await popup()
  expect(told?.title).toBe('กรุณาลองอีกครั้ง')
  told?.answer('primary')
  await placed
  expect(page().name).toBe('CorvaneLandingPage')
  await placeOrder(journey, order)
  expect(page().name).toBe('CorvaneSlipPage')
  expect(orders()).toHaveLength(2)
})

/** An order without an answer, and in spite of the doubt another one, 100 seconds later. */
async function orderTwice(answer: Answers[string][number]) {
  vi.useFakeTimers({ toFake: ['Date'] })
  const host = open({ drawdownConfirmation: ['timeout', answer] })
  const { journey, press } = host
  const lost = placeOrder(journey, order)
  await press()
  await lost
  vi.setSystemTime(Date.now() + 100_000)
  const another = { ...order, loanAmtTotal: 700 }
  const later = placeOrder(journey, another)
  await press('secondary')
  await doneOrAsked(later, journey)
  journey.overlay.popup.value?.answer('primary')
  await later
  return { ...host, another }
}

test.each<[string, Answers[string][number]]>([
  ['never left the phone', 'offline'],
  ['the bank refused', { code: 1899 }],
  ['was drawn', { data: drawn }],
])('an order that %s leaves the doubt about the one before it', async (_what, answer) => {
  const { journey, popup, page, orders } = await orderTwice(answer)
  const again = placeOrder(journey, order)
  const asked = await popup()
  expect(asked).toMatchObject({ title: 'ยังไม่ทราบผลการเบิกใช้วงเงิน' })
  asked?.answer('primary')
  await again
  expect(page()).toMatchObject({ awaited: { amount: 5000 } })
  expect(orders()).toHaveLength(2)
})

test.each([
  ['in place of that', 0],
  ['for longer than that', 100_000],
])('what was drawn after an order in doubt is asked about %s', async (_name, after) => {
  const { journey, popup, another } = await orderTwice({ data: drawn })
  vi.setSystemTime(Date.now() + after)
  void placeOrder(journey, another)
  expect(await popup()).toMatchObject({ title: 'รายการเบิกใช้วงเงินซ้ำ' })
})

test('a success without a number is a success', async () => {
  const { journey, page } = open({ drawdownConfirmation: [{ data: { DrawdownConfirmDetail: 5 } }] })
  await placeOrder(journey, order)
  expect(page()).toMatchObject({ name: 'CorvaneSlipPage', drawdownId: '' })
})
