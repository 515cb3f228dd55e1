import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { VoskJourney } from '../../VoskJourney'
import type { Repayment } from '../repayment/VoskRepaymentMethodHolder'
import { VoskRepaymentMethodPage } from '../repayment/VoskRepaymentMethodPage'
import { type PackageLoan, postPackageLoanAcceptance } from './operations'

export interface AcceptanceInput {
  offer: PackageLoan
  /** Hands back whether the bank knows by now that the applicant accepts. */
  done(accepted?: boolean): void
}

/** Whether the applicant wants the loan on the terms that their employer has agreed with the bank. */
export class VoskPackageLoanAcceptanceHolder extends PageHolder<VoskJourney, AcceptanceInput> {
  /** Nothing until the applicant has chosen. */
  readonly answer = signal<'Y' | 'N' | undefined>(undefined)
  private accepted?: boolean
  private repayment?: Repayment

  back() {
    this.input.done(this.accepted)
  }

  async next() {
    const { answer, journey, input } = this
    if (!answer.value) return
    const reply = await this.ask(postPackageLoanAcceptance, {
      applicationId: journey.application.applicationId,
      packageLoanFlag: answer.value,
    })
    if (!reply.ok) return this.fail(reply, 'VOSKPackageLoanAcceptancePageKey.singleActionDialog')
    this.accepted = answer.value === 'Y'
    const choice = await journey.navigator.push(VoskRepaymentMethodPage, {
      packageLoan: this.accepted ? input.offer : undefined,
      choice: this.repayment,
    })
    this.repayment = choice ?? this.repayment
  }
}
