import { expect, test } from 'vitest'
import { type Document, type GroupCode, missingOf, nextAfter, sectionsByPerson } from './documents'

const document = (documentCode: string, mandatoryFlag = '1', refNo = '1') =>
  ({ documentCode, mandatoryFlag, refNo }) as Document

/** A group of documents, with a file for each that is named by code and person. */
function missing(documents: Document[], ...having: string[]) {
  const uploads = having.map((name) => {
    const [documentCode, refNo = '1'] = name.split(' ')
    return { documentCode, refNo, uploadList: [{ documentId: 'F', fileName: 'a.jpg' }] }
  })
  const group = { groupCode: 'G', documentsList: documents, uploads } as never
  return missingOf(group, true).map(({ documentCode, refNo }) => `${documentCode} ${refNo}`)
}

test('the customer goes on once every document that is needed has a file', () => {
  const two = [document('1101'), document('1102', '0')]
  expect(missing(two)).toEqual(['1101 1'])
  expect(missing(two, '1101')).toEqual([])
  // A file of somebody else is no file of theirs.
  const same = [document('2101', '1', '1'), document('2101', '1', '2')]
  expect(missing(same, '2101 2')).toEqual(['2101 1'])
  // Whose it is may be left out in one place, and be empty in the other.
  expect(missing([{ ...document('1101'), refNo: undefined }], '1101 ')).toEqual([])
  // One proof of an income is enough.
  const proofs = [document('3101'), document('3102', '0'), document('3103', '0')]
  expect(missing(proofs)).toEqual(['3101 1'])
  expect(missing(proofs, '3102')).toEqual([])
})

test('documents are told person by person, the customer first', () => {
  const one = (type: string, groupDescription: string, ownerName = '', refNo = '1') => {
    return { type, groupDescription, ownerName, refNo }
  }
  const sections = sectionsByPerson([
    one('O', 'คู่สมรส', 'Somchai', '2'),
    one('C', 'ผู้กู้ร่วม'),
    one('M', 'ผู้กู้หลัก'),
    one('O', 'คู่สมรส', 'Somsri', '3'),
    one('O', 'คู่สมรส', 'Somchai', '2'),
  ])
  expect(sections.map(({ title, owner, documents }) => [title, owner, documents.length])).toEqual([
    ['ผู้กู้หลัก', '', 1],
    ['ผู้กู้ร่วม', '', 1],
    ['คู่สมรส', 'Somchai', 2],
    ['คู่สมรส', 'Somsri', 1],
  ])
})

const [home, person, income] = [
  'DOCUMENT_APPRAISAL',
  'DOCUMENT_PERSONAL',
  'DOCUMENT_INCOME',
] as const

test.each<[GroupCode, string, object, GroupCode[] | undefined, string]>([
  [home, 'M', { mfFlag: '0' }, undefined, 'schedule'],
  [home, 'M', { mfFlag: '1', productType: 'VLEQ' }, undefined, 'schedule'],
  [home, 'M', { mfFlag: '0', isScheduleFlag: '1' }, undefined, person],
  [home, 'M', { mfFlag: '1' }, undefined, person],
  [person, 'M', { isReferral: '1' }, undefined, income],
  [person, 'M', { isReferral: '0' }, undefined, 'review'],
  [person, 'C', {}, undefined, income],
  [income, 'C', {}, undefined, 'review'],
  // What no rule speaks of ends at the review.
  [home, 'C', {}, undefined, 'review'],
  [home, 'M', { mfFlag: '0' }, [home, income], income],
  [income, 'M', {}, [person], 'review'],
])('after %s of %s with %o and %j comes %s', (code, borrowerType, wanted, followUp, next) => {
  const facts = { productType: 'NEW_HOME', isReferral: '', isScheduleFlag: '', mfFlag: '' }
  expect(nextAfter(code, { ...facts, ...wanted, borrowerType, followUp })).toBe(next)
})
