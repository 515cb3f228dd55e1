import { always, list, maybe, mutation, query, record, text } from '../../../api/operation'
import { addressArgument, addressData } from '../../address/VoskAddress'
import { labelList } from '../../parts/labels'
import { commonList } from '../../parts/lists'
import { coded, texts } from '../../parts/schemas'

export const inquiryOccupationInformation = query(
  'inquiryOccupationInformation',
  { applicationId: text, productType: text },
  record({
    labelList,
    occupationGroupList: maybe(list(record(texts('value', 'code', 'sortOrder')))),
    occupation: maybe(
      record({
        ...texts('groupCode', 'groupDesc'),
        ...texts('code', 'description', 'isicCode', 'customerGroupCode'),
      }),
    ),
    position: coded,
    employmentStatus: coded,
    employmentChar: coded,
    sourceOfIncome: maybe(record(texts('countryCode', 'countryName'))),
    workAddress: maybe(addressData),
    businessType: maybe(record(texts('businessCode', 'businessDesc', 'materialPercent'))),
    company: maybe(record(texts('code', 'name'))),
    ...texts('companyPhone', 'packageLoanFlag'),
    ...texts('monthlyIncome', 'extraMonthlyIncome', 'shareholder'),
  }),
)

export const postOccupationInformation = mutation('postOccupationInformation', {
  applicationId: text,
  occupation: record({ groupCode: text, code: text, isicCode: text, customerGroupCode: text }),
  positionCode: text,
  employmentStatusCode: text,
  employmentCharCode: text,
  sourceOfIncomeCountryCode: text,
  companyName: text,
  companyCode: text,
  companyPhone: text,
  businessTypeCode: text,
  workAddress: addressArgument,
  yearsOfBusinessExpCurrent: text,
  monthsOfBusinessExpCurrent: text,
  yearsOfBusinessExp: text,
  monthsOfBusinessExp: text,
  monthlyIncome: text,
  extraMonthlyIncome: text,
  shareholder: text,
  isConfirmStage: always('Y'),
  materialPercent: text,
  isReferral: text,
  packageLoanCode: always(''),
})

export const inquiryOccupations = query(
  'inquiryOccupations',
  { occupationGroup: text },
  maybe(
    record({
      jobs: maybe(
        list(
          record({
            ...texts('occupationCode', 'occupationDescription', 'isicCode', 'customerGroupCode'),
            ...texts('sortSequence', 'recommendFlag', 'recommendOrder'),
          }),
        ),
      ),
    }),
  ),
)

export const inquiryJobPositions = query(
  'inquiryJobPositions',
  {},
  maybe(
    record({
      jobPositionsList: maybe(list(record(texts('jobPositionCode', 'jobPositionDesc')))),
    }),
  ),
)

export const inquiryEmploymentStatus = query('inquiryEmploymentStatus', {}, commonList)

export const inquiryEmploymentCharacteristics = query(
  'inquiryEmploymentCharacteristics',
  {},
  commonList,
)

export const inquiryCompany = query(
  'inquiryCompany',
  {},
  maybe(
    record({
      companyList: maybe(
        list(record({ companyCode: text, companyName: text, topCompanyFlag: maybe(text) })),
      ),
    }),
  ),
)
