import { flag, list, maybe, query, record, text } from '../../api/operation'
import { texts } from '../parts/schemas'

export const inquiryAccounts = query(
  'inquiryAccounts',
  { maskFlag: flag },
  record({
    accounts: maybe(
      list(
        record({
          ...texts('sortSequence', 'accountNo', 'accountNoDisplay', 'accountName', 'nickname'),
          ...texts('accountTypeCode', 'accountTypeDescription'),
          accountEligibility: maybe(list(text)),
        }),
      ),
    ),
  }),
)
