import { list, maybe, mutation, query, record, text } from '../../../api/operation'
import { addressArgument, addressData } from '../../address/VoskAddress'
import { labelList } from '../../parts/labels'
import { commonList } from '../../parts/lists'

const described = maybe(record({ code: maybe(text), description: maybe(text) }))

export const inquiryOccupationInformation = query(
  'inquiryOccupationInformation',
  { applicationId: text, productType: text },
  record({
    labelList,
    occupationGroupList: maybe(
      list(record({ value: maybe(text), code: maybe(text), sortOrder: maybe(text) })),
    ),
    occupation: maybe(
      record({
        groupCode: maybe(text),
        groupDesc: maybe(text),
        code: maybe(text),
        description: maybe(text),
        isicCode: maybe(text),
        customerGroupCode: maybe(text),
      }),
    ),
    position: described,
    employmentStatus: described,
    employmentChar: described,
    sourceOfIncome: maybe(record({ countryCode: maybe(text), countryName: maybe(text) })),
    workAddress: maybe(addressData),
    businessType: maybe(
      record({
        businessCode: maybe(text),
        businessDesc: maybe(text),
        materialPercent: maybe(text),
      }),
    ),
    company: maybe(record({ code: maybe(text), name: maybe(text) })),
    companyPhone: maybe(text),
    monthlyIncome: maybe(text),
    extraMonthlyIncome: maybe(text),
    shareholder: maybe(text),
    packageLoanFlag: maybe(text),
  }),
)

export const postOccupationInformation = mutation('postOccupationInformation', {
  applicationId: text,
  occupation: record({
    groupCode: text,
    code: text,
    isicCode: text,
    customerGroupCode: text,
  }),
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
  isConfirmStage: text,
  materialPercent: text,
  isReferral: text,
  packageLoanCode: text,
})

export const inquiryOccupations = query(
  'inquiryOccupations',
  { occupationGroup: text },
  maybe(
    record({
      jobs: maybe(
        list(
          record({
            sortSequence: maybe(text),
            occupationCode: maybe(text),
            occupationDescription: maybe(text),
            isicCode: maybe(text),
            recommendFlag: maybe(text),
            recommendOrder: maybe(text),
            customerGroupCode: maybe(text),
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
      jobPositionsList: maybe(
        list(record({ jobPositionCode: maybe(text), jobPositionDesc: maybe(text) })),
      ),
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
