import type { DataOf } from '../../api/operation'
import { formatAccount } from '../../text/formatAccount'
import { byOrder } from '../parts/byOrder'
import type { inquiryAccounts } from './operations'

/** An account as the customer picks it. Two may look the same: only the number tells them apart. */
export interface Account {
  accountNo: string
  accountName: string
  accountTypeCode: string
  /** What its card says. */
  title: string
  digits: string
  /** Whether the money of a loan may be paid into it. */
  receives: boolean
}

/** The accounts in the bank's order. One without a number can't be chosen. */
export function accountsOf({ accounts }: DataOf<typeof inquiryAccounts.data>): Account[] {
  return byOrder(accounts, ({ sortSequence }) => sortSequence).flatMap((account) =>
    account.accountNo
      ? {
          accountNo: account.accountNo,
          accountName: account.accountName ?? '',
          accountTypeCode: account.accountTypeCode ?? '',
          title: account.nickname || (account.accountTypeDescription ?? ''),
          // No card is blank.
          digits: account.accountNoDisplay || formatAccount(account.accountNo, true),
          receives: account.accountEligibility?.includes('LENDING_TARGET') ?? false,
        }
      : [],
  )
}

/** The account that was picked, or the first one, which the page shows as chosen. */
export function findAccount(accounts: Account[] | undefined, accountNo: string | undefined) {
  return accounts?.find((account) => account.accountNo === accountNo) ?? accounts?.[0]
}
