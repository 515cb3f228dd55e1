import type { Rules } from '../../ui/form/Form'
import { required } from '../parts/required'
import type { Home } from './Home'
import type { Answers } from './homeForm'

export interface ConfirmationAnswers {
  isRight: boolean
  /** Whether the customer has codes of those who sent them. */
  hasCodes: boolean
  code1: string
  code2: string
}

/** The bank's codes for what the form asks here. */
export type ConfirmationQuestion =
  'DATA_CONFIRMATION' | 'REFERENCE_CODE' | 'REFERENCE_CODE_1' | 'REFERENCE_CODE_2'

export function startConfirmation({ info }: Home): ConfirmationAnswers {
  const { confirmation, referenceCode1 = '', referenceCode2 = '' } = info
  return {
    isRight: confirmation === '1',
    hasCodes: referenceCode1 !== '' || referenceCode2 !== '',
    code1: referenceCode1,
    code2: referenceCode2,
  }
}

export function confirmationRules(home: Home): Rules<Answers, keyof ConfirmationAnswers> {
  const hasCodes = ({ hasCodes }: Answers) => !home.isTogether && hasCodes
  return {
    isRight: { ...home.asks('DATA_CONFIRMATION'), rules: [(isRight) => !isRight && required] },
    hasCodes: home.asks('REFERENCE_CODE', () => !home.isTogether),
    code1: home.asks('REFERENCE_CODE_1', hasCodes),
    code2: home.asks('REFERENCE_CODE_2', hasCodes),
  }
}
