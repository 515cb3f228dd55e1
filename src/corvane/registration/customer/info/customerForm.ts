import { Form } from '../../../../ui/form/Form'
import { typings } from '../../../../ui/form/typings'
import { addressForm } from '../address/addressForm'
import { formatAddress } from '../address/formatAddress'
import type { Address, IncomeSources } from '../profile'
import type { Titles } from './customerDraft'
import { formatIncome } from './formatIncome'
import type { Known, Lists } from './loadCustomer'

export interface Answers {
  /** With its English one and their short forms, once it was chosen from the bank's list. */
  title?: Partial<Titles[number]>
  mobileNumber: string
  contactAddress?: Address
  occupation?: Lists['occupations'][number]
  subtype?: Lists['subtypes'][number]
  detail: string
  businessType?: Lists['businessTypes'][number]
  status?: Lists['statuses'][number]
  characteristic?: Lists['characteristics'][number]
  companyName: string
  workPhone: string
  workAddress?: Address
  hasIncome: boolean
  income?: IncomeSources
  country?: Lists['countries'][number]
}

/** What depends on the code of an occupation. */
const withoutWorkplace = ['18', '63', '92', '98']
const withoutCompany = [...withoutWorkplace, '93']
const withBusinessType = ['41', '42', '43', '44', '45']

const isOneOf = (codes: string[], { occupation }: Answers) =>
  occupation !== undefined && codes.includes(occupation.occupationCode)

const needsSubtype = ({ occupation }: Answers) => occupation?.occupationSubTypeReq === 'Y'
const needsStatus = ({ occupation }: Pick<Answers, 'occupation'>) =>
  !occupation || occupation.employmentStatusFlag === 'Y'

const notComplete = (text: string) => (address?: Address) => !addressForm(address).right && text

const noContactAddress = 'กรุณาใส่หรือแก้ไขที่อยู่ที่ติดต่อได้'
const noWorkAddress = 'กรุณาใส่หรือแก้ไขที่อยู่ที่ทำงาน'
const tooShort = (value: string) => value.length < 2 && 'ต้องใส่อย่างน้อย 2 ตัวอักษร'

