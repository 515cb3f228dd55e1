import { Form, type Rules } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import type { VoskAddress } from '../../address/VoskAddress'
import { tooYoung, tooYoungSpouse } from '../../parts/birthday'
import { isName } from '../../parts/isName'
import { required } from '../../parts/required'
import { wrongCitizenId } from '../../parts/wrongCitizenId'
import type { Owner } from './operations'

interface Person {
  title?: Choice
  firstName: string
  lastName: string
  /** Such as "1990-02-03". */
  birthDate: string
  refNo: string
  relationship?: Choice
  /** "0" with a spouse, "1" without one. */
  spouseStatus: '' | '0' | '1'
}

interface Spouse {
  spouseTitle?: Choice
  spouseFirstName: string
  spouseLastName: string
  spouseBirthDate: string
  spouseRefNo: string
  spouseAddress?: VoskAddress
}

type Answers = Person & Spouse

const name = {
  required,
  rules: [(text: string) => !isName(text) && required],
}

const refNo = {
  required,
  rules: [(id: string) => id.length !== 13 && required, wrongCitizenId],
}

const person: Rules<Answers, keyof Person> = {
  title: { required },
  firstName: name,
  lastName: name,
  birthDate: {
    required,
    rules: [tooYoung],
  },
  refNo,
  relationship: { required },
  spouseStatus: { required },
}

const shown = ({ spouseStatus }: Answers) => spouseStatus === '0'

const spouse: Rules<Answers, keyof Spouse> = {
  spouseTitle: { shown, required },
  spouseFirstName: { shown, ...name },
  spouseLastName: { shown, ...name },
  spouseBirthDate: {
    shown,
    required,
    rules: [tooYoungSpouse],
  },
  spouseRefNo: { shown, ...refNo },
  spouseAddress: { shown, required },
}

export function ownerForm() {
  return new Form<Answers>(
    {
      firstName: '',
      lastName: '',
      birthDate: '',
      refNo: '',
      spouseStatus: '',
      spouseFirstName: '',
      spouseLastName: '',
      spouseBirthDate: '',
      spouseRefNo: '',
    },
    { ...person, ...spouse },
    { strict: true },
  )
}

const identityCard = 'P1'

/** An owner as the bank keeps them. Nothing is told of a spouse whom the customer isn't asked about. */
export function ownerOf(answers: Partial<Answers>, ownership: string): Owner {
  const { title, relationship, spouseTitle, spouseAddress, ...typed } = answers
  const married = typed.spouseStatus === '0'
  const spouseName = [spouseTitle?.label, typed.spouseFirstName, typed.spouseLastName].join(' ')
  return {
    ...typed,
    ...spouseAddress,
    ownershipId: crypto.randomUUID(),
    ownership,
    title: title?.label,
    refDocument: identityCard,
    relationship: relationship?.code,
    relationshipDisplay: `มีความสัมพันธ์เป็น ${relationship?.label}`,
    spouseTitle: spouseTitle?.label,
    spouseRefDocument: married ? identityCard : '',
    maritalDisplay: married ? `มีคู่สมรส ${spouseName}` : '',
  }
}
