import { signal } from '@preact/signals'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { AccountsHolder } from '../AccountsHolder'
import type { Account } from '../accounts'
import type { Repayment } from '../repayment/VoskRepaymentMethodHolder'
import { VoskRepaymentMethodPage } from '../repayment/VoskRepaymentMethodPage'
import { postAccount } from './operations'

/** Whether the applicant's income comes to an account of the bank, which then speaks for it. */
export class VoskMainOperatingAccountHolder extends AccountsHolder<{ done(): void }> {
  protected readonly popupKeys = dialogTextKeys('MainOperatingAccount.errorDialog')
  /** Nothing until the applicant has chosen. */
  readonly usesBank = signal<boolean | undefined>(undefined)
  private readonly picked = signal<Account | undefined>(undefined)
  private repayment?: Repayment

  /** The account that the page shows as chosen. */
  get account() {
    return this.usesBank.value ? (this.picked.value ?? this.accounts.value?.[0]) : undefined
  }

  pick(account: Account) {
    this.picked.value = account
  }

  async next() {
    const { productType, applicationId } = this.journey.application
    this.track('VOSK_4_3_occ_info_main_acct', { wkr_account: this.usesBank.value ? 'Yes' : 'No' })
    const accountNo = this.account?.accountNo ?? ''
    const reply = await this.ask(postAccount, { productType, applicationId, accountNo })
    if (!reply.ok) return this.fail(reply, this.popupKeys)
    const { repayment } = this
    const choice = await this.journey.navigator.push(VoskRepaymentMethodPage, { choice: repayment })
    this.repayment = choice ?? repayment
  }
}
