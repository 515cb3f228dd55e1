import { formatAccount } from '../text/formatAccount'
import { Cards } from './Cards'

export interface Account {
  accountNumber: string
  accountName: string
}

interface AccountCardsProps<A extends Account> {
  label: string
  accounts: A[]
  chosen?: A
  masked: boolean
  onChoose(account: A): void
  /** Leads to accounts that have no card. */
  others?: { icon: string; bySwipe?: boolean; open(): void }
  dataKey: string
  dotsKey?: string
}

/** More than these are chosen from a list. */
export const mostCards = 4

/** The accounts that the customer may choose from. */
export function AccountCards<A extends Account>(props: AccountCardsProps<A>) {
  const { accounts, masked, others, ...rest } = props
  return (
    <Cards
      {...rest}
      bySwipe
      items={accounts.slice(0, mostCards)}
      last={others && { ...others, label: 'บัญชีอื่นๆ' }}
    >
      {({ accountName, accountNumber }) => (
        <>
          <b>{accountName}</b>
          {formatAccount(accountNumber, masked)}
        </>
      )}
    </Cards>
  )
}
