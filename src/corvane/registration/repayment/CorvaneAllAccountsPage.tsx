import { Page } from '../../../ui/Page'
import { AccountList } from '../../parts/AccountList'
import type { DebitAccount } from './DebitAccount'

interface AllAccountsInput {
  accounts: DebitAccount[]
  chosen?: DebitAccount
  masked: boolean
  done(account?: DebitAccount): void
}

/** All accounts that can be debited. */
export function CorvaneAllAccountsPage({ accounts, chosen, masked, done }: AllAccountsInput) {
  return (
    <Page
      title="เลือกบัญชีสำหรับหักอัตโนมัติ"
      back={{ key: 'all_accounts.button.close', run: done, cross: true }}
    >
      <AccountList accounts={accounts} chosen={chosen} masked={masked} onChoose={done} />
    </Page>
  )
}
