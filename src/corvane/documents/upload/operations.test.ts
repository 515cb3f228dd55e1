/*
 * Checks that a reply with neither code nor message in its status still reads as a success.
 */
import { expect, test } from 'vitest'
import { readReply } from '../../../api/readReply'
import { usualStatus } from '../../../api/status'
import { TempUpload, UploadDocument, UploadedDocumentsSummary } from './operations'

test.each([
  { operation: UploadedDocumentsSummary, data: [{ documentCategory: 'House Registration' }] },
  { operation: TempUpload, data: { documentId: 'F1' } },
  { operation: UploadDocument, data: undefined },
])('the bank may say nothing of a success: $operation.name', ({ operation, data }) => {
  // JSON.stringify drops a key whose value is undefined, so the case of UploadDocument reads a
  // reply without any data key.
  const body = { data: { [operation.name]: { status: { code: null, message: null }, data } } }
  expect(readReply(JSON.stringify(body), operation, usualStatus)).toMatchObject({ ok: true, data })
})
