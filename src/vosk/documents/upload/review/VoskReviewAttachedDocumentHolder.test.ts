import { expect, test, vi } from 'vitest'
import { type Answers, doneOrAsked } from '../../../../journey/testJourney'
import { testVosk } from '../../../testVosk'
import { VoskJourney } from '../../../VoskJourney'
import type { GroupCode } from '../documents'
import { inquiryDocumentsSubmitted } from '../operations'
import { VoskReviewAttachedDocumentHolder } from './VoskReviewAttachedDocumentHolder'

const document = (documentCode: string, type = 'M', refNo = '1', ownerName = '') => ({
  documentCode,
  documentName: `D${documentCode}`,
  groupDescription: `T${type}`,
  type,
  refNo,
  ownerName,
})
const upload = (documentCode: string, totalUpload: string, refNo = '1') => ({
  documentCode,
  totalUpload,
  refNo,
})
const documents = [
  { groupCode: 'DOCUMENT_APPRAISAL', documentsList: [document('1')], uploads: [upload('1', '2')] },
  {
    groupCode: 'DOCUMENT_PERSONAL',
    documentsList: [document('2'), document('2', 'O', '2', 'Somchai'), document('3')],
    uploads: [upload('2', '3', '2'), upload('2', '1'), upload('3', 'three')],
  },
  { groupCode: 'DOCUMENT_INCOME', documentsList: [document('4')], uploads: [] },
]

async function open(answers: Answers = {}, followUp?: GroupCode[], borrowerType = 'M') {
  const host = testVosk({
    inquiryUploadDocument: [{ data: { documents, borrowerType } }],
    ...answers,
  })
  const holder = new VoskReviewAttachedDocumentHolder(host.journey, { followUp, done: () => {} })
  await holder.start()
  return {
    ...host,
    holder,
    /** The customer sends, logs in, and reads what they are told if it fails. */
    async submit(loginStatus = true) {
      const { popup } = host.journey.overlay
      const logins = host.sent('pelliqaLoginEvent').length
      const submission = holder.submit()
      // A second tap comes a moment later.
      await new Promise((resolve) => setTimeout(resolve, 9))
      host.tap(() => holder.submit())
      await expect.poll(() => host.sent('pelliqaLoginEvent').length).toBe(logins + 1)
      host.call('vosk', 'loginStatusEvent', { loginStatus, apiAuth: `token ${logins}` })
      await doneOrAsked(submission, host.journey)
      popup.value?.answer('primary')
      await submission
    },
    submissions: () => host.documents().filter((text) => text.includes('postSubmitDocument')),
  }
}

const read = ({ groups }: VoskReviewAttachedDocumentHolder) =>
  groups.map(({ code, sections }) => [
    code.slice(9),
    ...sections.map(({ title, owner, lines }) => [title, owner, ...lines].join()),
  ])

test('two co-borrowers have a card each, with their names', async () => {
  const documentsList = [
    document('2', 'C', '3', 'Malee'),
    document('2', 'C', '4', 'Somsri'),
    document('3', 'C', '3', 'Malee'),
  ]
  const uploads = [upload('2', '1', '3'), upload('2', '3', '4'), upload('3', '1', '3')]
  const group = { groupCode: 'DOCUMENT_PERSONAL', documentsList, uploads }
  const { holder } = await open({ inquiryUploadDocument: [{ data: { documents: [group] } }] })
  expect(read(holder)).toEqual([['PERSONAL', 'TC,Malee,D2 (1),D3 (1)', 'TC,Somsri,D2 (3)']])
})

test('files without a number are counted', async () => {
  const uploads = [
    { ...upload('2', '2.0'), uploadList: [{ documentId: 'F1' }, { documentId: 'F2' }] },
  ]
  const group = { groupCode: 'DOCUMENT_PERSONAL', documentsList: [document('2')], uploads }
  const { holder } = await open({ inquiryUploadDocument: [{ data: { documents: [group] } }] })
  expect(read(holder)).toEqual([['PERSONAL', 'TM,,D2 (2)']])
})

