import type { VoskJourney } from '../../VoskJourney'
import type { PackageLoan } from '../packageLoan/operations'
import { VoskPackageLoanAcceptancePage } from '../packageLoan/VoskPackageLoanAcceptancePage'
import type { Repayment } from '../repayment/VoskRepaymentMethodHolder'
import { VoskRepaymentMethodPage } from '../repayment/VoskRepaymentMethodPage'
import type { Occupation } from './occupationForm'

/** What the applicant has made of their employer's loan. It counts as long as they work there. */
export class EmployerLoan {
  /** The employer whose loan they have accepted. */
  private partner?: string
  private repayment?: { company: string; choice: Repayment }

  constructor(
    private readonly journey: VoskJourney,
    { packageLoanFlag, company }: Occupation,
  ) {
    if (packageLoanFlag === 'Y') this.partner = company?.code
  }

  /** Leads on by what the employer offers. */
  goOn(company: string, offer: PackageLoan) {
    return offer.offerPackageLoan === 'Y'
      ? this.show(company, offer)
      : this.chooseRepayment(company, offer)
  }

  private async show(company: string, offer: PackageLoan) {
    const answer = await this.journey.navigator.push(VoskPackageLoanAcceptancePage, {
      offer,
      repayment: this.repaymentAt(company),
    })
    if (!answer) return
    this.partner = answer.accepted ? company : undefined
    if (answer.repayment) this.repayment = { company, choice: answer.repayment }
  }

  private async chooseRepayment(company: string, offer: PackageLoan) {
    const choice = await this.journey.navigator.push(VoskRepaymentMethodPage, {
      packageLoan: company && company === this.partner ? offer : undefined,
      choice: this.repaymentAt(company),
    })
    if (choice) this.repayment = { company, choice }
  }

  private repaymentAt(company: string) {
    return this.repayment?.company === company ? this.repayment.choice : undefined
  }
}
