/*
 * Drives CorvaneReviewSubmissionHolder through a test journey whose bank answers are scripted per
 * operation, without rendering the page. open() loads a review, and the tests then sign, read the
 * contract or fail, and check which page is on top, which popup is shown and whether done was
 * called. Answers listed for an operation are used up in order, so their order in a test is the
 * order of the holder's calls.
 */
import { expect, test, vi } from 'vitest'
import { earlierChoice } from '../../../../journey/earlierChoice'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneReviewSubmissionHolder, type Review } from './CorvaneReviewSubmissionHolder'

/**
 * The one detail has sequence 2, the interest line, which the holder drops unless its description
 * has text around the placeholder. Without a description the offer therefore shows no lines.
 */
const offer = (productType: string, description?: string) => ({
  productType,
  isSelected: true,
  offerAmount: 50_000,
  maxTenor: 12,
  interestRateMonth: 2.08,
  interestRateYear: 25,
  productDetails: { creditLimitLabel: '', details: [{ sortSequence: 2, description }] },
})
/**
 * The smallest review that start() accepts: it has an offer and a LOAN_CONTRACT label with a
 * remark. Take either away and the holder gives up instead of setting the review.
 */
const data = {
  preApplicationId: 'P1',
  productGroup: 'G',
  custInfoDraftId: 'C1',
  applicationDraftId: 'A1',
  offerExpiredDateTime: '',
  offerLists: [offer('QZ')],
  offers: [],
  component: [
    {
      section: 'LOAN_PURPOSE',
      sectionInfo: [
        { key: 'PURPOSE', labelName: 'Purpose' },
        { key: 'BUSINESS_LIST', labelName: 'Business' },
      ],
    },
    {
      section: 'LOAN_CONTRACT',
      sectionInfo: [{ key: 'LOAN_CONTRACT', labelRemark: 'I accept <a>the contract</a>' }],
    },
  ],
}

async function open(answers: Answers = {}, fromStatus = false) {
  const host = testCorvane({ getLoanReviewSubmission: [{ data }], ...answers })
  const { overlay, navigator } = host.journey
  const done = vi.fn()
  // The holder is built by hand and has no screen of its own, so the upper of these two blank
  // screens takes the place of its page. When signing replaces it, the count stays at 2.
  void navigator.push(() => null, {})
  void navigator.push(() => null, {})
  const input = { preApplicationId: 'P1', fromStatus, done }
  const holder = new CorvaneReviewSubmissionHolder(host.journey, input)
  // Not awaited, because a failed start waits for its popup to be pressed. The poll below ends
  // with whichever comes first, the review or the popup; after a failure the returned review is
  // undefined despite its type.
  void holder.start()
  await expect.poll(() => holder.review.value ?? overlay.popup.value).toBeDefined()
  return { ...host, holder, review: holder.review.value as Review, done, popup: overlay.popup }
}

const draft = { productType: 'QZ', custInfoDraftId: 'C1', applicationDraftId: 'A1' }

test('a contract that is signed leads to its status, and can’t be signed twice', async () => {
  const { holder, review, page, journey } = await open({
    regisApplicationValidationV2: [{ code: 2011, data: { applicationId: 'APP' } }],
  })
  await holder.submit(review)
  expect(page()).toMatchObject({ name: 'CorvaneSubmissionStatusPage', applicationId: 'APP' })
  expect(journey.navigator.screens.value).toHaveLength(2)
})

const signed = { code: 2011, data: { applicationId: 'APP' } }
const status = { name: 'CorvaneSubmissionStatusPage', applicationId: 'APP' }

// An outcome of 'done' brings the application's data and leads straight to the status. 'unknown'
// makes the holder sign again, after a popup if there was an earlier choice. No outcome means that
// the customer left the password page, so the blank screen, whose name is empty, is on top again.
test.each([
  { outcome: { is: 'done', data: signed.data }, next: status },
  { outcome: { is: 'unknown' }, next: status },
  { outcome: { is: 'unknown', earlier: true }, told: earlierChoice.title, next: status },
  { outcome: undefined, next: { name: '' } },
])('after a password ($outcome) comes $next', async ({ outcome, told, next }) => {
  // The empty first answer counts as accepted and opens the password page. The second is for the
  // repeated signing after 'unknown', where code 2011 says that the application is there already.
  const { holder, review, page, popup, press } = await open({
    regisApplicationValidationV2: [{}, signed],
  })
  void holder.submit(review)
  await expect
    .poll(() => page())
    .toMatchObject({
      name: 'CorvaneOtpPage',
      flow: 'postSubmissionRegis',
      event: 'cvn_regis_app_loansubmit_otp',
      ...draft,
    })
  page().done(outcome)
  // Where a case has no told, both sides are undefined and the poll passes without a popup.
  await expect.poll(() => popup.value?.title).toBe(told)
  if (told) await press()
  await expect.poll(() => page()).toMatchObject(next)
})

