import { signal } from '@preact/signals'
import type { PopupKeys } from '../../journey/Journey'
import { PageHolder } from '../../journey/PageHolder'
import type { VoskJourney } from '../VoskJourney'
import { type Account, accountsOf } from './accounts'
import { inquiryAccounts } from './operations'

/** A page that shows the applicant's accounts. */
export abstract class AccountsHolder<Input extends { done(): void }> extends PageHolder<
  VoskJourney,
  Input
> {
  /** Nothing until the bank has answered. */
  readonly accounts = signal<Account[] | undefined>(undefined)
  protected abstract readonly popupKeys: PopupKeys

  override async start() {
    const maskFlag = this.journey.session.accountMasking
    const reply = await this.ask(inquiryAccounts, { maskFlag })
    if (!reply.ok) {
      await this.fail(reply, this.popupKeys)
      return this.input.done()
    }
    this.accounts.value = accountsOf(reply.data)
  }
}
