import { Form } from '../../ui/form/Form'
import { type ConfirmationAnswers, confirmationRules, startConfirmation } from './confirmationRules'
import type { Home } from './Home'
import { type HomeAnswers, homeRules, startHome } from './homeRules'
import { type InstallmentAnswers, installmentRules, startInstallment } from './installmentRules'
import { type InsuranceAnswers, insuranceRules, startInsurance } from './insuranceRules'
import { type KnownHomeAnswers, knownHomeRules, startKnownHome } from './knownHomeRules'
import { type StatusAnswers, startStatus, statusRules } from './statusRules'

export type Answers = KnownHomeAnswers &
  HomeAnswers &
  StatusAnswers &
  InstallmentAnswers &
  InsuranceAnswers &
  ConfirmationAnswers

/** Begins with what the bank knows, so that the customer only adds what is missing or has changed. */
export function homeForm(home: Home) {
  return new Form<Answers>(
    {
      ...startKnownHome(home),
      ...startHome(home),
      ...startStatus(home),
      ...startInstallment(home),
      ...startInsurance(home),
      ...startConfirmation(home),
    },
    {
      ...knownHomeRules(home),
      ...homeRules(home),
      ...statusRules(home),
      ...installmentRules(home),
      ...insuranceRules(home),
      ...confirmationRules(home),
    },
    { strict: true },
  )
}
