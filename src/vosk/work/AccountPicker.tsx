import { Cards } from '../../ui/Cards'
import type { Account } from './accounts'

interface AccountPickerProps {
  label: string
  accounts: readonly Account[]
  chosen: Account | undefined
  onChoose(account: Account): void
  /** Of the list, and of what each card says. */
  keys: { list: string; title: string; digits: string }
}

/** The applicant's accounts, one of which they pick. */
export function AccountPicker({ accounts, keys, ...props }: AccountPickerProps) {
  return (
    <Cards {...props} bySwipe items={accounts} dataKey={keys.list}>
      {({ title, digits }) => (
        <>
          <b data-key={keys.title}>{title}</b>
          <span data-key={keys.digits}>{digits}</span>
        </>
      )}
    </Cards>
  )
}
