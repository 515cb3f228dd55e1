/*
 * Runs the limit offer holder against prepared replies and checks what the customer gets to see
 * and where they end up. The first tests cover the state of the offer and the way to payment, the
 * others the list, the choice and the acceptance. Opening a holder starts it at once without
 * waiting. Tests that expect a popup therefore poll for it and press, because the holder waits for
 * the customer there.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { CorvaneLimitOfferHolder } from './CorvaneLimitOfferHolder'

/**
 * Neither sign of acceptance is set here, so an offer counts as open until a test overrides a
 * field.
 */
const offer = (creditOfferId: string) => ({
  creditOfferId,
  prodPackageId: `P${creditOfferId}`,
  isAcceptedOffer: false,
  imagePath: '',
  productName: '',
  currentCreditLimit: 1,
  newCreditLimit: 2,
  monthlyInterestRate: 1,
  yearlyInterestRate: 12,
  offerEffectiveDate: '',
  offerExpiryDate: '',
  offerRemainingDay: 1,
  creditOfferStatus: 'Active',
  limitStatus: '',
  content: {},
})
/**
 * The terms need some text, or the holder would refuse the whole list.
 */
const list = {
  data: { offer: ['1', '2', '3'].map(offer), termAndCond: { header: '', description: 'Terms' } },
}

function open(data: object | undefined, answers: Answers = {}) {
  // The test's own answers are spread last, so they replace the prepared ones of the same
  // operation.
  const host = testCorvane({ getLimitOfferData: [{ data }], getLimitOfferList: [list], ...answers })
  const done = vi.fn()
  const input = { prodPackageId: 'P', previousScreen: 'corvane_landing', done }
  const holder = new CorvaneLimitOfferHolder(host.journey, input)
  return { ...host, holder, done, popup: host.journey.overlay.popup, started: holder.start() }
}

// The rows pin the order of the checks: Used wins over Frozen, and Frozen over Expired. A reply
// without data still leads to the list, with all three offers chosen.
test.each([
  [{ creditOfferStatus: 'Used', limitStatus: 'Frozen' }, 'คุณยืนยันรับวงเงินนี้ไปแล้ว'],
  [{ creditOfferStatus: 'Expired', limitStatus: 'Frozen' }, 'ไม่สามารถรับวงเงินเพิ่มได้'],
  [{ creditOfferStatus: 'Expired', offerExpiryDate: 'then' }, 'then'],
  [{ creditOfferStatus: 'Active' }, 3],
  [undefined, 3],
])('an offer that stands as %j shows %s', async (data, shown) => {
  const { holder, popup } = open(data)
  // While the start is still under way this gives 0, which no row expects, so the poll goes on.
  const seen = () => popup.value?.title ?? holder.expired.value ?? holder.chosen.value.length
  await expect.poll(seen).toBe(shown)
})

test.each([
  ['refused gives the screen back, and opens nothing more', { code: 7 }, 1, undefined],
  ['lost leads to where it can be tried again', 'offline' as const, 0, 'CorvaneLandingPage'],
])('a payment that is %s', async (_case, answer, closed, name) => {
  const { popup, sent, page, started, press } = open(
    { limitStatus: 'Frozen' },
    { getLoanRepaymentData: [answer] },
  )
  // Both cases pass the same two popups, first the reason and then the failed payment; only where
  // they end differs.
  for (const title of ['ไม่สามารถรับวงเงินเพิ่มได้', 'กรุณาลองอีกครั้ง']) {
    await expect.poll(() => popup.value?.title).toBe(title)
    await press()
  }
  await started
  expect(sent('close')).toHaveLength(closed)
  expect(page().name).toBe(name)
})

