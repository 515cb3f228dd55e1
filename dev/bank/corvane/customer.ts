/*
 * Plays a bank that holds one customer's profile, serves it to the form and the review, and
 * changes it as drafts come in. Each usualCustomer call keeps its own copy of the state in its
 * profile parameter: updateCustomerProfileDraft writes it, getCustomerInfo and
 * getApplicationReview read it. The choice lists and addresses are fixed and do not depend on the
 * profile. The stories share one deep link and differ in the customer they start from.
 */
import type { Answers, Story } from '../story'
import { newBorrower, review } from './application'
import type * as operations from './operations'

type Operations = typeof operations
/**
 * Derived from the answer of getCustomerInfo, so the sample customers stop compiling when that
 * operation's data changes shape. NonNullable is applied twice because both the answer and its
 * data may be absent.
 */
type Profile = NonNullable<ReturnType<NonNullable<Answers<Operations>['getCustomerInfo']>>['data']>

const home = {
  numberLocal: '99/1',
  villageLocal: 'สุขใจ',
  mooLocal: '4',
  roadLocal: 'รามคำแหง',
  subdistrictLocal: 'หัวหมาก',
  districtLocal: 'บางกะปิ',
  provinceLocal: 'กรุงเทพมหานคร',
  zipCode: '10240',
  countryCode: 'TH',
}

/** A customer whose bank knows them, but not what they do. */
const newCustomer: Profile = {
  custInfoDraftId: 'D1',
  titleTh: 'นาง',
  firstNameTh: 'มาลี',
  lastNameTh: 'ใจดี',
  mobileNumbers: ['0812345678', '0898765678'],
  email: 'malee@example.com',
  gender: 'F',
  registeredAddress: home,
  occupation: {},
  privacyConsent: { content: '' },
  incomeInfo: { minIncome: 0, maxIncome: 10_000_000 },
}

/**
 * The rows overlap on purpose for lookups: 10240 covers two subdistricts, and the last two rows
 * differ in postal code alone. Neither the postal code nor the pair of names is enough to identify
 * a row.
 */
const places = [
  ['บางกะปิ', 'หัวหมาก', '10240'],
  ['บางกะปิ', 'คลองจั่น', '10240'],
  ['จตุจักร', 'ลาดยาว', '10900'],
  ['จตุจักร', 'จันทรเกษม', '10900'],
  ['จตุจักร', 'จันทรเกษม', '10910'],
]

/** An empty part of a draft leaves what is stored; another one takes its place. */
const given = (part: object) => Object.values(part).some((value) => value !== undefined)