test.each([
  { answer: { code: 7, head: 'No' }, title: 'No' },
  { answer: 'timeout' as const, title: 'กรุณาลองอีกครั้ง' },
])('who reads that they couldn’t sign ($title) can try again', async ({ answer, title }) => {
  const { holder, review, popup, done, press, page } = await open({
    regisApplicationValidationV2: [answer, signed],
  })
  // Awaited only after the press, since submit() doesn't settle while its popup is open.
  const submitted = holder.submit(review)
  await expect.poll(() => popup.value?.title).toBe(title)
  await press()
  await submitted
  expect(done).not.toHaveBeenCalled()
  void holder.submit(review)
  await expect.poll(() => page()).toMatchObject(status)
})

/**
 * With two offers and none selected, the holder can't tell which was taken. A single offer would
 * be accepted even if unselected, so this case needs both.
 */
const untaken = [offer('QZ'), offer('NN')].map((one) => ({ ...one, isSelected: false }))

// The way counts the calls of done and the openLink messages. From the status nothing lies below,
// so [0, 1] is the way home; otherwise [1, 0] is the way back.
test.each([
  { answer: {}, fromStatus: true, way: [0, 1] },
  { answer: {}, fromStatus: false, way: [1, 0] },
  // Nobody knows then what is signed.
  { answer: { data: { ...data, offerLists: untaken } }, fromStatus: false, way: [1, 0] },
  { answer: { data: { ...data, component: null } }, fromStatus: false, way: [1, 0] },
])(
  'without a contract the customer goes back or home: $way',
  async ({ answer, fromStatus, way }) => {
    const { done, sent, press } = await open({ getLoanReviewSubmission: [answer] }, fromStatus)
    await press()
    await expect.poll(() => [done.mock.calls.length, sent('openLink').length]).toEqual(way)
  },
)

test('the answer to the contract ticks it; leaving it keeps the tick', async () => {
  const { holder, review, page } = await open()
  // The rows share one holder and build on each other: undefined leaves the tick as it was, first
  // false and later true, while true and false set it.
  for (const [answer, accepted] of [
    [undefined, false],
    [true, true],
    [undefined, true],
    [false, false],
  ]) {
    const read = holder.readContract(review)
    expect(page()).toMatchObject({
      documentCode: 'TERM_N_CONDITIONS',
      flow: 'postSubmissionRegis',
      productGroup: 'G',
      ...draft,
    })
    page().done(answer)
    await read
    expect(holder.accepted.value).toBe(accepted)
  }
})

// The purpose is asked for only with a NANO loan, the business with these loans unless a D_TRACK
// is among them, which empties the list even beside a NANO.
test.each([
  [['QZ'], ['business']],
  [['NANO'], ['purpose', 'business']],
  [['NANO', 'D_TRACK'], []],
])('with the loans %o the customer reads %o', async (types, keys) => {
  const offerLists = types.map((type) => offer(type))
  const { holder } = await open({ getLoanReviewSubmission: [{ data: { ...data, offerLists } }] })
  expect(holder.purposes.value.map(({ key }) => key)).toEqual(keys)
})

// The placeholder needs at least one character on both sides. In the first line a space and a
// percent sign surround it; the second has nothing before it, and the third has no placeholder.
test.each([
  ['Interest {monthlyInterestRate}%', 1],
  ['{monthlyInterestRate}%', 0],
  ['Interest', 0],
])('of the line "%s" the customer reads %i', async (line, count) => {
  const offerLists = [offer('QZ', line)]
  const { holder } = await open({ getLoanReviewSubmission: [{ data: { ...data, offerLists } }] })
  expect(holder.lines.value).toHaveLength(count)
})
