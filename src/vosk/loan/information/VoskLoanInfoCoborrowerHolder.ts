/*
 * Loads the loan and what must be agreed to, keeps both in one signal for the page, and sends the
 * answers when the customer submits. start() has to succeed first: until then loan is undefined
 * and submit() does nothing. A failed load ends the page, while a failed submission leaves it open
 * with its answers.
 */
import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { VoskNcbConsentPage } from '../../doors'
import { tellMiss } from '../../doubtSubmission'
import { dialogKeys } from '../../parts/dialogKeys'
import type { Detail } from '../../parts/loan/details'
import type { VoskJourney } from '../../VoskJourney'
import { Agreement, type LoanInformation } from './Agreement'
import {
  inquiryLoanInformation,
  inquiryLoanInformationCoborrower,
  postLoanInformation,
} from './operations'

const popupKeys = dialogKeys('VoskLoanInformationCoBorrower.singleActionDialog')

/** The loan that somebody else has chosen, for who borrows with them to agree to. */
export class VoskLoanInfoCoborrowerHolder extends PageHolder<VoskJourney, { done(): void }> {
  /**
   * Set in one go once both replies are there, so the page never sees the information without the
   * details.
   */
  readonly loan = signal<
    { information: LoanInformation; agreement: Agreement; details: Detail[] } | undefined
  >(undefined)

  private get application() {
    const { applicationId, productType } = this.journey.application
    return { applicationId, productType }
  }

  override async start() {
    const [information, loan] = await Promise.all([
      this.ask(inquiryLoanInformation, {
        ...this.application,
        isReferral: '1',
        consentType: ['MODEL_CONSENT'],
      }),
      this.ask(inquiryLoanInformationCoborrower, this.application),
    ])
    if (information.ok && loan.ok) {
      this.loan.value = {
        information: information.data,
        agreement: this.journey.resume('agreement', new Agreement(information.data)),
        details: loan.data.details,
      }
      return
    }
    // If both requests fail, only the failure of information is told. The empty object can't be
    // reached, since one of the two has failed here; it satisfies the types. The page ends after
    // the popup.
    await this.fail(information.ok ? (loan.ok ? {} : loan) : information, popupKeys)
    this.input.done()
  }

  async submit() {
    const { agreement } = this.loan.value ?? {}
    // Also covers a call before the loan has been loaded.
    if (!agreement?.complete) return
    const args = { ...this.application, isReferral: '1', ...agreement.request }
    // What is agreed to again is the same.
    const outcome = await this.send(postLoanInformation, args, async () => false)
    if (outcome.is !== 'done') return tellMiss(this.journey, outcome, popupKeys)
    return this.journey.navigator.push(VoskNcbConsentPage, {})
  }
}
