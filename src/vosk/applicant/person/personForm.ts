import type { DataOf } from '../../../api/operation'
import { Form, type Rules } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { missingWay, type VoskAddress } from '../../address/VoskAddress'
import { tooYoungSpouse } from '../../parts/birthday'
import { wrongName } from '../../parts/isName'
import { asked } from '../../parts/labels'
import { described, named } from '../../parts/lists'
import { required } from '../../parts/required'
import { wrongCitizenId } from '../../parts/wrongCitizenId'
import type { inquiryPersonalInformation } from './operations'

export type Person = DataOf<typeof inquiryPersonalInformation.data>

interface ApplicantAnswers {
  registrationAddress?: VoskAddress
  mailingAddress?: VoskAddress
  mobileNo?: Choice
  education?: Choice
  maritalStatus?: Choice
}

interface SpouseAnswers {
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

export type Answers = ApplicantAnswers & SpouseAnswers

/** The bank's codes for what the form asks. */
export type ApplicantQuestion =
  'REG_ADDR' | 'MAILING_ADDR' | 'MOBILE' | 'EDUCATION' | 'MARITAL_STATUS'

export type SpouseQuestion =
  | 'SPOUSE_TITLE'
  | 'SPOUSE_FIRSTNAME'
  | 'SPOUSE_LASTNAME'
  | 'SPOUSE_DOB'
  | 'SPOUSE_NATIONALITY'
  | 'SPOUSE_CID'
  | 'SPOUSE_PID'
  | 'SPOUSE_LOCAL_ADDR'

/** Whoever is married, also without papers, tells about the other one. The bank's code may say more besides. */
export const isMarried = ({ maritalStatus }: Partial<Answers>) =>
  /[MNR]/.test(maritalStatus?.code ?? '')

export const isThai = ({ spouseNationality }: Answers) => spouseNationality?.code === 'TH'

const address = { required, rules: [missingWay] }

const name = { required, rules: [wrongName] }

function applicantRules({ labelList }: Person): Rules<Answers, keyof ApplicantAnswers> {
  const asks = (code: ApplicantQuestion) => asked(labelList, code)
  return {
    registrationAddress: { asked: asks('REG_ADDR'), ...address },
    mailingAddress: { asked: asks('MAILING_ADDR'), ...address },
    mobileNo: { asked: asks('MOBILE'), required },
    education: { asked: asks('EDUCATION'), required },
    maritalStatus: { asked: asks('MARITAL_STATUS'), required },
  }
}

function spouseRules({ labelList }: Person): Rules<Answers, keyof SpouseAnswers> {
  const asks = (code: SpouseQuestion, when?: (answers: Answers) => unknown) =>
    asked(labelList, code, when)
  const shown = isMarried
  const asksThai = asks('SPOUSE_CID')
  const asksForeigner = asks('SPOUSE_PID', ({ spouseNationality }) => spouseNationality)
  return {
    spouseTitle: { shown, asked: asks('SPOUSE_TITLE'), required },
    spouseFirstname: { shown, asked: asks('SPOUSE_FIRSTNAME'), ...name },
    spouseLastname: { shown, asked: asks('SPOUSE_LASTNAME'), ...name },
    spouseBirthdate: {
      shown,
      asked: asks('SPOUSE_DOB'),
      required,
      rules: [tooYoungSpouse],
    },
    spouseNationality: { shown, asked: asks('SPOUSE_NATIONALITY'), required },
    spouseReferenceNo: {
      shown,
      asked: (answers) => (isThai(answers) ? asksThai : asksForeigner)(answers),
      required,
      rules: [(id, answers) => isThai(answers) && wrongCitizenId(id)],
    },
    sameAddress: { shown, asked: asks('SPOUSE_LOCAL_ADDR') },
    spouseAddress: {
      shown: (answers) => isMarried(answers) && !answers.sameAddress,
      asked: asks('SPOUSE_LOCAL_ADDR'),
      ...address,
    },
  }
}

const digitsOf = (phone: string) => phone.replaceAll('-', '')

/** What the bank knows of a person, to be completed and changed. */
export function personForm(known: Person) {
  const { spouseInfo: spouseKnown } = known
  const { selectedMobile = '', secureMobile = [] } = known.mobile ?? {}
  // What the customer chose before may come back without its hyphens.
  const chosen = secureMobile.find((mobile) => digitsOf(mobile) === digitsOf(selectedMobile))
  return new Form<Answers>(
    {
      registrationAddress: known.registrationAddress,
      mailingAddress: known.mailingAddress,
      mobileNo: named(chosen ?? selectedMobile),
      education: described(known.education),
      maritalStatus: described(known.maritalStatus),
      spouseTitle: named(spouseKnown?.title),
      spouseFirstname: spouseKnown?.firstName ?? '',
      spouseLastname: spouseKnown?.lastName ?? '',
      spouseBirthdate: spouseKnown?.birthdate ?? '',
      spouseNationality: described(spouseKnown?.nationality),
      spouseReferenceNo: spouseKnown?.referenceNo ?? '',
      sameAddress: spouseKnown?.homeAddressFlag === '1',
      spouseAddress: spouseKnown?.homeAddress,
    },
    { ...applicantRules(known), ...spouseRules(known) },
    { strict: true },
  )
}