test('the customer reads whose documents have how many files', async () => {
  expect(read((await open()).holder)).toEqual([
    ['PERSONAL', 'TM,,D2 (1)', 'TO,Somchai,D2 (3)'],
    ['INCOME', ','],
  ])
  const { holder } = await open({}, ['DOCUMENT_APPRAISAL'], 'C')
  expect(read(holder)).toEqual([
    ['APPRAISAL', ',,D1 (2)'],
    ['PERSONAL', 'TM,,D2 (1)', 'TO,Somchai,D2 (3)'],
  ])
})

test.each([
  [undefined, '3'],
  [['DOCUMENT_INCOME' as const], '4'],
])('one login submits once, for the groups %j as %s', async (followUp, fileType) => {
  const { submit, submissions, sent, page } = await open({}, followUp)
  await submit(false)
  expect(submissions()).toEqual([])
  await submit()
  expect(submissions()).toHaveLength(1)
  expect(submissions()[0]).toContain(`productType: "NEW_HOME", fileType: "${fileType}"`)
  expect(sent('http').at(-1)?.headers).toMatchObject({ 'Api-Auth': 'token 1' })
  expect(page().name).toBe('VoskDocumentsSubmittedPage')
})

test('who has left before their login came goes on with its token, and submits nothing', async () => {
  const { holder, journey, sent, call, submissions } = await open()
  void holder.submit()
  await expect.poll(() => sent('pelliqaLoginEvent')).toHaveLength(1)
  holder.end()
  call('vosk', 'loginStatusEvent', { loginStatus: true, apiAuth: 'new token' })
  await new Promise((resolve) => setTimeout(resolve))
  await journey.api.call(inquiryDocumentsSubmitted, { applicationId: 'A1', leadsAppId: 'L1' })
  expect(sent('http').at(-1)?.headers).toMatchObject({ 'Api-Auth': 'new token' })
  expect(submissions()).toEqual([])
})

const submitted = (submittedDatetime?: string) => ({ data: { submittedDatetime } })
const [first, further] = [submitted('2026-12-30 09:41'), submitted('2026-12-31 09:41')]

test.each<[string, GroupCode[] | undefined, Answers[string], number]>([
  ['has the documents', undefined, [first], 1],
  ['doesn’t have them', undefined, [submitted()], 2],
  ['has only the earlier ones', ['DOCUMENT_INCOME'], [first], 2],
  ['has the further ones', ['DOCUMENT_INCOME'], [first, further], 1],
])(
  'after a lost answer the bank is asked at once: it %s',
  async (_case, followUp, inquiryDocumentsSubmitted, times) => {
    const { submit, submissions, page } = await open(
      { postSubmitDocument: ['timeout', {}], inquiryDocumentsSubmitted },
      followUp,
    )
    await submit()
    expect(page().name).toBe(times === 1 ? 'VoskDocumentsSubmittedPage' : undefined)
    if (times === 2) await submit()
    expect(submissions()).toHaveLength(times)
    expect(page().name).toBe('VoskDocumentsSubmittedPage')
  },
)

test('further documents that arrive late aren’t handed in again from a page that another link opens', async () => {
  const followUp: GroupCode[] = ['DOCUMENT_INCOME']
  const { holder, submit, submissions, journey, call } = await open(
    { postSubmitDocument: ['timeout'], inquiryDocumentsSubmitted: [first, first, further] },
    followUp,
  )
  await submit()
  const { settings, api, application } = journey
  const known = { ...settings, api: { ...settings.api, token: api.token } }
  const next = new VoskJourney(journey, known, 'staging')
  next.begin(application)
  const again = new VoskReviewAttachedDocumentHolder(next, holder.input)
  await again.start()
  const submission = again.submit()
  call('vosk', 'loginStatusEvent', { loginStatus: true, apiAuth: 'token' })
  await submission
  expect(next.overlay.popup.value).toBeUndefined()
  expect(submissions()).toHaveLength(1)
})

