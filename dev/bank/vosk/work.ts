/*
 * The bank's side of an applicant's job, employer and income. work() wraps the answers about
 * borrowers that it is given and keeps one record, known: each post replaces it with a merged
 * copy, and inquiryOccupationInformation hands it out. Long lists are made by joining entries from
 * the files with generated ones, and the joined lists of jobs and kinds of business also serve to
 * describe posted codes. applicant() builds stories that begin with the personal data filled in.
 */
import { formatAddress } from '../../../src/vosk/address/VoskAddress'
import { combine, moreBusinesses } from '../lists'
import type { Answers, Story } from '../story'
import { begun } from './entry'
import { usualData } from './fromFiles'
import { named } from './named'
import type * as operations from './operations'
import {
  inquiryCompany,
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

/**
 * Shared by both employers in offers, which differ in payrollStaff and in their packages.
 */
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

const roles = 'ช่าง พนักงาน หัวหน้า ผู้จัดการ ที่ปรึกษา นักวิจัย ผู้ตรวจ ครูสอน ผู้ช่วย เจ้าหน้าที่ ผู้ควบคุม วิศวกร'
const trades = 'ไฟฟ้า ประปา ก่อสร้าง ขนส่ง บัญชี คลังสินค้า โรงแรม ร้านอาหาร โรงพยาบาล การเกษตร ประกันภัย สิ่งทอ'
/**
 * Given to combine as both of its arguments, so one list of words makes all the names of
 * moreCompanies.
 */
const syllables =
  'ทอง เพชร แสง รุ่ง ศรี ชัย บุญ สุข ดาว ฟ้า น้ำ ลม ดิน ไพร ธาร วิไล กิจ เจริญ พัฒน์ ไทย ยาม เย็น งาม ดี เรือง รัตน์ มงคล ทรัพย์ สิน พร นคร บุรี'

/** Lists as long as a bank's. */
const moreJobs = combine(roles, trades).map((occupationDescription, place) => ({
  occupationDescription,
  occupationCode: String(1000 + place),
  sortSequence: String(100 + place),
  isicCode: '82990',
  recommendFlag: '0',
  customerGroupCode: '10',
}))
/**
 * Codes run from M1000 up. None of them is a key of offers, so these employers get the usual
 * answer about package loans.
 */
const moreCompanies = combine(syllables, syllables).map((name, place) => ({
  companyName: `บริษัท ${name} จำกัด`,
  companyCode: `M${1000 + place}`,
  topCompanyFlag: 'N',
}))

/**
 * Used both to read the file's list and to recognise the request for it in inquiryListType.
 */
const businesses = { groupName: 'BUSINESS_TYPE' }
/**
 * Gives the entries the field names that the lookup by typeCode and nameType in work() relies on.
 */
const moreKinds = moreBusinesses.map(({ code: typeCode, name: nameType }, place) => ({
  typeCode,
  nameType,
  sortOrder: String(100 + place),
  remark: '20',
}))

/**
 * Keeps what the applicant has told of their work, and shows it when they come back. They may tell of a raise where the
 * bank asks what all borrowers earn.
 */
export function work(borrowers: Answers<Operations>): Answers<Operations> {
  let known = usualData(inquiryOccupationInformation)
  // The file's entries come first, so they head the list, and find takes them should a code occur
  // twice.
  const jobs = [...usualData(inquiryOccupations).jobs, ...moreJobs]
  const companyList = [...usualData(inquiryCompany).companyList, ...moreCompanies]
  const kinds = [...usualData(inquiryListType, businesses).commonList, ...moreKinds]
  // SA leads to '10', which all of moreJobs carry. SE leads to '20', so none of the generated jobs
  // are listed for it.
  const groups = { SA: '10', SE: '20' }
  return {
    ...borrowers,
    // Stands after the spread of borrowers and calls the answer that it replaces: the applicant's
    // own income is kept here, the co-borrowers' there. Without that call the latter would be
    // lost. If borrowers has no such answer, the result is {}.
    postCreditLineIncrease: (call, told, customer) => {
      const { monthlyIncome, extraMonthlyIncome, shareholder } = told
      known = { ...known, monthlyIncome, extraMonthlyIncome, shareholder }
      return borrowers.postCreditLineIncrease?.(call, told, customer) ?? {}
    },
    inquiryOccupationInformation: () => ({ data: known }),
    // The request brings mostly codes, but known is handed out as it is, so the descriptions have
    // to be looked up now.
    postOccupationInformation: (_call, { occupation, ...told }) => {
      const { description: countryName } = named(inquiryCountries, told.sourceOfIncomeCountryCode)
      // Jobs and kinds of business are searched in the joined lists, since a code such as '1000'
      // from moreJobs is generated here. A code that isn't found leaves the description undefined
      // instead of failing.
      const job = jobs.find(
        (one: { occupationCode: string }) => one.occupationCode === occupation.code,
      )
      const kind = kinds.find((one) => one.typeCode === told.businessTypeCode)
      // Starting from the old record keeps what this request doesn't tell, such as the
      // packageLoanFlag from postPackageLoanAcceptance.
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
          businessDesc: kind?.nameType,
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
        jobs: jobs.filter(
          ({ customerGroupCode }: { customerGroupCode: string }) =>
            customerGroupCode === groups[occupationGroup as keyof typeof groups],
        ),
      },
    }),
    // Only the kinds of business are lengthened; any other group comes from the files.
    inquiryListType: (_call, group) => ({
      data:
        group.groupName === businesses.groupName
          ? { commonList: kinds }
          : usualData(inquiryListType, group),
    }),
    inquiryCompany: () => ({ data: { companyList } }),
    // C002 gets its two packages, for example, while an employer without an entry gets the file's
    // answer.
    inquiryPackageLoan: (_call, { companyCode }) => ({
      data: offers[companyCode] ?? usualData(inquiryPackageLoan),
    }),
    postPackageLoanAcceptance: (_call, { packageLoanFlag }) => {
      known = { ...known, packageLoanFlag }
      return {}
    },
  }
}

/** An applicant who has told already who they are. */
export const applicant = (name: string, card: 1 | 2, borrowerType = 'M') => ({
  name,
  deepLink: 'wkrvosk://vosktc',
  answers: (): Answers<Operations> => ({
    ...begun,
    // Replaces any such answer in begun. The mailing address is filled from the registration
    // address, so the walk below can press the next button without typing one.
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

/**
 * The first and the last take the same product card and differ only in borrowerType, 'M' by
 * default and 'C' for the last.
 */
export const workStories: Story<Operations>[] = [
  applicant('home-loan-work', 1),
  applicant('home-equity-work', 2),
  applicant('home-loan-work-together', 1, 'C'),
]
