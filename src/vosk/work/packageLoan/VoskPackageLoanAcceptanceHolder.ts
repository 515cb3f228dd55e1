import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { dialogKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import { VoskRepaymentMethodPage } from '../repayment/VoskRepaymentMethodPage'
import { answeredLoan } from './answeredLoan'
import { type PackageLoan, postPackageLoanAcceptance } from './operations'

const popupKeys = dialogKeys('VOSKPackageLoanAcceptancePageKey.singleActionDialog')

export interface AcceptanceInput {
  /** The employer, by the bank's code. */
  company: string
  offer: PackageLoan
  done(): void
}

/** Whether the applicant wants the loan on the terms that their employer has agreed with the bank. */
export class VoskPackageLoanAcceptanceHolder extends PageHolder<VoskJourney, AcceptanceInput> {
  /** Nothing until the applicant has chosen. */
  readonly answer = signal(this.answered)

  /** What they have told of this employer's loan before. */
  private get answered() {
    const { value: last } = answeredLoan(this.journey)
    return last?.company === this.input.company ? last.flag : undefined
  }

  async next() {
    const { journey, input } = this
    const { company, offer } = input
    const flag = this.answer.value
    if (!flag) return
    const reply = await this.ask(postPackageLoanAcceptance, {
      applicationId: journey.application.applicationId,
      packageLoanFlag: flag,
    })
    if (!reply.ok) return this.fail(reply, popupKeys)
    answeredLoan(journey).value = { company, flag }
    return journey.navigator.push(VoskRepaymentMethodPage, {
      packageLoan: flag === 'Y' ? offer : undefined,
    })
  }
}