/** Begins with what the bank knows, so that the customer only adds what is missing or has changed. */
export function customerForm(known: Known) {
  return new Form<Answers>(prefill(known), {
    title: { required: 'กรุณาเลือกคำนำหน้าชื่อ' },
    mobileNumber: { required: 'กรุณาเลือกเบอร์มือถือ' },
    contactAddress: { required: noContactAddress, rules: [notComplete(noContactAddress)] },
    occupation: { required: 'กรุณาเลือกอาชีพ' },
    subtype: { shown: needsSubtype, required: 'กรุณาใส่รายละเอียดงาน' },
    detail: {
      shown: (answers) =>
        needsSubtype(answers) && answers.subtype?.occupationSubtypeDetailReq === 'Y',
      required: 'กรุณาใส่รายละเอียดเพิ่มเติม',
      rules: [
        tooShort,
        (detail) => detail.length > 30 && 'ต้องยาวไม่เกิน 30 ตัวอักษร',
        (detail) =>
          !/^[\wก-๛(),-.—…/@ ]+$/.test(detail) && 'ใส่ได้แค่ตัวอักษร ตัวเลข และ - () @ . , / เท่านั้น',
        (detail) => !/[a-zA-Zก-ฮ]/.test(detail) && 'ต้องมีตัวอักษร',
      ],
    },
    businessType: {
      shown: (answers) => isOneOf(withBusinessType, answers),
      required: 'กรุณาเลือกประเภท',
    },
    status: { shown: needsStatus, required: 'กรุณาเลือกสถานะการจ้างงาน' },
    characteristic: {
      shown: (answers) => {
        const status = needsStatus(answers) ? answers.status : undefined
        const needed = status
          ? status.employmentCharacteristicReq
          : answers.occupation?.employmentStatusFlag
        return needed !== 'N'
      },
      required: 'กรุณาเลือกลักษณะการจ้างงาน',
    },
    companyName: {
      shown: (answers) => !isOneOf(withoutCompany, answers),
      required: 'กรุณาใส่ชื่อบริษัท',
      rules: [
        tooShort,
        (name) => name.length > 40 && 'ต้องยาวไม่เกิน 40 ตัวอักษร',
        (name) =>
          !/^[\wก-๛\-#&()@.,—…/ ]+$/.test(name) &&
          'ใส่ได้แค่ตัวอักษร ตัวเลข และ _ - # & () @ . , / เท่านั้น',
        (name, { occupation }) => name === occupation?.occupationDescTh && 'ต้องไม่เป็นคำเดียวกับชื่ออาชีพ',
      ],
    },
    workPhone: {
      shown: (answers) => !isOneOf(withoutWorkplace, answers),
      trusted: true,
      rules: [
        (phone) => phone && !phone.startsWith('0') && 'ต้องขึ้นต้นด้วยเลข 0',
        (phone) =>
          phone && !/^0[23457]/.test(phone) && 'ต้องเป็นหมายเลขที่ขึ้นต้นด้วย 02, 03, 04, 05 หรือ 07',
        (phone) => phone && phone.length !== 9 && 'ต้องเป็นตัวเลข 9 หลัก',
      ],
    },
    workAddress: {
      shown: (answers) => !isOneOf(withoutWorkplace, answers),
      required: noWorkAddress,
      rules: [notComplete(noWorkAddress)],
    },
    hasIncome: {},
    income: { shown: ({ hasIncome }) => hasIncome, required: 'กรุณาใส่ที่มาของรายได้' },
    country: {
      shown: ({ hasIncome }) => hasIncome,
      required: 'กรุณาเลือกประเทศที่มาของรายได้',
    },
  })
}

function prefill({ profile, lists }: Known): Answers {
  const { occupation, incomeInfo, workPhoneNumber = '' } = profile
  const phone = typings.workPhone.read(workPhoneNumber)
  const description = occupation.occupationDescription
  const { occupationSubtypeCode: code, occupationSubtypeCodeDescription: name } = occupation
  // Several may have the same name, or the same code.
  const known =
    lists.subtypes.find(
      (one) => one.occupationSubtypeCode === code && one.occupationSubtypeDescTh === name,
    ) ??
    find(
      lists.subtypes,
      ['occupationSubtypeDescTh', name],
      ['occupationSubtypeDescTh', description],
      ['occupationSubtypeCode', code],
    )
  // What is no name of a subtype was typed below the one that asks for more.
  const other = lists.subtypes.find((one) => one.occupationSubtypeDetailReq === 'Y')
  const subtype = known ?? (description ? other : undefined)
  const job = find(
    lists.occupations,
    ['occupationDescTh', occupation.occupationCodeDescription],
    ['occupationCode', occupation.occupationCode],
  )
  const status = find(
    lists.statuses,
    ['employmentStatusDescTh', occupation.employmentStatusDescription],
    ['employmentStatusCode', occupation.employmentStatusCode],
  )
  return {
    title: profile.titleTh ? { longPrefixTh: profile.titleTh } : undefined,
    mobileNumber: profile.selectedMobileNumber || profile.mobileNumbers[0] || '',
    contactAddress: profile.contactAddress,
    occupation: job,
    subtype,
    detail: (subtype?.occupationSubtypeDescTh !== description && description) || '',
    businessType: find(
      lists.businessTypes,
      ['businessDescTh', occupation.occupationIsicCodeDescription],
      ['businessCode', occupation.occupationIsicCode],
    ),
    // Where a job isn't asked for it, nobody has given the bank's.
    status: needsStatus({ occupation: job }) ? status : undefined,
    characteristic: find(
      lists.characteristics,
      ['employmentCharacteristicDescTh', occupation.employmentCharacteristicDescription],
      ['employmentCharacteristicCode', occupation.employmentCharacteristicCode],
    ),
    companyName: occupation.companyName ?? '',
    workPhone: /^\d{9,10}$/.test(phone) ? phone : '',
    // The bank keeps one without a word for who had no workplace.
    workAddress: formatAddress(profile.workAddress) ? profile.workAddress : undefined,
    hasIncome: (incomeInfo?.incomeFlag ?? 1) === 1,
    income: formatIncome(incomeInfo?.sourceOfIncome) ? incomeInfo?.sourceOfIncome : undefined,
    country: find(
      lists.countries,
      ['countryDescTh', occupation.countryDescriptionSourceOfIncome],
      ['countryCode', occupation.countrySourceOfIncome],
    ),
  }
}

/** What the customer chose before, by what the bank has kept of it. The first way that finds something counts. */
function find<Entry>(list: readonly Entry[], ...ways: [keyof Entry, string | undefined][]) {
  for (const [part, value] of ways) {
    const found = value && list.find((entry) => entry[part] === value)
    if (found) return found
  }
}
