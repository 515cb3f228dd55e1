import type { DataOf } from '../../../api/operation'
import { inOrder } from '../inOrder'
import type { getRepaymentDetail } from './operations'

type BankAccount = NonNullable<DataOf<typeof getRepaymentDetail.data>['accounts']>[number]

/** An account that can be debited, under the name by which the customer knows it. */
export interface DebitAccount {
  accountNumber: string
  accountName: string
  accountType?: string
}

/** Those that the customer has named come first, then each kind together. Without a number nothing can be debited. */
export function readAccounts(accounts: BankAccount[] = []): DebitAccount[] {
  const place = ({ nickname, accountTypeCode, accountNumber }: BankAccount) => {
    if (nickname) return `1 ${nickname}`
    return accountTypeCode ? `2 ${accountTypeCode} ${accountNumber}` : `3 ${accountNumber}`
  }
  return inOrder(accounts, place).flatMap(
    ({ accountNumber, nickname, accountTypeDesc: accountType }) =>
      accountNumber
        ? [{ accountNumber, accountName: nickname || accountType || '', accountType }]
        : [],
  )
}
