import { signal } from '@preact/signals'
import { FormHolder } from '../parts/FormHolder'
import { type Account, accountsOf } from './accounts'
import { inquiryAccounts } from './operations'

/** A page that shows the applicant's accounts. */
export abstract class AccountsHolder<Input extends { done(): void }> extends FormHolder<Input> {
  /** Nothing until the bank has answered. */
  readonly accounts = signal<Account[] | undefined>(undefined)

  protected async load() {
    const maskFlag = this.journey.session.accountMasking
    const reply = await this.ask(inquiryAccounts, { maskFlag })
    if (!reply.ok) return reply
    this.accounts.value = accountsOf(reply.data)
  }
}
