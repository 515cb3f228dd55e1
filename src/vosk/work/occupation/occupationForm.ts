import type { DataOf } from '../../../api/operation'
import { Form, type Rules } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { typings } from '../../../ui/form/typings'
import { missingPlace, type VoskAddress } from '../../address/VoskAddress'
import { byOrder } from '../../parts/byOrder'
import { wrongTradeName } from '../../parts/isName'
import { choice, described } from '../../parts/lists'
import { readAmount, readExtra } from '../../parts/readAmount'
import { required } from '../../parts/required'
import { wrongPhone } from '../../parts/wrongPhone'
import { shareRange, wrongShare } from '../../parts/wrongShare'
import { type Duration, settleDuration } from './duration'
import type { inquiryOccupationInformation } from './operations'

export type Occupation = DataOf<typeof inquiryOccupationInformation.data>

export interface Job extends Choice {
  isicCode?: string
  customerGroupCode?: string
}

export interface BusinessType extends Choice {
  materialPercent?: string
}

interface Work {
  group?: Choice
  job?: Job
  position?: Choice
  status?: Choice
  character?: Choice
  country?: Choice
}

interface Business {
  company?: Choice
  address?: VoskAddress
  phone: string
  businessType?: BusinessType
  /** At the present employer. */
  stay?: Duration
  /** In all. */
  experience?: Duration
}

interface Income {
  income: string
  extraIncome: string
  /** How much of the business is the applicant's, in percent. */
  share: string
}

type Told = Work & Business & Income

export type Answers = Told & {
  /** What the applicant has told of the other kind of work, before they turned to this one. */
  other?: Told
  /** Whether the bank no longer goes by what it knows of the applicant, because of what they have told here. */
  isReferral?: boolean
}

/** The bank's codes for what the form asks. */
export type Question =
  | 'OCC_GROUP'
  | 'JOB_TITLE'
  | 'POSITION'
  | 'EMP_STATUS'
  | 'EMP_CHAR'
  | 'SOURCE_INCOME'
  | 'COMPANY_NAME'
  | 'WORK_ADDRESS'
  | 'WORK_CONTACT_NO'
  | 'BUSINESS_TYPE'
  | 'LENGTH_EMP_CURRENT'
  | 'LENGTH_EMP'
  | 'LENGTH_BUSINESS'
  | 'MONTHLY_INCOME'
  | 'EXTRA_MONTHLY_INCOME'
  | 'PERCENT_SHAREHOLDER'

/** An employee, or somebody with a business of their own. Who hasn't told yet counts as an employee. */
export const kindOf = ({ group }: Partial<Told>) => (group?.code === 'SE' ? 'SE' : 'SA')

/** What the bank asks in one part of the page. */
export const questionsIn = (section: string, { labelList }: Occupation) =>
  labelList?.filter((label) => label.section === section)

