import { expect, test } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneNcbSlipHolder, type SlipInput } from './CorvaneNcbSlipHolder'

const application = { productGroup: 'G', custInfoDraftId: 'C1', applicationDraftId: 'A1' }
const summary = {
  ncbAcceptFlag: true,
  customerName: 'มาลี',
  customerLastName: 'ใจดี',
  productName: '',
  productNcbName: '',
  productNameLists: [],
  productNcbNameLists: ['A', 'B'],
  isPreApproveRequired: true,
}
const result = { applicationId: 'A2', pollingInterval: '5', pollingTimes: '3', ncbJpeg: '/9j/' }

async function open(
  flow: string,
  accepted: boolean | undefined,
  answers: Answers = {},
  given: SlipInput['result'] = result,
) {
  const host = testCorvane({ getApplicationSummary: [{ data: summary }], ...answers })
  const { navigator, overlay } = host.journey
  void navigator.push(() => null, {})
  const holder = new CorvaneNcbSlipHolder(host.journey, {
    application: { ...application, flow },
    productId: 'P1',
    accepted,
    result: given,
    done: () => undefined,
  })
  void holder.start()
  await expect.poll(() => holder.loaded.value || overlay.popup.value).toBeTruthy()
  return { ...host, holder, popup: overlay.popup }
}

test.each([true, false])('whoever answered %s waits for the bank', async (accepted) => {
  const { holder, documents, page } = await open('postSubmissionRegis', accepted)
  expect(documents()[0]).toContain('productType: null, productGroup: "G"')
  expect(holder.applicant.value).toBe('มาลี ใจดี')
  expect(holder.loanTypes.value).toBe('1.A 2.B')
  holder.next()
  expect(page()).toMatchObject({
    name: 'CorvaneSubmissionStatusPage',
    flow: 'preApproveRegis',
    applicationId: 'A2',
    pollingInterval: '5',
    pollingTimes: '3',
    ncbAccepted: accepted,
  })
})

test('a borrower goes on to draw money', async () => {
  const { holder, operations, page } = await open('migrateProduct', true)
  holder.next()
  expect(operations()).toEqual([])
  expect(page()).toMatchObject({ name: 'CorvaneDrawdownInputPage', prodPackageId: 'P1' })
})

const received = 'ธนาคารได้รับคำตอบแล้ว'

test.each([
  { accepted: false, told: received, ncbAccepted: false },
  // Their slip says it all.
  { accepted: true, told: undefined, ncbAccepted: true },
  { accepted: undefined, told: undefined, ncbAccepted: true },
  // Who may have consented isn't told that they get no loan.
  { accepted: undefined, given: {}, told: received, ncbAccepted: undefined },
])('a missing summary holds nobody up who answered $accepted', async (one) => {
  const { accepted, given, told, ncbAccepted } = one
  const answers = { getApplicationSummary: [{ code: 7, head: 'No' }] }
  const { holder, popup, page } = await open('postSubmissionRegis', accepted, answers, given)
  await expect.poll(() => popup.value?.title).toBe(told)
  expect(holder.loaded.value).toBe(true)
  holder.next()
  expect(page()).toMatchObject({ flow: 'postSubmissionRegis', ncbAccepted })
})

const [label, name] = [
  { key: 'label_name', value: 'ชื่อ' },
  { key: 'name', value: 'มาลี' },
] as const

test.each([
  [{ template: [label], data: [name] }, true],
  [{ template: [], data: [] }, false],
  [{ template: [label], data: [] }, false],
  [{ template: [label], data: [{ key: 'name', value: undefined }] }, false],
  [undefined, false],
])('a slip of %j is shown in words: %s', async (ncbJpegInfo, inWords) => {
  const { holder, popup } = await open('migrateProduct', true, {}, { ...result, ncbJpegInfo })
  expect(holder.lines !== undefined).toBe(inWords)
  expect(popup.value).toBeUndefined()
})

test('who misses the slip reads that the bank has their answer', async () => {
  const { holder, popup } = await open(
    'migrateProduct',
    true,
    {},
    { ...result, ncbJpeg: '', ncbJpegInfo: { template: [], data: [] } },
  )
  await expect.poll(() => popup.value?.title).toBe(received)
  expect(holder.loaded.value).toBe(true)
})
