import { signal } from '@preact/signals'
import { PageHolder, useStateHolder } from '../../../journey/PageHolder'
import { Page } from '../../../ui/Page'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { AccountList } from '../../parts/AccountList'
import { type Account, getDrawdownAccount } from './operations'

interface Input {
  chosen?: Account
  done(account?: Account): void
}

class AccountChooserHolder extends PageHolder<CorvaneJourney, Input> {
  readonly accounts = signal<Account[]>([])

  override async start() {
    const reply = await this.ask(getDrawdownAccount, {})
    if (reply.ok) {
      this.accounts.value = reply.data.accounts
      return
    }
    await this.fail({}, 'loan_draw.button.error_dialog_button_title')
    this.input.done()
  }
}

/** All accounts that can get the money. */
export function CorvaneDrawdownAccountChooserPage(input: Input) {
  const { accounts, journey } = useStateHolder(AccountChooserHolder, input)
  const key = 'loan_drawdown.appBar'
  return (
    <Page title="เลือกบัญชีรับเงิน" titleKey={key} back={{ key, run: () => input.done() }}>
      <AccountList
        accounts={accounts.value}
        chosen={input.chosen}
        masked={journey.session.accountMasking}
        onChoose={(account) => input.done(account)}
      />
    </Page>
  )
}
