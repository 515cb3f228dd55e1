import type { DataOf } from '../../../api/operation'
import { Form, type Rules } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { isWhole, type VoskAddress } from '../../address/VoskAddress'
import { bornYearsAgo } from '../../parts/birthday'
import { isCitizenId } from '../../parts/isCitizenId'
import { isName } from '../../parts/isName'
import { required } from '../../parts/required'
import type { inquiryPersonalInformation } from './operations'

export type Person = DataOf<typeof inquiryPersonalInformation.data>

interface Applicant {
  registrationAddress?: VoskAddress
  mailingAddress?: VoskAddress
  mobileNo?: Choice
  education?: Choice
  maritalStatus?: Choice
}

interface Spouse {
  spouseTitle?: Choice
  spouseFirstname: string
  spouseLastname: string
  /** Such as "1990-02-03". */
  spouseBirthdate: string
  spouseNationality?: Choice
  spouseReferenceNo: string
  /** Whether the spouse lives with the applicant. */
  sameAddress: boolean
  spouseAddress?: VoskAddress
}

export type Answers = Applicant & Spouse

const address = {
  required,
  rules: [(value?: VoskAddress) => !isWhole(value) && required],
}

const applicant: Rules<Answers, keyof Applicant> = {
  registrationAddress: address,
  mailingAddress: address,
  mobileNo: { required },
  education: { required },
  maritalStatus: { required },
}

/** Whoever is married, also without papers, tells about the other one. */
const isMarried = ({ maritalStatus }: Answers) => /[MNR]/.test(maritalStatus?.code ?? '')

const name = {
  shown: isMarried,
  required,
  rules: [(text: string) => !isName(text) && 'ใส่ได้แค่ตัวอักษร วรรค และ -'],
}

export const isThai = ({ spouseNationality }: Answers) => spouseNationality?.code === 'TH'

const spouse: Rules<Answers, keyof Spouse> = {
  spouseTitle: { shown: isMarried, required },
  spouseFirstname: name,
  spouseLastname: name,
  spouseBirthdate: {
    shown: isMarried,
    required,
    rules: [(day) => day > bornYearsAgo(1) && 'คู่สมรสต้องอายุ 1 ปี ขึ้นไป'],
  },
  spouseNationality: { shown: isMarried, required },
  spouseReferenceNo: {
    shown: (answers) => isMarried(answers) && answers.spouseNationality !== undefined,
    required,
    rules: [
      (id, answers) => isThai(answers) && id.length !== 13 && 'ใส่ได้แค่ตัวเลข 13 หลัก',
      (id, answers) => isThai(answers) && !isCitizenId(id) && 'กรุณาใส่เลขประจำตัวประชาชนที่ถูกต้อง',
    ],
  },
  sameAddress: { shown: isMarried },
  spouseAddress: { shown: (answers) => isMarried(answers) && !answers.sameAddress, ...address },
}

/** A choice whose name is all that the bank keeps. */
export const named = (name: string | undefined) => (name ? { code: name, label: name } : undefined)

const coded = (known: Person['education']) =>
  known?.code ? { code: known.code, label: known.description ?? '' } : undefined

/** What the bank knows of a person, to be completed and changed. */
export function personForm({ spouseInfo: spouseKnown, ...known }: Person) {
  return new Form<Answers>(
    {
      registrationAddress: known.registrationAddress,
      mailingAddress: known.mailingAddress,
      mobileNo: named(known.mobile?.selectedMobile),
      education: coded(known.education),
      maritalStatus: coded(known.maritalStatus),
      spouseTitle: named(spouseKnown?.title),
      spouseFirstname: spouseKnown?.firstName ?? '',
      spouseLastname: spouseKnown?.lastName ?? '',
      spouseBirthdate: /^\d{4}-\d\d-\d\d/.exec(spouseKnown?.birthdate ?? '')?.[0] ?? '',
      spouseNationality: coded(spouseKnown?.nationality),
      spouseReferenceNo: spouseKnown?.referenceNo ?? '',
      sameAddress: spouseKnown?.homeAddressFlag === '1',
      spouseAddress: spouseKnown?.homeAddress,
    },
    { ...applicant, ...spouse },
    { strict: true },
  )
}