test('what the bank has got on a broken line is never sent again', async () => {
  const { submit, submissions, page } = await open({
    postSubmitDocument: ['timeout'],
    inquiryDocumentsSubmitted: ['offline', first],
  })
  await submit()
  expect(page().name).toBe('VoskLoanStatusTrackingPage')
  await submit()
  expect(page().name).toBe('VoskDocumentsSubmittedPage')
  expect(submissions()).toHaveLength(1)
})

test('after a change on a broken line the customer sees what the bank has before they submit', async () => {
  const answer = { data: { documents } }
  const { holder, submit, submissions, operations, journey, page, press } = await open({
    inquiryUploadDocument: [answer, 'offline', answer],
  })
  void journey.navigator.push(() => null, {})
  const editing = holder.edit('DOCUMENT_INCOME')
  await expect.poll(() => page().name).toBe('VoskUploadDocumentPage')
  page().done()
  await press()
  await editing
  await holder.submit()
  expect(operations()).toEqual(Array(3).fill('inquiryUploadDocument'))
  await submit()
  expect(submissions()).toHaveLength(1)
})

/** A document that is needed, with its file or without one. */
function needed(documentId?: string) {
  const documentsList = [{ ...document('2'), mandatoryFlag: '1' }]
  const uploads = documentId && [{ ...upload('2', '1'), uploadList: [{ documentId }] }]
  // Nobody was asked for the other one.
  const other = { groupCode: 'DOCUMENT_INCOME', documentsList }
  return {
    data: { documents: [{ groupCode: 'DOCUMENT_PERSONAL', documentsList, uploads }, other] },
  }
}

test('who has taken away a document that is needed is led back to it before they hand all in', async () => {
  const { holder, submit, submissions, journey, page } = await open({
    inquiryUploadDocument: [needed('F1'), needed(), needed('F2')],
  })
  journey.add({ borrowerType: 'M' })
  void journey.navigator.push(() => null, {})
  const editing = holder.edit('DOCUMENT_PERSONAL')
  page().done()
  await editing
  const led = holder.submit()
  await expect.poll(page).toMatchObject({ groupCode: 'DOCUMENT_PERSONAL', reviewed: true })
  page().done()
  await led
  await submit()
  expect(submissions()).toHaveLength(1)
})

test('who has gone back meanwhile, and comes to the review anew, is led there too', async () => {
  const { holder, journey, page } = await open({ inquiryUploadDocument: [needed()] })
  journey.add({ borrowerType: 'M' })
  void holder.submit()
  await expect.poll(page).toMatchObject({ groupCode: 'DOCUMENT_PERSONAL', reviewed: true })
})

const asking = (...documentsList: object[]) => ({
  documents: [{ groupCode: 'DOCUMENT_INCOME', documentsList }],
})
const unknown = { documents: [{ groupCode: 'DOCUMENT_NEW', documentsList: [document('4')] }] }

test.each([
  [undefined, 'ไม่สามารถดำเนินการต่อได้'],
  [asking(), 'ไม่สามารถดำเนินการต่อได้'],
  [unknown, 'ไม่สามารถดำเนินการต่อได้'],
  [asking(document('4', 'C')), 'ยังขาดเอกสารของผู้กู้ร่วม'],
])('with %j there is nothing to hand in: %s', async (data, title) => {
  const { journey, press } = testVosk({ inquiryUploadDocument: [{ data }] })
  const done = vi.fn()
  const holder = new VoskReviewAttachedDocumentHolder(journey, { done })
  const opening = holder.start()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe(title)
  await press()
  await opening
  expect([holder.wanted.value, done.mock.calls.length]).toEqual([undefined, 1])
})
