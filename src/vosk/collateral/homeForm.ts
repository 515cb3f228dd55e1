import { Form } from '../../ui/form/Form'
import {
  type ConfirmationAnswers,
  type ConfirmationQuestion,
  confirmationRules,
  startConfirmation,
} from './confirmationRules'
import type { Home } from './Home'
import {
  type DescribedQuestion,
  type HomeAnswers,
  type HomeQuestion,
  homeRules,
  startHome,
} from './homeRules'
import {
  type InstallmentAnswers,
  type InstallmentQuestion,
  installmentRules,
  startInstallment,
} from './installmentRules'
import {
  type InsuranceAnswers,
  type InsuranceQuestion,
  insuranceRules,
  startInsurance,
} from './insuranceRules'
import { type StatusAnswers, type StatusQuestion, startStatus, statusRules } from './statusRules'

export type Answers = HomeAnswers &
  StatusAnswers &
  InstallmentAnswers &
  InsuranceAnswers &
  ConfirmationAnswers

export type Question =
  | HomeQuestion
  | DescribedQuestion
  | StatusQuestion
  | InstallmentQuestion
  | InsuranceQuestion
  | ConfirmationQuestion

/** What isn't about one of several homes. Every other answer goes with its home. */
type OfNone =
  | 'card'
  | 'plot'
  | 'plan'
  | 'downPayment'
  | 'saleName'
  | 'salePhone'
  | 'signingDay'
  | 'keptPrice'
  | 'life'
  | 'coverage'
  | 'hasCodes'
  | 'code1'
  | 'code2'
  | keyof InstallmentAnswers

/** Of another home nothing is told yet. */
export const nothingTold = {
  construction: undefined,
  developer: undefined,
  project: undefined,
  address: undefined,
  deed: '',
  area: '',
  price: '',
  ownership: undefined,
  livesThere: '',
  isMortgaged: '',
  isAtBank: '',
  bank: undefined,
  fire: '',
  use: undefined,
  isRight: false,
} satisfies Partial<Answers> & Record<Exclude<keyof Answers, OfNone>, unknown>

/** What is told of one home, and says nothing of another. */
export function aboutHome(answers: Answers): Partial<Answers> {
  const names = Object.keys(nothingTold) as (keyof typeof nothingTold)[]
  return Object.fromEntries(names.map((name) => [name, answers[name]]))
}

/** Begins with what the bank knows, so that the customer only adds what is missing or has changed. */
export function homeForm(home: Home) {
  return new Form<Answers>(
    {
      ...startHome(home),
      ...startStatus(home),
      ...startInstallment(home),
      ...startInsurance(home),
      ...startConfirmation(home),
    },
    {
      ...homeRules(home),
      ...statusRules(home),
      ...installmentRules(home),
      ...insuranceRules(home),
      ...confirmationRules(home),
    },
    { strict: true },
  )
}
