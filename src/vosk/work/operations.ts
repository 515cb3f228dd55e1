import { flag, list, maybe, query, record, text } from '../../api/operation'

export const inquiryAccounts = query(
  'inquiryAccounts',
  { maskFlag: flag },
  maybe(
    record({
      accounts: maybe(
        list(
          record({
            sortSequence: maybe(text),
            accountNo: maybe(text),
            accountNoDisplay: maybe(text),
            accountName: maybe(text),
            nickname: maybe(text),
            accountTypeCode: maybe(text),
            accountTypeDescription: maybe(text),
            accountEligibility: maybe(list(text)),
          }),
        ),
      ),
    }),
  ),
)