test('the customer accepts some of the offers; when that fails, all stays as it was', async () => {
  const { holder, popup, documents, started, done, press } = open(
    {},
    { acceptCreditLimitOfferList: [{ code: 1999, head: 'SQL error' }, {}] },
  )
  await started
  const [first, second] = holder.list.value?.offer ?? []
  if (!first || !second) throw new Error('no offers')
  // All three are chosen at first. The toggles leave 2 and 3, then 3, then 1 and 3, so the first
  // offer returns to its place before the third.
  for (const one of [first, second, first]) holder.toggle(one)
  expect(holder.complete.value).toBe(false)
  holder.agreed.value = true
  expect(holder.complete.value).toBe(true)

  const failed = holder.accept()
  await expect.poll(() => popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  await press()
  await failed
  expect([holder.accepted.value, done.mock.calls.length]).toEqual([false, 0])

  // Nothing is chosen or agreed to again before this second try, so it also proves that the
  // failure kept both.
  await holder.accept()
  expect(holder.accepted.value).toBe(true)
  expect(documents().at(-1)).toContain('status { code, message }')
  expect(documents().at(-1)).toContain(
    'LimitOffer: { Offer: [{ prodPackageId: "P1", creditOfferId: "1" }, { prodPackageId: "P3", creditOfferId: "3" }] }',
  )
})

test('nobody agrees to terms that say nothing', async () => {
  const termAndCond = { header: 'Terms', description: ' ' }
  const answer = { data: { ...list.data, termAndCond } }
  const { holder, popup } = open({}, { getLimitOfferList: [answer] })
  await expect.poll(() => popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  expect(holder.list.value).toBeUndefined()
})

test.each<[string, string[], string | undefined]>([
  ['one', ['2', '3'], undefined],
  ['each', [], 'คุณยืนยันรับวงเงินนี้ไปแล้ว'],
])('who has accepted %s of the offers isn’t asked to again', async (_which, left, told) => {
  const offers = list.data.offer.map((one) => {
    return { ...one, isAcceptedOffer: !left.includes(one.creditOfferId) }
  })
  const answer = { data: { ...list.data, offer: offers } }
  const { holder, popup } = open({}, { getLimitOfferList: [answer] })
  // Either outcome ends the wait: a list if something is left to accept, a popup if not.
  await expect.poll(() => holder.list.value ?? popup.value).toBeDefined()
  expect(holder.chosen.value.map(({ creditOfferId }) => creditOfferId)).toEqual(left)
  expect(popup.value?.title).toBe(told)
})

const raised = { ...offer('2'), isAcceptedOffer: true }
const listed = (...offers: object[]) => ({ data: { ...list.data, offer: offers } })
// The later reply is what the holder finds when it looks the offers up after the timeout. Both
// raised means accepted, both open means it never arrived, and anything between stays unknown and
// leads away from the page.
test.each<[string, Answers[string], string | undefined, boolean]>([
  ['which the bank has', [listed(raised, { ...raised, creditOfferId: '3' })], undefined, false],
  ['which never arrived', [list], 'กรุณาลองอีกครั้ง', false],
  ['which nobody knows of', ['timeout'], 'ยังไม่ทราบผลการรับวงเงินเพิ่ม', true],
  ['whose offers are gone', [listed()], 'ยังไม่ทราบผลการรับวงเงินเพิ่ม', true],
  ['of which one offer is gone', [listed(raised)], 'ยังไม่ทราบผลการรับวงเงินเพิ่ม', true],
  ['of which the bank has one', [listed(raised, offer('3'))], 'ยังไม่ทราบผลการรับวงเงินเพิ่ม', true],
])('an acceptance for other products without an answer, %s', async (_what, later, told, left) => {
  const { holder, popup, started, page, press } = open(
    {},
    { getLimitOfferList: [list, ...later], acceptCreditLimitOfferList: ['timeout'] },
  )
  await started
  // Leaves offers 2 and 3, the ones that the later replies are compared with.
  holder.chosen.value = holder.chosen.value.slice(1)
  const accepted = holder.accept()
  if (told) {
    await expect.poll(() => popup.value?.title).toBe(told)
    await press()
  }
  await accepted
  expect([holder.accepted.value, page().name === 'CorvaneLandingPage']).toEqual([!told, left])
})
