import type { Answers } from '../story'
import type * as operations from './operations'

type Operations = typeof operations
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

const places = [
  ['บางกะปิ', 'หัวหมาก', '10240'],
  ['บางกะปิ', 'คลองจั่น', '10240'],
  ['จตุจักร', 'ลาดยาว', '10900'],
  ['จตุจักร', 'จันทรเกษม', '10900'],
  ['จตุจักร', 'จันทรเกษม', '10910'],
]

/** An empty part of a draft leaves what is stored; another one takes its place. */
const given = (part: object) => Object.values(part).some((value) => value !== undefined)

/** A bank that keeps what a new customer tells it. */
export const usualCustomer = (): Answers<Operations> => {
  let profile = newCustomer
  return {
    getCustomerInfo: (_call, { custInfoDraftId }) => ({ data: { ...profile, custInfoDraftId } }),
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
      const { workAddress, contactAddress, occupation, incomeInfo, ...texts } = draft
      const { incomeFlag = profile.incomeInfo?.incomeFlag, sourceOfIncome } = incomeInfo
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
