/*
 * Drives CorvaneOfferSelectionHolder through a test journey with scripted bank answers, without
 * rendering the page. open() loads the offers, and the tests then choose one and check where that
 * leads: to the purpose or the review, to the introduction after a refusal, or nowhere when the
 * line was lost. The last test covers a start that brings no offers.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneOfferSelectionHolder } from './CorvaneOfferSelectionHolder'

/**
 * The flag decides which page follows the choice; the rest only fills the shape of an offer.
 */
const offer = (requiredPurposeOfLoan: boolean) => ({
  productType: 'NANO',
  isSelected: false,
  productName: 'Nano',
  productImagePath: '',
  offerAmount: 50_000,
  minTenor: 3,
  maxTenor: 12,
  interestRateMonth: 2.08,
  interestRateYear: 25,
  requiredPurposeOfLoan,
  productDetails: { productLabel: '', details: [] },
})
/**
 * SUB_HEADER is there twice on purpose: the purpose page has to get the label of the first,
 * 'Until', and not that of the second.
 */
const data = {
  preApplicationId: 'P1',
  productGroup: 'G/1',
  productGroupName: '',
  offerExpiredDateTime: '',
  offerDisplaySection: {
    header: '',
    details: [
      { key: 'SUB_HEADER', displayLabel: 'Until' },
      { key: 'SUB_HEADER', displayLabel: 'Not this one' },
      { key: 'REMARK_HEADER', displayLabel: 'Monday' },
    ],
    remarks: { line1: '', line2: '' },
  },
  offers: [],
}

async function open(answers: Answers) {
  const host = testCorvane({ getLoanOfferResult: [{ data }], ...answers })
  const { overlay, navigator } = host.journey
  // A blank screen with an empty name, by which a test can tell that the holder opened no other
  // page.
  void navigator.push(() => null, {})
  const holder = new CorvaneOfferSelectionHolder(host.journey, {
    preApplicationId: 'P1',
    done: vi.fn(),
  })
  void holder.start()
  await expect.poll(() => holder.offers.value ?? overlay.popup.value).toBeDefined()
  return { ...host, holder, popup: overlay.popup }
}

test.each([
  [
    true,
    {
      name: 'CorvanePurposeOfLoanPage',
      preApplicationId: 'P1',
      productType: 'NANO',
      detail: 'Until',
      highlight: 'Monday',
    },
  ],
  [false, { name: 'CorvaneReviewSubmissionPage', preApplicationId: 'P1' }],
])('an offer that asks for a purpose (%s) leads to %o', async (asks, next) => {
  const { holder, page, documents } = await open({})
  await holder.choose(offer(asks))
  // The choice must have reached the bank with the product type, and not just have opened the next
  // page.
  expect(documents().at(-1)).toContain('{ preApplicationId: "P1", productType: "NANO" }')
  expect(page()).toMatchObject(next)
})

test('an offer that the bank takes back leads to the introduction', async () => {
  const { holder, page, popup, press } = await open({
    getLoanOfferSelection: [{ code: 7, head: 'No' }],
  })
  void holder.choose(offer(true))
  await expect.poll(() => popup.value?.title).toBe('No')
  await press()
  await expect
    .poll(() => page())
    .toMatchObject({ name: 'CorvaneIntroductionPage', productGroup: 'G/1' })
})

test.each(['offline', 'timeout'] as const)(
  'an offer that the line lost (%s) can be taken again',
  async (lost) => {
    const { holder, page, press } = await open({ getLoanOfferSelection: [lost, {}] })
    // Not awaited yet: the choice settles only after the popup about the lost line has been
    // pressed. The second choice gets the empty answer, which counts as success.
    const chosen = holder.choose(offer(true))
    await press()
    await chosen
    expect(page().name).toBe('')
    await holder.choose(offer(true))
    expect(page().name).toBe('CorvanePurposeOfLoanPage')
  },
)

// After a timeout the bank may still be working on the first choice, so a second one is held back
// until the sender's patience of 10,000 ms has run out.
test('another offer waits for one that the bank may still be at work on', async () => {
  const { journey, holder, operations, press } = await open({
    getLoanOfferSelection: ['timeout', {}],
  })
  const taken = () => operations().filter((name) => name === 'getLoanOfferSelection')
  vi.useFakeTimers()
  journey.sender.patience = 10_000
  const lost = holder.choose(offer(true))
  await vi.advanceTimersByTimeAsync(1)
  await press()
  await lost
  void holder.choose({ ...offer(true), productType: 'QZ' })
  // With the 1 ms from before, the clock stands at 9,001 ms and the second choice is still held.
  // Another 1,000 ms make 10,001, which is past the patience, and it goes out.
  await vi.advanceTimersByTimeAsync(9000)
  expect(taken()).toHaveLength(1)
  await vi.advanceTimersByTimeAsync(1000)
  expect(taken()).toHaveLength(2)
  vi.useRealTimers()
})

// The refusal's head repeats the general wording for failures, so one expected title fits all
// three answers.
test.each([{ code: 7, head: 'กรุณาลองอีกครั้ง' }, 'offline' as const, {}])(
  'without offers (%o) the customer is led home',
  async (answer) => {
    const { popup, sent, press } = await open({ getLoanOfferResult: [answer] })
    expect(popup.value?.title).toBe('กรุณาลองอีกครั้ง')
    await press()
    await expect.poll(() => sent('openLink')).toEqual([{ url: 'dizavavuzi://lifestylelanding' }])
  },
)
