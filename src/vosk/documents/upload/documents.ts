import type { DataOf } from '../../../api/operation'
import { byOrder } from '../../parts/byOrder'
import type { Application } from '../../VoskJourney'
import type { inquiryUploadDocument } from './operations'

export type Wanted = NonNullable<DataOf<typeof inquiryUploadDocument.data>>
export type Group = NonNullable<Wanted['documents']>[number]
export type Document = NonNullable<Group['documentsList']>[number]

/** The groups in the order in which the customer goes through them. */
export const groupCodes = ['DOCUMENT_APPRAISAL', 'DOCUMENT_PERSONAL', 'DOCUMENT_INCOME'] as const
export type GroupCode = (typeof groupCodes)[number]

export const groupTitles: Record<GroupCode, string> = {
  DOCUMENT_APPRAISAL: 'เอกสารหลักประกัน',
  DOCUMENT_PERSONAL: 'เอกสารยืนยันตัวตน',
  DOCUMENT_INCOME: 'เอกสารรับรองรายได้',
}

/** One document that the customer is about to send, and what the bank says about its files. */
export interface Request {
  document: Document
  groupCode: GroupCode
  /** The groups of which the bank wants more, when it isn't the first time. */
  followUp?: readonly GroupCode[] | undefined
  wanted: Wanted
}

/** Whether the bank asks for anything. */
export function asksForAny(wanted: Wanted | undefined) {
  return wanted?.documents?.some(({ documentsList }) => documentsList?.length) === true
}

/** Photographs of the place of business are taken there. */
export function isOfBusiness({ documentCode }: Document) {
  return documentCode === '4107' || documentCode === '4507'
}

/** What the bank has of a document. Several people may have to send the same one. */
function uploadOf({ uploads }: Group, { documentCode, refNo = '' }: Document) {
  return uploads?.find(
    (upload) => upload.documentCode === documentCode && (upload.refNo ?? '') === refNo,
  )
}

/** All files that the bank has got. */
export function allFilesOf(wanted: Wanted | undefined) {
  const uploads = wanted?.documents?.flatMap(({ uploads }) => uploads ?? []) ?? []
  return uploads.flatMap(({ uploadList }) => uploadList ?? [])
}

export function filesOf(group: Group, document: Document) {
  return uploadOf(group, document)?.uploadList ?? []
}

/** How many files the bank has of a document. It may list them without their number, or tell that alone. */
export function countOf(group: Group, document: Document) {
  const { uploadList = [], totalUpload = 0 } = uploadOf(group, document) ?? {}
  return Math.max(uploadList.length, totalUpload)
}

/** The files that the bank has got of a document since the customer was about to send one. */
export function newFilesOf({ document, wanted }: Request, now: Wanted | undefined) {
  const files = (wanted?: Wanted) =>
    wanted?.documents?.flatMap((group) => filesOf(group, document)) ?? []
  const known = files(wanted).map(({ documentId }) => documentId)
  return files(now).filter(({ documentId }) => !known.includes(documentId))
}

/** Any of these proves the same. */
const alike = ['3101', '3102', '3103']

/** What the customer sends of a group. A co-borrower sends for nobody else. */
export function sectionsToSend({ documentsList = [] }: Group, isCoBorrower: boolean) {
  return isCoBorrower ? sectionsByTitle(documentsList) : sectionsByPerson(documentsList, 'MO')
}

/** The documents that keep the customer from going on. */
export function missingOf(group: Group, isCoBorrower: boolean) {
  const documents = sectionsToSend(group, isCoBorrower).flatMap((section) => section.documents)
  const without = documents.filter((document) => !countOf(group, document))
  const isAlike = ({ documentCode }: Document) => alike.includes(documentCode ?? '')
  const none = documents.filter(isAlike).every((document) => without.includes(document))
  const first = without.find(isAlike)
  return without.filter((document) =>
    isAlike(document) ? none && document === first : document.mandatoryFlag === '1',
  )
}

interface Section<Item> {
  title: string
  /** The name of the person whose documents they are, where it's told. */
  owner: string
  documents: Item[]
}

/**
 * The customer's own documents, then those of a co-borrower, then those of others, person by person. `named` are
 * those who stand apart under their names.
 */
export function sectionsByPerson<Item extends Partial<Document>>(
  documents: Item[],
  types = 'MCO',
  named = 'O',
) {
  const people = Array.from(types).flatMap((type) =>
    byOrder(
      documents.filter((document) => document.type === type),
      ({ typeSequence }) => typeSequence,
    ),
  )
  return sections(people, ({ type = '', ownerName }) => (named.includes(type) && ownerName) || '')
}

export function sectionsByTitle<Item extends Partial<Document>>(documents: Item[]) {
  return sections(
    byOrder(documents, ({ sortSequence }) => sortSequence),
    () => '',
  )
}

function sections<Item extends Partial<Document>>(
  documents: Item[],
  ownerOf: (document: Item) => string,
) {
  const found = new Map<string, Section<Item>>()
  for (const document of documents) {
    const { groupDescription: title = '', refNo } = document
    const owner = ownerOf(document)
    const key = JSON.stringify([title, owner, owner && refNo])
    const section = found.get(key) ?? { title, owner, documents: [] }
    found.set(key, section)
    section.documents.push(document)
  }
  return [...found.values()]
}

/** What the documents' list says of the appraisal of the home. */
export type Appraisal = Partial<Pick<Wanted, 'mfFlag' | 'isScheduleFlag'>>

interface Way extends Appraisal, Pick<Application, 'borrowerType' | 'productType' | 'isReferral'> {
  /** The groups of which the bank wants more, when it isn't the first time. */
  followUp: readonly GroupCode[] | undefined
}

/** What follows a group: another one, the day of the appraisal, or the review. */
export function nextAfter(
  code: GroupCode,
  { followUp, borrowerType, productType, isReferral, mfFlag, isScheduleFlag }: Way,
): GroupCode | 'schedule' | 'review' {
  if (followUp) {
    const later = groupCodes.slice(groupCodes.indexOf(code) + 1)
    return later.find((group) => followUp.includes(group)) ?? 'review'
  }
  if (borrowerType !== 'M') return code === 'DOCUMENT_PERSONAL' ? 'DOCUMENT_INCOME' : 'review'
  if (code === 'DOCUMENT_APPRAISAL') {
    const visited = mfFlag === '0' || productType === 'VLEQ'
    return visited && isScheduleFlag !== '1' ? 'schedule' : 'DOCUMENT_PERSONAL'
  }
  return code === 'DOCUMENT_PERSONAL' && isReferral === '1' ? 'DOCUMENT_INCOME' : 'review'
}
