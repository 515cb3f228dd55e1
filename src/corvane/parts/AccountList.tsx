import { formatAccount } from '../../text/formatAccount'
import type { Account } from '../../ui/AccountCards'
import css from './AccountList.module.css'

interface AccountListProps<A extends Account> {
  accounts: A[]
  masked: boolean
  onChoose(account: A): void
}

/** Accounts below one another, of which a tap chooses one. */
export function AccountList<A extends Account>({
  accounts,
  masked,
  onChoose,
}: AccountListProps<A>) {
  return (
    <ul class={css.accounts}>
      {accounts.map((account) => (
        <li>
          <button type="button" onClick={() => onChoose(account)} data-key={account.accountNumber}>
            {account.accountName}
            <small>{formatAccount(account.accountNumber, masked)}</small>
          </button>
        </li>
      ))}
    </ul>
  )
}
