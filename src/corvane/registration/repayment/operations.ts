import { integer, list, maybe, query, record, text, textOrNull } from '../../../api/operation'

/** On which days and in which ways a new loan can be paid back. */
export const getRepaymentDetail = query(
  'getRepaymentDetail',
  { productType: textOrNull, productId: text },
  record({
    totalAccounts: integer,
    productType: text,
    /** Days of the month. */
    availableRepaymentDates: list(integer),
    availableRepaymentMethod: list(text),
    mobileNumber: text,
    creditLimitAccountNumber: text,
    /** The customer's deposit accounts that can be debited. */
    accounts: maybe(
      list(
        record({
          accountNumber: maybe(text),
          accountName: maybe(text),
          nickname: maybe(text),
          accountTypeCode: maybe(text),
          accountTypeDesc: maybe(text),
        }),
      ),
    ),
  }),
)
