/*
 * Drives the holder without its page: the bank's replies are scripted by operation name, popups
 * are answered with press(), and a page that the holder opens is ended through page().done(). The
 * outcome is mainly read from the calls of done, where [[]] is a call without a way and [['C']] a
 * call with one. The helper waits until the data has come, so the cases about leaving early or an
 * empty reply build the holder themselves.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskCreditLineIncreaseHolder } from './VoskCreditLineIncreaseHolder'

const partner = { coborrowerId: 'CB1', acceptFlag: 'Y', type: 'ETB', occupationGroup: 'SE' }
const data = {
  monthlyIncome: '30,000',
  extraMonthlyIncome: '0',
  occupationGroup: 'SA',
  maxCoborrower: 3,
}

/**
 * Starts a holder on scripted replies: the first carries coborrower, and each entry of later
 * answers one more load. An entry is spread over data, so { monthlyIncome: '40,000' } replaces
 * '30,000' and keeps the rest. An operation named in others replaces these replies altogether.
 */
async function open(
  option: string,
  coborrower: object[] = [],
  later: object[] = [],
  others: Answers = {},
) {
  const answers = [{ coborrower }, ...later].map((more) => ({ data: { ...data, ...more } }))
  const host = testVosk({ inquiryCreditLineIncrease: answers, ...others })
  void host.journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskCreditLineIncreaseHolder(host.journey, { option, done })
  await holder.start()
  return { ...host, holder, done }
}

test.each([
  ['N', []],
  ['C', [partner]],
])('leaving keeps the way %s', async (way, people) => {
  const { holder, done } = await open(way, people)
  await holder.leave()
  expect(done.mock.calls).toEqual([[way]])
})

// Neither call is awaited, so leave() finds data still undefined and ends at once. With the data
// there, option 'C' without a co-borrower would bring the reminder.
test('who leaves while the page loads isn’t reminded of anything', () => {
  const { journey } = testVosk({})
  const done = vi.fn()
  const holder = new VoskCreditLineIncreaseHolder(journey, { option: 'C', done })
  void holder.start()
  void holder.leave()
  expect(done.mock.calls).toEqual([[]])
})

test('nobody is asked for an income of which the bank tells nothing', async () => {
  const { journey, press } = testVosk({ inquiryCreditLineIncrease: [{}] })
  const done = vi.fn()
  const holder = new VoskCreditLineIncreaseHolder(journey, { option: 'I', done })
  void holder.start()
  await press()
  await expect.poll(() => done.mock.calls).toEqual([[]])
  expect(holder.data.value).toBeUndefined()
})

test('who wants a co-borrower and has none is reminded', async () => {
  const { holder, done, page, press } = await open('C')
  void holder.leave()
  await press()
  await expect.poll(() => page().name).toBe('VoskAddCoborrowerPage')
  expect(done).not.toHaveBeenCalled()
})

// The secondary button declines to add somebody. Option 'C' then becomes 'N', because the
// co-borrower it stood for is gone; another option gives undefined, which leaves the earlier
// choice to the caller.
test.each([
  ['C', 'N'],
  ['I', undefined],
])('who came with the way %s and leaves without a co-borrower has %s', async (option, way) => {
  const { holder, done, press } = await open(option)
  holder.way.value = 'C'
  void holder.leave()
  await press('secondary')
  await expect.poll(() => done.mock.calls).toEqual([[way]])
})

test.each([
  ['was added', true, 'C'],
  ['wasn’t added', false, undefined],
  ['was never asked for', undefined, undefined],
])('who leaves before the list tells that somebody %s has the right way', async (...road) => {
  const [, added, way] = road
  const { holder, done, page, press } = await open('N')
  holder.way.value = 'C'
  void holder.add()
  page().done(added)
  // One turn lets the page's answer reach the holder while the new list is still on its way. Only
  // the answer true spares the customer the reminder.
  await Promise.resolve()
  void holder.leave()
  if (!way) await press('secondary')
  await expect.poll(() => done.mock.calls).toEqual([[way]])
})

// The second load fails, so the list still names nobody, yet the answer true is enough to leave
// with 'C'.
test('who has added somebody keeps the way when the list can’t be had', async () => {
  const { holder, done, page, press } = await open('N', [], [], {
    inquiryCreditLineIncrease: [{ data }, 'offline'],
  })
  holder.way.value = 'C'
  void holder.add()
  page().done(true)
  await press()
  await expect.poll(() => done.mock.calls).toEqual([['C']])
})

test('incomes are saved once, and the page stays when that fails', async () => {
  const { holder, done, press, journey, operations } = await open('I', [], [], {
    postCreditLineIncrease: [{ code: 5 }, {}],
  })
  const refused = holder.leave()
  // A second gesture does nothing.
  expect(journey.overlay.holds).toBe(true)
  // The first leave() finishes only after its popup is answered. The next one sends anew, which
  // makes the two requests counted below.
  await press()
  await refused
  expect(done).not.toHaveBeenCalled()
  await holder.leave()
  expect(done.mock.calls).toEqual([['I']])
  expect(operations().filter((name) => name === 'postCreditLineIncrease')).toHaveLength(2)
})

test('incomes that the bank has heard of meanwhile are shown, and what was typed stays', async () => {
  const raised = { monthlyIncome: '40,000', coborrower: [{ ...partner, monthlyIncome: '70,000' }] }
  const { holder, page } = await open('I', [{ ...partner, monthlyIncome: '50,000' }], [raised])
  const before = holder.data.value
  // Typed after the first load, so the reload has to carry it over: extra stays 500.00, while the
  // untouched monthly income follows the bank from 30,000 to 40,000.
  if (before) before.own.form.fields.extra.value = '500.00'
  const added = holder.add()
  page().done(true)
  await added
  const { own, others } = holder.data.value ?? {}
  expect(own?.form.values).toMatchObject({ monthly: '40000.00', extra: '500.00' })
  expect(others?.[0]?.income.form.values.monthly).toBe('70000.00')
})

test('incomes go out by their value, once all that is asked is right', async () => {
  const { holder, done, documents } = await open('I', [partner, { ...partner, acceptFlag: 'N' }])
  const { own, others = [] } = holder.data.value ?? {}
  expect(own?.form.values.monthly).toBe('30000.00')
  // The partner with acceptFlag 'N' gets no income fields, hence a single entry.
  const [other, ...rest] = others
  expect(rest).toEqual([])
  await holder.leave()
  expect(done).not.toHaveBeenCalled()
  expect(other?.income.form.fields.monthly.error).toBe('กรุณาใส่ยอดขายต่อเดือนของผู้กู้ร่วม')

  if (other) {
    other.income.form.fields.monthly.value = '50000.00'
    // One hundredth above the upper bound, so the check fails and nothing is sent.
    other.income.form.fields.share.value = '100.01'
    await holder.leave()
    expect(other.income.form.fields.share.error).toBe('ใส่ได้ตั้งแต่ 1.00-100.00')
    other.income.form.fields.share.value = '50.00'
  }
  await holder.leave()
  expect(done.mock.calls).toEqual([['I']])
  expect(documents().at(-1)).toContain('monthlyIncome: "30000.00", extraMonthlyIncome: "0.00"')
  // The customer's work is 'SA', so the extra income goes out; the co-borrower's is 'SE', so the
  // share does and the extra is null. decimalText makes "50.0" of 50.00.
  expect(documents().at(-1)).toContain(
    '{ coborrowerId: "CB1", monthlyIncome: "50000.00", extraMonthlyIncome: null, shareholder: "50.0" }',
  )
})
