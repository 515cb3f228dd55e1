import * as v from 'valibot'
import { list, maybe, mutation, query, record, text } from '../../../api/operation'
import { labelList } from '../../parts/labels'
import { day, texts } from '../../parts/schemas'

/** What the bank keeps of an owner, and of whom they are married to with the address. */
const parts = [
  'ownershipId',
  'title',
  'firstName',
  'lastName',
  'birthDate',
  'refDocument',
  'refNo',
  'relationship',
  'ownership',
  'spouseStatus',
  'spouseTitle',
  'spouseFirstName',
  'spouseLastName',
  'spouseBirthDate',
  'spouseRefDocument',
  'spouseRefNo',
  'floorNumber',
  'unitNumber',
  'addressNumber',
  'addressVillage',
  'addressMoo',
  'addressTrok',
  'addressSoi',
  'addressThanon',
  'addressDistrict',
  'addressSubdistrict',
  'addressProvince',
  'addressCountryCode',
  'addressZipCode',
] as const

const ownerData = record({
  ...texts(...parts, 'relationshipDisplay', 'maritalDisplay'),
  birthDate: day,
  spouseBirthDate: day,
})

export type Owner = Partial<v.InferOutput<typeof ownerData>>

/** Who owns the home by now, and the kinds of ownership that there are. */
export const inquiryCollateralOwnership = query(
  'inquiryCollateralOwnership',
  { productType: text, applicationId: text },
  record({
    collateralOwnershipList: maybe(list(ownerData)),
    ...texts('maxCollateralOwnership', 'maxCollateralOwnershipWithFamily', 'collateralOwnership'),
    labelList,
    commonList: maybe(list(record(texts('groupName', 'typeCode', 'nameType', 'sortOrder')))),
  }),
)

/** What isn't known goes out empty. */
const part = v.nullish(text, '')
const ownerArgument = record(v.entriesFromList(parts, part))

export const postCollateralOwnership = mutation('postCollateralOwnership', {
  applicationId: text,
  collateralOwnership: text,
  collateralOwnershipList: list(ownerArgument),
})

/** What the page of one owner says and offers. */
export const inquiryCollateralOwnershipDetail = query(
  'inquiryCollateralOwnershipDetail',
  { productType: text },
  record({
    titleList: maybe(list(record(texts('shortPrefixTh')))),
    commonList: maybe(list(record(texts('typeCode', 'nameType', 'sortOrder')))),
    labelList,
  }),
)
