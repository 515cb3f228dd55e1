import { formatAccount } from '../../text/formatAccount'
import type { Account } from '../../ui/AccountCards'
import { Icon } from '../../ui/Icon'
import { icon } from '../../ui/pictures'
import css from './AccountList.module.css'

interface AccountListProps<A extends Account> {
  accounts: A[]
  chosen?: A
  masked: boolean
  onChoose(account: A): void
}

/** Accounts below one another, of which a tap chooses one. */
export function AccountList<A extends Account>({
  accounts,
  chosen,
  masked,
  onChoose,
}: AccountListProps<A>) {
  return (
    <ul class={css.accounts} data-known>
      {accounts.map((account) => (
        <li>
          <button
            type="button"
            aria-current={account.accountNumber === chosen?.accountNumber}
            onClick={() => onChoose(account)}
            data-key={account.accountNumber}
          >
            <span>
              {account.accountName}
              <small>{formatAccount(account.accountNumber, masked)}</small>
            </span>
            <Icon src={icon('check')} />
          </button>
        </li>
      ))}
    </ul>
  )
}
