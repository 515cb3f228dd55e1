import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { dialogKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import type { Repayment } from '../repayment/VoskRepaymentMethodHolder'
import { VoskRepaymentMethodPage } from '../repayment/VoskRepaymentMethodPage'
import { type PackageLoan, postPackageLoanAcceptance } from './operations'

const popupKeys = dialogKeys('VOSKPackageLoanAcceptancePageKey.singleActionDialog')

interface Acceptance {
  accepted: boolean
  repayment?: Repayment
}

export interface AcceptanceInput {
  offer: PackageLoan
  repayment?: Repayment
  /** Hands back what the bank knows by now of the applicant's answer. */
  done(answer?: Acceptance): void
}

/** Whether the applicant wants the loan on the terms that their employer has agreed with the bank. */
export class VoskPackageLoanAcceptanceHolder extends PageHolder<VoskJourney, AcceptanceInput> {
  /** Nothing until the applicant has chosen. */
  readonly answer = signal<'Y' | 'N' | undefined>(undefined)
  private accepted?: boolean
  private repayment = this.input.repayment

  back() {
    const { accepted, repayment } = this
    this.input.done(accepted === undefined ? undefined : { accepted, repayment })
  }

  async next() {
    const { answer, journey, input } = this
    if (!answer.value) return
    const reply = await this.ask(postPackageLoanAcceptance, {
      applicationId: journey.application.applicationId,
      packageLoanFlag: answer.value,
    })
    if (!reply.ok) return this.fail(reply, popupKeys)
    this.accepted = answer.value === 'Y'
    const choice = await journey.navigator.push(VoskRepaymentMethodPage, {
      packageLoan: this.accepted ? input.offer : undefined,
      choice: this.repayment,
    })
    this.repayment = choice ?? this.repayment
  }
}