/** A bank that keeps what a customer tells it. */
export const usualCustomer = (profile = newCustomer): Answers<Operations> => {
  return {
    // Sends back the draft id that was asked for in place of the stored one, so whatever id the
    // caller uses appears to exist.
    getCustomerInfo: (_call, { custInfoDraftId }) => ({ data: { ...profile, custInfoDraftId } }),
    getApplicationReview: () => {
      // Lays the occupation's fields flat beside the profile's own. The keys after the two spreads
      // must stay last, as they fill gaps the profile may have. The phone number is the selected
      // one, else the first on file, so a new customer shows 0812345678.
      const customerDetail = {
        ...profile,
        ...profile.occupation,
        titleTh: profile.titleTh ?? '',
        mobileNumber: profile.selectedMobileNumber ?? profile.mobileNumbers[0] ?? '',
        incomeInfo: profile.incomeInfo ?? {},
      }
      return { data: { ...review, customerDetail } }
    },
    // The display order counts from 0 here, and no row comes preselected.
    getEmploymentCharacteristicList: () => ({
      data: {
        employmentCharacteristicList: [
          ['1', 'พนักงานประจำ', 'Permanent'],
          ['2', 'พนักงานสัญญาจ้าง', 'Contract'],
        ].map(([code = '', th = '', en = ''], place) => ({
          employmentCharacteristicCode: code,
          employmentCharacteristicDescTh: th,
          employmentCharacteristicDescEn: en,
          employmentCharacteristicDisplayOrder: place,
          employmentCharacteristicIsSelected: 'N',
        })),
      },
    }),
    // The fourth column says whether a status also needs an employment characteristic; here that
    // is so for 01 alone.
    getEmploymentStatusList: () => ({
      data: {
        employmentStatusList: [
          ['01', 'ลูกจ้าง', 'Employed', 'Y'],
          ['04', 'เจ้าของกิจการ', 'Self-employed', 'N'],
          ['05', 'ไม่ได้ทำงาน', 'Not working', 'N'],
        ].map(([code = '', th = '', en = '', needed = ''], place) => ({
          employmentStatusCode: code,
          employmentStatusDescTh: th,
          employmentStatusDescEn: en,
          employmentCharacteristicReq: needed,
          employmentStatusDisplayOrder: place,
        })),
      },
    }),
    // The request is not looked at: the same three subtypes, under occupation code 94, come back
    // for whichever occupation was asked about. Subtype 9 is the one that requires a detail.
    getOccupationSubTypeList: () => ({
      data: {
        occupationSubtypeList: [
          ['1', 'ขับรถรับจ้าง', 'N'],
          ['2', 'ช่างก่อสร้าง', 'N'],
          ['9', 'อื่นๆ', 'Y'],
        ].map(([code = '', name = '', detail = '']) => ({
          occupationSubtypeCode: code,
          occupationSubtypeDescTh: name,
          occupationSubtypeDetailReq: detail,
          occupationCode: '94',
        })),
      },
    }),
    getAddressMaster: () => ({
      data: {
        address: places.map(([district = '', subdistrict = '', postalCode = '']) => ({
          districtNameTh: district,
          districtNameEn: district,
          subdistrictNameTh: subdistrict,
          subdistrictNameEn: subdistrict,
          postalCode,
        })),
      },
    }),
    updateCustomerProfileDraft: (_call, { customerProfileDraft: draft }) => {
      // The parts that need merging are taken out first; what remains in texts, including the
      // draft id, overwrites the stored fields directly.
      const { workAddress, contactAddress, occupation, incomeInfo, ...texts } = draft
      // The default applies when the draft leaves incomeFlag undefined, and keeps the stored flag.
      // incomeInfo itself must be present, or reading from it throws.
      const { incomeFlag = profile.incomeInfo?.incomeFlag, sourceOfIncome } = incomeInfo
      // Builds a new object, so the sample customers stay as they were for the next usualCustomer
      // call. A given part replaces the stored one whole: if the known customer sends a salary of
      // 20,000 alone, the freelance 2,500 is gone, while minIncome 3,000 and maxIncome survive
      // through the inner spread.
      profile = {
        ...profile,
        ...texts,
        ...(given(workAddress) && { workAddress }),
        ...(given(contactAddress) && { contactAddress }),
        ...(given(occupation) && { occupation }),
        incomeInfo: {
          ...profile.incomeInfo,
          incomeFlag,
          ...(given(sourceOfIncome) && { sourceOfIncome }),
        },
      }
      return { data: { custInfoDraftId: draft.custInfoDraftId } }
    },
  }
}

const introduction = 'radezi://loanregistration/introduction?productGroup=QZ&source=wkr1'

const knownCustomer: Profile = {
  ...newCustomer,
  middleNameTh: 'จันทร์เพ็ญ',
  lastNameTh: 'ศรีสุวรรณรัตนโชติวัฒนกุลวงศ์ไพบูลย์',
  mobileNumbers: ['0812345678'],
  workPhoneNumber: '021234567',
  contactAddress: home,
  workAddress: { ...home, villageLocal: 'ฟ้าใสทาวเวอร์', floorLocal: '12', unitLocal: 'A1' },
  occupation: {
    occupationCode: '94',
    occupationCodeDescription: 'รับจ้าง',
    occupationDescription: 'ขับเรือข้ามฟาก',
    companyName: 'ฟ้าใส',
    countrySourceOfIncome: 'TH',
    countryDescriptionSourceOfIncome: 'ไทย',
    employmentStatusDescription: 'ลูกจ้าง',
    employmentCharacteristicDescription: 'พนักงานประจำ',
  },
  incomeInfo: {
    incomeFlag: 1,
    sourceOfIncome: { salary: 15000.5, freelance: 2500 },
    minIncome: 3000,
    maxIncome: 10_000_000,
  },
}

/**
 * Functions rather than ready answers, so that each call starts with an unedited customer.
 */
const stories: Record<string, Story<Operations>['answers']> = {
  'new-customer': () => usualCustomer(),
  'known-customer': () => usualCustomer(knownCustomer),
  // newBorrower is spread last, so its answer wins wherever both have one for the same operation.
  apply: () => ({ ...usualCustomer(knownCustomer), ...newBorrower() }),
}

export const customerStories: Story<Operations>[] = Object.entries(stories).map(
  ([name, answers]) => ({ name, deepLink: introduction, answers }),
)
