import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneUploadReviewHolder } from './CorvaneUploadReviewHolder'

const category = 'House Registration'
const pending = (pendingForApproval: number) => ({
  data: [{ documentCategory: category, pendingForApproval, approved: 0 }],
})

function open(answers: Answers, names = ['a.JPG', 'b.pdf']) {
  const host = testCorvane(answers)
  const [done, leave] = [vi.fn(), vi.fn()]
  const holder = new CorvaneUploadReviewHolder(host.journey, {
    customerId: 'C1',
    productId: 'P1',
    coinsToEarn: 30,
    document: {
      category,
      documentType: 'houseRegistration',
      metadata: { documentCode: '000809', houseRegistrationNumber: 1234567890 },
      details: [],
    },
    files: names.map((name) => ({ name, bytes: new Uint8Array([1, 2]) })),
    leave,
    done,
  })
  return {
    ...host,
    holder,
    done,
    leave,
    states: () => holder.set.uploads.value.map(({ state }) => state),
    events: () => host.sent('firebaseEvent').map(({ eventName }) => eventName),
  }
}

const ids = (...all: string[]) => all.map((documentId) => ({ data: { documentId } }))

test('a document is handed in when the bank has each of its files', async () => {
  const { holder, states, documents, page, sent } = open({
    TempUpload: ['offline', ...ids('F2', 'F1')],
  })
  await holder.start()
  expect([states(), holder.set.documentIds]).toEqual([['failed', 'sent'], undefined])
  const [file] = holder.set.uploads.value
  if (file) await holder.set.again(file.file)
  expect(holder.set.documentIds).toEqual(['F1', 'F2'])

  const forms = sent('http').map(({ form }) => (form as Record<string, unknown>[]).at(-1))
  expect(forms).toMatchObject([
    { fileName: expect.stringMatching(/^\d+\.JPG$/), contentType: 'image/jpg' },
    { fileName: expect.stringMatching(/^\d+\.pdf$/), contentType: 'image/pdf' },
    { contentType: 'image/jpg', bytes: new Uint8Array([1, 2]) },
  ])
  await holder.submit(['F1', 'F2'])
  expect(documents().at(-1)).toMatch(
    /documentIds: \["F1", "F2"\], metadata: \{ documentName: "document_upload.pdf", reuseFlag: "YES", idNumber: "\d+", issueDate: "9999-01-01T00:00:00\+07:00", countryCode: "TH", documentCode: "000809", houseRegistrationNumber: 1234567890 \}/,
  )
  expect(page().name).toBe('CorvaneUploadSuccessPage')
})

test('a file that can’t be sent is taken out, and the last one leads back to the form', async () => {
  const { holder, done } = open({ TempUpload: ['offline', ...ids('F2')] })
  await holder.start()
  const [a, b] = holder.input.files
  if (a) holder.remove(a)
  expect([holder.set.documentIds, done.mock.calls.length]).toEqual([['F2'], 0])
  if (b) holder.remove(b)
  expect(done).toHaveBeenCalledOnce()
})

test.each([
  ['is there', 1, 1],
  ['isn’t there', 0, 2],
])('after a time-out the bank is asked first: a document that %s', async (_case, there, sent) => {
  const { holder, journey, operations, page, done, leave } = open({
    UploadDocument: ['timeout', {}],
    UploadedDocumentsSummary: [{ code: 1999 }, pending(there)],
  })
  const press = async () => {
    const submission = holder.submit(['F1'])
    await Promise.race([submission, expect.poll(() => journey.overlay.popup.value).toBeDefined()])
    journey.overlay.popup.value?.answer('primary')
    await submission
  }
  await press()
  holder.back()
  expect([leave.mock.calls, done.mock.calls]).toEqual([[[true]], []])
  // As long as the bank doesn't tell, nothing is sent.
  await press()
  expect(operations().filter((name) => name === 'UploadDocument')).toHaveLength(1)
  await press()
  expect(operations().filter((name) => name === 'UploadDocument')).toHaveLength(sent)
  expect(page().name).toBe('CorvaneUploadSuccessPage')
})

test('a refusal is told, and leaves the files where they are', async () => {
  const { holder, journey, events, done } = open({ UploadDocument: [{ code: 1899 }] })
  void holder.submit(['F1'])
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  expect(events()).toEqual([])
  holder.back()
  expect(done).toHaveBeenCalledOnce()
})
