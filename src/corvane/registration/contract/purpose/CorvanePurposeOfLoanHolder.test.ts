/*
 * Checks which questions the purpose holder puts, when its form counts as complete, and what goes
 * back to the bank. Each test opens a holder on a test journey with prepared answers per
 * operation, waits until it has settled, and then looks at the form, the popup or the documents
 * sent.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvanePurposeOfLoanHolder } from './CorvanePurposeOfLoanHolder'

/**
 * The codes follow the sort numbers, so options(2, 1) gives C2 before C1 and a changed order can
 * be read from the codes.
 */
const options = (...sequence: number[]) =>
  sequence.map((sortSequence) => ({
    code: `C${sortSequence}`,
    language: 'TH',
    description: `Option ${sortSequence}`,
    isicDescription: '',
    sortSequence,
  }))

/**
 * A test's answers are spread last and so replace the default for the same operation, while the
 * others keep theirs.
 */
async function open(productType: string, answers: Answers = {}) {
  const host = testCorvane({
    getPurposeOfLoanLists: [{ data: { purposeOfLoanList: options(2, 1) } }],
    getTypeOfBusinessLists: [{ data: { typeOfBusinessList: options(2, 1) } }],
    ...answers,
  })
  const { overlay, navigator } = host.journey
  const done = vi.fn()
  void navigator.push(() => null, {})
  const holder = new CorvanePurposeOfLoanHolder(host.journey, {
    preApplicationId: 'P1',
    productType,
    detail: '',
    highlight: '',
    done,
  })
  // Not awaited: when a request fails, start goes on only after the popup is pressed, which the
  // test does later.
  void holder.start()
  // Either the questions or a popup ends the wait, so the helper serves loads that work and loads
  // that fail.
  await expect.poll(() => holder.questions.value ?? overlay.popup.value).toBeDefined()
  return { ...host, holder, done, popup: overlay.popup }
}

const [purposeOfLoanCode, typeOfBusinessCode] = ['C1', 'C2']

/**
 * An empty reply is a good one without data, and leads to an empty list rather than to a failure.
 */
const noPurposes = { getPurposeOfLoanLists: [{}] }
const noBusinesses = { getTypeOfBusinessLists: [{}] }
/**
 * A reply with this code fails. Paired with SSME it shows that the purposes aren't even requested,
 * as the form still gets ready.
 */
const refused = { getPurposeOfLoanLists: [{ code: 7 }] }

// Columns: product type, what the bank has from before, whether the form is complete, and replies
// that differ from the default. The code 'gone' is in neither list, so an old answer of that kind
// doesn't count.
test.each<[string, object | undefined, boolean, Answers?]>([
  ['NANO', undefined, false],
  ['NANO', { purposeOfLoanCode }, false],
  ['NANO', { typeOfBusinessCode }, false],
  ['NANO', { purposeOfLoanCode, typeOfBusinessCode: 'gone' }, false],
  ['NANO', { purposeOfLoanCode: 'gone', typeOfBusinessCode }, false],
  ['NANO', { purposeOfLoanCode, typeOfBusinessCode }, true],
  ['SSME', { purposeOfLoanCode }, false],
  ['SSME', { typeOfBusinessCode }, true, refused],
  // What can't be answered isn't asked.
  ['NANO', { typeOfBusinessCode }, true, noPurposes],
  ['NANO', { purposeOfLoanCode }, true, noBusinesses],
])('for %s the answers %o are complete: %s', async (productType, data, complete, offered) => {
  const { holder } = await open(productType, { getCustomerPurposeOfLoan: [{ data }], ...offered })
  expect(holder.questions.value?.form.right).toBe(complete)
})

test('the customer searches their business, and goes on once the answers are kept', async () => {
  const { holder, page, popup, documents, press } = await open('NANO', {
    getCustomerPurposeOfLoanSelection: [{ code: 7, head: 'No' }, {}],
  })
  const questions = holder.questions.value
  if (!questions) throw new Error('There is nothing to answer.')
  questions.form.fields.purpose.value = 'C1'
  const chosen = holder.chooseBusiness(questions)
  // The bank sent the businesses as 2, 1, and the search page must list Option 1 first.
  const [first] = Object(page()).options
  expect(first.label).toBe('Option 1')
  page().done(first.value)
  await chosen

  // Kept as a promise, since confirm doesn't finish until the refusal's popup is pressed.
  const refused = holder.confirm(questions)
  await expect.poll(() => popup.value?.title).toBe('No')
  await press()
  await refused
  expect(page().name).not.toBe('CorvaneReviewSubmissionPage')
  // The same questions are sent again and meet the second prepared reply, which shows that a
  // refusal leaves the answers usable.
  await holder.confirm(questions)
  expect(page()).toMatchObject({ name: 'CorvaneReviewSubmissionPage', preApplicationId: 'P1' })
  expect(documents().at(-1)).toContain(
    '{ preApplicationId: "P1", productType: "NANO", purposeOfLoanCode: "C1", typeOfBusinessCode: "C1" }',
  )
})

test.each([
  ['NANO', { ...noPurposes, ...noBusinesses }],
  ['SSME', noBusinesses],
])('what %s isn’t asked goes back as the bank had it', async (productType, offered) => {
  // Neither code is in the lists that options(2, 1) makes, so they can reach the last document
  // only by being carried over.
  const data = { purposeOfLoanCode: 'C7', typeOfBusinessCode: 'C8' }
  const { holder, documents } = await open(productType, {
    getCustomerPurposeOfLoan: [{ data }],
    ...offered,
  })
  if (holder.questions.value) await holder.confirm(holder.questions.value)
  expect(documents().at(-1)).toContain('purposeOfLoanCode: "C7", typeOfBusinessCode: "C8"')
})

test.each([
  [
    [2, 1],
    ['C2', 'C1'],
  ],
  [
    [3, 1, 2],
    ['C1', 'C2', 'C3'],
  ],
])('purposes in the order %o are shown as %o', async (sequence, codes) => {
  // Two purposes keep the bank's order, three are sorted: this pins both sides of the limit in the
  // holder.
  const purposeOfLoanList = options(...sequence)
  const { holder } = await open('NANO', {
    getPurposeOfLoanLists: [{ data: { purposeOfLoanList } }],
  })
  expect(holder.questions.value?.purposes.map(({ code }) => code)).toEqual(codes)
})

test.each(['getCustomerPurposeOfLoan', 'getPurposeOfLoanLists', 'getTypeOfBusinessLists'])(
  'without %s there is nothing to answer',
  async (name) => {
    // Each run lets one of the three loads fail, and all must end alike: the popup first, then
    // done once.
    const { popup, done, press } = await open('NANO', { [name]: [{ code: 7, head: 'No' }] })
    expect(popup.value?.title).toBe('No')
    await press()
    await expect.poll(() => done.mock.calls).toHaveLength(1)
  },
)
