import { formatAddress } from '../../../src/vosk/address/VoskAddress'
import type { Answers, Story } from '../story'
import { begun } from './entry'
import { usualData } from './fromFiles'
import { named } from './named'
import type * as operations from './operations'
import {
  inquiryCountries,
  inquiryEmploymentCharacteristics,
  inquiryEmploymentStatus,
  inquiryJobPositions,
  inquiryListType,
  inquiryOccupationInformation,
  inquiryOccupations,
  inquiryPackageLoan,
  inquiryPersonalInformation,
} from './operations'

type Operations = typeof operations

const salary = {
  atsAccount: '4445556667',
  atsAccountTypeCode: 'SAV',
  atsAccountName: 'มาลี ใจดี',
  atsAccountTypeDescription: 'บัญชีเงินเดือน',
  atsAccountNoDisplay: '4445556667',
}

/** The employers that have agreed with the bank on a loan for their people. */
const offers: Record<string, object> = {
  C001: {
    ...salary,
    payrollStaff: 'N',
    ats: 'Y',
    offerPackageLoan: 'Y',
    packageLoan: [{ paybackMethod: 'DirectDebit', packageLoanCode: 'PK-RETAIL' }],
  },
  C002: {
    ...salary,
    payrollStaff: 'Y',
    ats: 'Y',
    offerPackageLoan: 'Y',
    packageLoan: [
      { paybackMethod: 'PayrollStaff', packageLoanCode: 'PK-HOSPITAL-1' },
      { paybackMethod: 'DirectDebit', packageLoanCode: 'PK-HOSPITAL-2' },
    ],
  },
}

/** Keeps what the applicant has told of their work, and shows it when they come back. */
export function work(): Answers<Operations> {
  let known = usualData(inquiryOccupationInformation)
  const groups = { SA: '10', SE: '20' }
  return {
    inquiryOccupationInformation: () => ({ data: known }),
    postOccupationInformation: (_call, { occupation, ...told }) => {
      const { description: countryName } = named(inquiryCountries, told.sourceOfIncomeCountryCode)
      const { jobs } = usualData(inquiryOccupations)
      const job = jobs.find(
        (one: { occupationCode: string }) => one.occupationCode === occupation.code,
      )
      known = {
        ...known,
        occupation: { ...occupation, description: job?.occupationDescription },
        position: named(inquiryJobPositions, told.positionCode),
        employmentStatus: named(inquiryEmploymentStatus, told.employmentStatusCode),
        employmentChar: named(inquiryEmploymentCharacteristics, told.employmentCharCode),
        sourceOfIncome: { countryCode: told.sourceOfIncomeCountryCode, countryName },
        workAddress: { ...told.workAddress, addressFormatted: formatAddress(told.workAddress) },
        businessType: {
          businessCode: told.businessTypeCode,
          businessDesc: named(inquiryListType, told.businessTypeCode, {
            groupName: 'BUSINESS_TYPE',
          }).description,
          materialPercent: told.materialPercent,
        },
        company: { code: told.companyCode, name: told.companyName },
        companyPhone: told.companyPhone,
        monthlyIncome: told.monthlyIncome,
        extraMonthlyIncome: told.extraMonthlyIncome,
        shareholder: told.shareholder,
      }
      return {}
    },
    inquiryOccupations: (_call, { occupationGroup }) => ({
      data: {
        jobs: usualData(inquiryOccupations).jobs.filter(
          ({ customerGroupCode }: { customerGroupCode: string }) =>
            customerGroupCode === groups[occupationGroup as keyof typeof groups],
        ),
      },
    }),
    inquiryPackageLoan: (_call, { companyCode }) => ({
      data: offers[companyCode] ?? usualData(inquiryPackageLoan),
    }),
  }
}

/** An applicant who has told already who they are. */
export const applicant = (name: string, card: 1 | 2, borrowerType = 'M') => ({
  name,
  deepLink: 'wkrvosk://vosktc',
  answers: (): Answers<Operations> => ({
    ...begun,
    inquiryPersonalInformation: () => {
      const known = usualData(inquiryPersonalInformation)
      return { data: { ...known, borrowerType, mailingAddress: known.registrationAddress } }
    },
  }),
  walk: [
    'VOSKLanding.featureTile_2',
    `ProductSelection.productCard_${card}`,
    'PersonalInfo.nextButton',
  ],
})

export const workStories: Story<Operations>[] = [
  applicant('home-loan-work', 1),
  applicant('home-equity-work', 2),
  applicant('home-loan-work-together', 1, 'C'),
]