/** Begins with what the bank knows. `asksIncome` tells whether it asks this customer for what they earn. */
export function occupationForm(known: Occupation, asksIncome: () => boolean) {
  /** What the bank asks only of the other kind of work has no place beside this one. */
  const question = (...codes: Question[]) => {
    const sections = known.labelList?.flatMap(({ labelCode, section }) =>
      codes.some((code) => code === labelCode) ? section : [],
    )
    const asked = (answers: Answers) =>
      ['OCCUPATION_INFO', `OCCUPATION_INFO_${kindOf(answers)}`].some((section) =>
        sections?.includes(section),
      )
    return { asked, shown: (answers: Answers) => !sections?.length || asked(answers) }
  }
  const earned = (code: Question) => {
    const { asked, shown } = question(code)
    return { shown, asked: (answers: Answers) => asksIncome() && asked(answers) }
  }

  const group = question('OCC_GROUP')
  const hasChoice = groupsOf(known).length > 0
  const work: Rules<Answers, keyof Work> = {
    group: { ...group, asked: (answers) => hasChoice && group.asked(answers), required },
    job: { ...question('JOB_TITLE'), required, rules: [(job) => !job?.code && required] },
    position: { ...question('POSITION'), required },
    status: { ...question('EMP_STATUS'), required },
    character: { ...question('EMP_CHAR'), required },
    country: { ...question('SOURCE_INCOME'), required },
  }
  const business: Rules<Answers, keyof Business> = {
    company: {
      ...question('COMPANY_NAME'),
      rules: [
        // What is in the list is right as it is.
        (company) => company && !company.code && wrongWorkName(company.label),
      ],
    },
    address: {
      ...question('WORK_ADDRESS'),
      required,
      rules: [missingPlace],
    },
    phone: { ...question('WORK_CONTACT_NO'), rules: [wrongPhone], trusted: true },
    businessType: question('BUSINESS_TYPE'),
    stay: { ...question('LENGTH_EMP_CURRENT'), ...duration },
    experience: { ...question('LENGTH_EMP', 'LENGTH_BUSINESS'), ...duration },
  }
  const income: Rules<Answers, keyof Income> = {
    income: {
      ...earned('MONTHLY_INCOME'),
      required,
      rules: [(income) => Number(income) <= 0 && required],
    },
    extraIncome: earned('EXTRA_MONTHLY_INCOME'),
    share: {
      ...earned('PERCENT_SHAREHOLDER'),
      required: shareRange,
      rules: [wrongShare],
    },
  }
  return new Form<Answers>(
    prefill(known),
    { ...work, ...business, ...income, other: { untold: true }, isReferral: {} },
    { strict: true },
  )
}

const unearned: Income = { income: '', extraIncome: '', share: '' }

/** What somebody earns hangs on where they work. */
export const forgetIncome = (form: Form<Answers>) => fill(form, unearned)

/** Each kind of work has its own answers. The bank knows one: the other begins with what may be true of both. */
export function turnToOther(form: Form<Answers>, known: Told) {
  const { group, other, isReferral, ...told } = form.values
  const begun = {
    ...known,
    ...unearned,
    job: undefined,
    company: undefined,
    businessType: undefined,
  }
  fill(form, { ...(other ?? begun), group, isReferral, other: told })
}

function fill<Values extends object>({ fields }: Form<Values>, values: Partial<Values>) {
  for (const name in values) fields[name].value = values[name] as Values[typeof name]
}

export const wrongWorkName = wrongTradeName(`ใส่ได้แค่ตัวอักษร ตัวเลข และ _ - * ' " # & () @ . , /`)

const duration = {
  required,
  untold: true,
  /** Wheels that nobody has turned tell nothing. */
  tidy: (duration: Duration | undefined) =>
    duration?.some(Boolean) ? settleDuration(duration) : undefined,
}

function prefill(known: Occupation): Answers {
  const { occupation, sourceOfIncome, businessType, company } = known
  const group = groupOf(known)
  const job = group && described(occupation)
  return {
    group,
    job: job && { ...occupation, ...job },
    position: described(known.position),
    status: described(known.employmentStatus),
    character: described(known.employmentChar),
    country: sourceOfIncome?.countryCode
      ? choice(sourceOfIncome.countryCode, sourceOfIncome.countryName)
      : undefined,
    company: company?.name ? choice(company.code, company.name) : undefined,
    address: known.workAddress,
    phone: typings.phone.read(known.companyPhone ?? ''),
    businessType: businessType?.businessCode
      ? { ...businessType, ...choice(businessType.businessCode, businessType.businessDesc) }
      : undefined,
    income: readExtra(known.monthlyIncome),
    extraIncome: readExtra(known.extraMonthlyIncome),
    share: readAmount(known.shareholder),
  }
}

/** The kinds of work that the page has questions for, as the bank calls them. */
export const groupsOf = ({ occupationGroupList }: Occupation) =>
  byOrder(occupationGroupList, ({ sortOrder }) => sortOrder)
    .map(({ code, value }) => choice(code, value))
    .filter(isKind)

const isKind = ({ code }: Choice) => code === 'SA' || code === 'SE'

function groupOf(known: Occupation) {
  const { groupCode, groupDesc } = known.occupation ?? {}
  // The list may lack what was chosen from it before.
  return [...groupsOf(known), choice(groupCode, groupDesc)].find(
    (group) => group.code === groupCode && isKind(group),
  )
}
