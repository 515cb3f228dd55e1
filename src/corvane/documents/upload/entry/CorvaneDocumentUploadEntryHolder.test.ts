/*
 * Tests the holder behind the upload entry page against a journey whose bank answers are scripted
 * per operation. They follow its course: which questions start asks, how a refusal closes the
 * page, how the counts decide what is left to do, and where opening a kind leads.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneDocumentUploadEntryHolder } from './CorvaneDocumentUploadEntryHolder'

/**
 * Counts of zero mean that nothing has been handed in, which leaves the kind open by default.
 */
const kind = (
  documentCategory: string,
  pendingForApproval: number | null = 0,
  approved: number | null = 0,
) => ({ documentCategory, coinsToEarn: 30, pendingForApproval, approved })
const [slip, house, vehicle] = [
  'Payslip / Payment Certificate',
  'House Registration',
  'Vehicle Registration',
] as const

function open(answers: Answers, input = {}) {
  const host = testCorvane(answers)
  const given = { customerId: 'C1', productId: 'P1', customerName: 'Malee' }
  const done = vi.fn()
  const holder = new CorvaneDocumentUploadEntryHolder(host.journey, { ...given, ...input, done })
  return { ...host, holder, done }
}

// Both cases script the same answers, so the list of operations shows whether the extra question
// was asked. When it was, its product id P2 replaces P1 in the summary's query.
test.each([
  ['everything is known', {}, [], 'P1'],
  ['the name is missing', { customerName: '' }, ['getDocUploadInfo'], 'P2'],
])('when %s', async (_case, input, asked, productId) => {
  const { holder, operations, documents } = open(
    {
      getDocUploadInfo: [{ data: { productId: 'P2', customerName: 'Malee' } }],
      UploadedDocumentsSummary: [{ data: [kind(vehicle), kind('tessavo'), kind(slip)] }],
    },
    input,
  )
  await holder.start()
  expect(operations()).toEqual([...asked, 'UploadedDocumentsSummary'])
  expect(documents().at(-1)).toContain(`productId: "${productId}"`)
  // The bank's order was vehicle, tessavo, slip. The offers follow the order of the kinds instead,
  // and drop tessavo, which isn't among them.
  expect(holder.offers.value.map(({ kind }) => kind.category)).toEqual([slip, vehicle])
})

test.each([
  ['a closed bank', { UploadedDocumentsSummary: [{ code: 1999, data: [] }] }, false],
  ['an unknown customer', { getDocUploadInfo: [{ code: 1001 }] }, true],
])('%s is told, and the page closes', async (_case, answers, fromLink) => {
  const { holder, journey, done, page, press } = open(answers, { customerId: fromLink ? '' : 'C1' })
  // Two nameless pages lie on the stack, so closing runs done and a page with an empty name is on
  // top. Without them the landing page is expected and done stays uncalled.
  if (!fromLink) for (const _page of [1, 2]) void journey.navigator.push(() => null, {})
  // Not awaited yet, because start waits for the popup that is answered below.
  const start = holder.start()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  await press()
  await start
  expect([done.mock.calls.length, page().name]).toEqual(
    fromLink ? [0, 'CorvaneLandingPage'] : [1, ''],
  )
})

// The slip, house and vehicle make three. A fourth entry without papers leaves the count at three,
// short of four.
test.each([
  [kind('tessavo'), false],
  [kind('tessavo', 0, 1), true],
])('with three kinds handed in and statements as %o, nothing is left: %s', async (other, all) => {
  const data = [kind(slip, 1), kind(house, 0, 1), kind(vehicle, 1, 1), other]
  const { holder } = open({ UploadedDocumentsSummary: [{ data }] })
  await holder.start()
  expect(holder.allUploaded.value).toBe(all)
})

// A null isn't zero, so it closes a kind just as a count of one does.
test.each([
  [1, 0],
  [0, 1],
  [0, null],
  [null, 0],
])('a kind with %j in review and %j approved can’t be opened', async (inReview, approved) => {
  const { holder, page } = open({
    UploadedDocumentsSummary: [{ data: [kind(slip, inReview, approved)] }],
  })
  await holder.start()
  const [offer] = holder.offers.value
  if (offer) await holder.open(offer.kind, offer.known)
  expect(page().name).toBeUndefined()
})

test('a kind that is missing leads to its instruction', async () => {
  const { holder, page, sent, operations } = open({
    UploadedDocumentsSummary: [{ data: [kind(slip)] }],
  })
  await holder.start()
  const [first] = holder.offers.value
  if (!first) throw new Error('no offers')
  const visit = holder.open(first.kind, first.known)
  expect(page()).toMatchObject({ name: 'CorvaneUploadInstructionPage', coinsToEarn: 30 })
  expect(sent('firebaseEvent').map(({ eventName }) => eventName)).toEqual([
    'cvn_doc_upload_intro_page',
    'cvn_doc_upload_document_type',
    'cvn_doc_upload_salary_instruction_pg',
  ])
  // The instruction page hasn't been answered, so the visit stays pending and the summary has been
  // asked for just once.
  void visit
  expect(operations()).toHaveLength(1)
})
