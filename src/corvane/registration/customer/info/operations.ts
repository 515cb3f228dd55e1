import {
  integer,
  list,
  maybe,
  number,
  query,
  record,
  text,
  textOrNull,
} from '../../../../api/operation'
import { address, incomeSources, occupation } from '../profile'

const optional = maybe(text)

/** What the bank knows of the customer, and what they have told it in earlier visits. */
export const getCustomerInfo = query(
  'getCustomerInfo',
  { custInfoDraftId: text },
  record({
    custInfoDraftId: text,
    titleTh: optional,
    firstNameTh: text,
    middleNameTh: optional,
    lastNameTh: text,
    mobileNumbers: list(text),
    selectedMobileNumber: optional,
    email: text,
    gender: text,
    workPhoneNumber: optional,
    workAddress: maybe(address),
    registeredAddress: maybe(address),
    contactAddress: maybe(address),
    occupation,
    privacyConsent: record({ content: text }),
    incomeInfo: maybe(
      record({
        incomeFlag: maybe(number),
        sourceOfIncome: maybe(incomeSources),
        minIncome: maybe(number),
        maxIncome: maybe(number),
      }),
    ),
  }),
)

export const getEmploymentCharacteristicList = query(
  'getEmploymentCharacteristicList',
  {},
  record({
    employmentCharacteristicList: list(
      record({
        employmentCharacteristicCode: text,
        employmentCharacteristicDescEn: text,
        employmentCharacteristicDescTh: text,
        employmentCharacteristicDisplayOrder: number,
        employmentCharacteristicParent: maybe(number),
        employmentCharacteristicIsSelected: text,
      }),
    ),
  }),
)

export const getEmploymentStatusList = query(
  'getEmploymentStatusList',
  {},
  record({
    employmentStatusList: list(
      record({
        employmentStatusCode: text,
        employmentStatusDescEn: text,
        employmentStatusDescTh: text,
        employmentCharacteristicReq: text,
        employmentStatusDisplayOrder: integer,
      }),
    ),
  }),
)

export const getOccupationSubTypeList = query(
  'getOccupationSubTypeList',
  { parentOccupationCode: textOrNull },
  record({
    occupationSubtypeList: maybe(
      list(
        record({
          occupationSubtypeCode: text,
          occupationSubtypeDescTh: text,
          occupationSubtypeDescEn: optional,
          occupationSubtypeDetailReq: optional,
          sortSequence: optional,
          occupationCode: text,
        }),
      ),
    ),
  }),
)

export const getCountryList = query(
  'getCountryList',
  {},
  record({
    countryList: list(record({ countryCode: text, countryDescTh: text, countryDescEn: text })),
  }),
)

/** Occupations, and apart from them what the bank makes of each. */
export const getOccupationList = query(
  'getOccupationList',
  {},
  record({
    occupationList: list(
      record({
        occupationCode: text,
        occupationDescTh: text,
        occupationDescEn: text,
        occupationSubTypeReq: text,
      }),
    ),
    occupationRDTList: maybe(
      list(
        record({
          occupationCode: text,
          occupationDescTh: text,
          occupationDescEn: text,
          occupationRDTCode: text,
          occupationRDTDescTh: text,
          occupationRDTDescEn: optional,
          employmentStatusFlag: text,
          employmentCharacteristicFlag: text,
          employmentDefaultCode: optional,
        }),
      ),
    ),
  }),
)

export const getBusinessTypeList = query(
  'getBusinessTypeList',
  {},
  record({
    businessTypeList: list(
      record({ businessCode: text, businessDescTh: text, businessDescEn: text }),
    ),
  }),
)

/** The titles that go with a gender. */
export const getTitleList = query(
  'getTitleList',
  {},
  record({
    titleList: list(
      record({ longPrefixTh: text, longPrefixEn: text, shortPrefixTh: text, shortPrefixEn: text }),
    ),
  }),
)
