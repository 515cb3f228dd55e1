import { signal } from '@preact/signals'
import { PageHolder, useStateHolder } from '../../../journey/PageHolder'
import { formatAccount } from '../../../text/formatAccount'
import { Page } from '../../../ui/Page'
import type { CorvaneJourney } from '../../CorvaneJourney'
import css from './CorvaneDrawdownAccountChooserPage.module.css'
import { type Account, getDrawdownAccount } from './operations'

interface Input {
  done(account?: Account): void
}

class AccountChooserHolder extends PageHolder<CorvaneJourney, Input> {
  readonly accounts = signal<Account[]>([])

  override async start() {
    const reply = await this.ask(getDrawdownAccount, {})
    if (reply.ok) {
      this.accounts.value = reply.data.accounts ?? []
      return
    }
    await this.fail(reply, 'loan_draw.button.error_dialog_button_title')
    this.input.done()
  }
}

/** All accounts that can get the money. */
export function CorvaneDrawdownAccountChooserPage(input: Input) {
  const { accounts, journey } = useStateHolder(AccountChooserHolder, input)
  const key = 'loan_drawdown.appBar'
  return (
    <Page title="เลือกบัญชีรับเงิน" titleKey={key} back={{ key, run: () => input.done() }}>
      <ul class={css.accounts}>
        {accounts.value.map((account) => (
          <li>
            <button type="button" onClick={() => input.done(account)}>
              {account.accountName}
              <small>{formatAccount(account.accountNumber, journey.session.accountMasking)}</small>
            </button>
          </li>
        ))}
      </ul>
    </Page>
  )
}
