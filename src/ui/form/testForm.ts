import { Form, type Rules } from './Form'
import type { Choice } from './options'
import { withSatang } from './typings'

interface Applicant {
  title?: Choice
  firstName: string
  lastName: string
  birthday: string
  nationality?: Choice
  citizenId: string
  mobile: string
  education?: Choice
  marriage?: Choice
  spouse: string
  address: string
}

interface Work {
  profession?: Choice
  company?: Choice
  companyPhone: string
  years?: readonly number[]
  income: string
  extraIncome: string
  ownHome?: string
  loan: number
  visit: string
  sameAddress: boolean
  consent: boolean
}

type Answers = Applicant & Work

const required = 'missing'

const applicant: Rules<Answers, keyof Applicant> = {
  title: { required },
  firstName: { required },
  lastName: { required },
  birthday: { required },
  nationality: { required },
  citizenId: {
    shown: ({ nationality }) => nationality?.code === 'TH',
    required,
    rules: [(id) => id.length < 13 && '13 digits'],
  },
  mobile: { required, rules: [(phone) => phone.length < 9 && 'too short'] },
  education: {},
  marriage: { required },
  spouse: { shown: ({ marriage }) => marriage?.code === 'M', required },
  address: { required },
}

const work: Rules<Answers, keyof Work> = {
  profession: { required },
  company: { required },
  companyPhone: {},
  years: { required },
  income: { required, tidy: withSatang },
  extraIncome: { tidy: withSatang },
  ownHome: { required },
  loan: {},
  visit: {},
  sameAddress: {},
  consent: { rules: [(given) => !given && 'no consent'] },
}

/** A form as long as those of an application, begun with what the bank knows. */
export function testForm() {
  return new Form<Answers>(
    {
      firstName: 'ฟ้าใส',
      lastName: '',
      birthday: '',
      nationality: { code: 'TH', label: 'ไทย' },
      citizenId: '',
      mobile: '0812345678',
      education: { code: '3', label: 'ปริญญาตรี' },
      spouse: '',
      address: '',
      company: { code: 'C7', label: 'บริษัท ฟ้าใส จำกัด' },
      companyPhone: '',
      income: '30000',
      extraIncome: '',
      loan: 1_500_000,
      visit: '',
      sameAddress: true,
      consent: false,
    },
    { ...applicant, ...work },
    { strict: true },
  )
}
