/*
 * Plays the review of a document against scripted answers of the bank, from sending the files to
 * handing in the document. open builds the holder with two files, and press submits and answers
 * the popup if one appears. The tests then check where the customer ends up: on the success page,
 * back at the form through done, or out of the upload through leave. Where an answer is lost, they
 * also count submissions, since a document that the bank may have must not be sent again unasked.
 */
import { expect, test, vi } from 'vitest'
import { type Answers, doneOrAsked } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneUploadReviewHolder } from './CorvaneUploadReviewHolder'

const category = 'House Registration'
/**
 * The bank's summary for this category. The tests give 1 for a document that has arrived and 0 for
 * one that hasn't.
 */
const pending = (pendingForApproval: number) => ({
  data: [{ documentCategory: category, pendingForApproval, approved: 0 }],
})

/**
 * Answers are listed by operation, in the order in which the calls get them. The capital ending of
 * a.JPG checks that the case of an ending doesn't matter for the content type.
 */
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
    /** The customer submits, and reads what they are told if it fails. */
    press: async () => {
      const { popup } = host.journey.overlay
      // Not awaited at once, because submit may itself be waiting for the popup's answer, and the
      // test would then hang. doneOrAsked waits for either; without a popup, told stays undefined.
      const submission = holder.submit(['F1'])
      await doneOrAsked(submission, host.journey)
      const told = popup.value?.title
      popup.value?.answer('primary')
      await submission
      return told
    },
    // An attempt that timed out counts too.
    submissions: () => host.operations().filter((name) => name === 'UploadDocument').length,
    events: () => host.sent('firebaseEvent').map(({ eventName }) => eventName),
  }
}

const ids = (...all: string[]) => all.map((documentId) => ({ data: { documentId } }))

test('a document is handed in when the bank has each of its files', async () => {
  const { holder, states, documents, page, sent } = open({
    TempUpload: ['offline', ...ids('F2', 'F1')],
  })
  // a.JPG gets 'offline' and b.pdf gets F2. Sending a.JPG again gets F1, and the ids then stand in
  // the order of the files, F1 before F2, not in the order of arrival. Until each file is sent,
  // documentIds is undefined.
  await holder.start()
  expect([states(), holder.set.documentIds]).toEqual([['failed', 'sent'], undefined])
  const [file] = holder.set.uploads.value
  if (file) await holder.set.again(file.file)
  expect(holder.set.documentIds).toEqual(['F1', 'F2'])

  // The file is the last part of each form. The third form is the second attempt at a.JPG, with
  // its bytes unchanged.
  const forms = sent('http').map(({ form }) => (form as Record<string, unknown>[]).at(-1))
  expect(forms).toMatchObject([
    { fileName: expect.stringMatching(/^\d+\.JPG$/), contentType: 'image/jpg' },
    { fileName: expect.stringMatching(/^\d+\.pdf$/), contentType: 'image/pdf' },
    { contentType: 'image/jpg', bytes: new Uint8Array([1, 2]) },
  ])
  await holder.submit(['F1', 'F2'])
  // Metadata that the document lacks, such as vehicleType, is left out of the query, while the
  // fixed values are filled in.
  expect(documents().at(-1)).toMatch(
    /documentIds: \["F1", "F2"\], metadata: \{ documentName: "document_upload.pdf", reuseFlag: "YES", idNumber: "\d+", issueDate: "9999-01-01T00:00:00\+07:00", countryCode: "TH", documentCode: "000809", houseRegistrationNumber: 1234567890 \}/,
  )
  expect(page().name).toBe('CorvaneUploadSuccessPage')
})

test('a file that can’t be sent is taken out, and the last one leads back to the form', async () => {
  const { holder, done } = open({ TempUpload: ['offline', ...ids('F2')] })
  await holder.start()
  // Without the failed file the set is complete with F2 alone, and done isn't called yet. It is
  // called once the last file goes.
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
  // The first submission times out and the summary fails too, so the bank may have the document:
  // back calls leave(true), not done. The second press asks, fails again and sends nothing. The
  // third gets an answer: with 1 pending it ends in success after one submission, with 0 it sends
  // a second one.
  const { holder, press, submissions, page, done, leave } = open({
    UploadDocument: ['timeout', {}],
    UploadedDocumentsSummary: [{ code: 1999 }, { code: 1999 }, pending(there)],
  })
  await press()
  holder.back()
  expect([leave.mock.calls, done.mock.calls]).toEqual([[[true]], []])
  // As long as the bank doesn't tell, nothing is sent.
  await press()
  expect(submissions()).toBe(1)
  await press()
  expect(submissions()).toBe(sent)
  expect(page().name).toBe('CorvaneUploadSuccessPage')
})

test('after a lost car’s registration, a motorcycle’s isn’t sent before the bank is asked', async () => {
  // The bank's summary has one category for both vehicles, so an open question about the car has
  // to hold back the motorcycle as well, though type and metadata differ.
  const vehicle = (documentType: string, vehicleType: string) => ({
    category: 'Vehicle Registration' as const,
    documentType,
    metadata: { documentCode: '', vehicleType },
    details: [],
  })
  const { holder, press, submissions } = open({
    UploadDocument: ['timeout', {}],
    UploadedDocumentsSummary: [{ code: 1999 }],
  })
  holder.input.document = vehicle('carRegistration', 'รถยนต์')
  await press()
  holder.input.document = vehicle('motorcycleRegistration', 'รถจักรยานยนต์')
  await press()
  expect(submissions()).toBe(1)
})

test('a document that arrives late is found, though the bank refuses it a second time', async () => {
  // The first press times out and finds 0 pending. The second asks again, still finds 0 and sends,
  // and is refused; the summary after that shows 1 pending, which counts as success.
  const { press, submissions, page } = open({
    UploadDocument: ['timeout', { code: 1899 }],
    UploadedDocumentsSummary: [pending(0), pending(0), pending(1)],
  })
  await press()
  await press()
  expect(submissions()).toBe(2)
  expect(page().name).toBe('CorvaneUploadSuccessPage')
})

test.each([
  ['the bank refuses it', { code: 1899 }, []],
  ['the phone has no line', 'offline' as const, ['cvn_doc_upload_failure']],
  ['the answer is lost and the bank has none', 'timeout' as const, ['cvn_doc_upload_failure']],
])('when %s, nothing is lost: the way back leads to the form', async (_case, answer, noted) => {
  // In the last case the summary answers with 0 pending, so the bank is known to have nothing and
  // back may call done. That differs from a summary that fails, where back leaves the upload. A
  // plain refusal notes no event.
  const { holder, press, events, done, leave } = open({
    UploadDocument: [answer],
    UploadedDocumentsSummary: [pending(0)],
  })
  expect(await press()).toBe('กรุณาลองอีกครั้ง')
  expect(events()).toEqual(noted)
  holder.back()
  expect([done.mock.calls.length, leave.mock.calls.length]).toEqual([1, 0])
})
