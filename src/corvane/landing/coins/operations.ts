import { list, maybe, numeric, query, record, text } from '../../../api/operation'

export const CoinsSummary = query(
  'CoinsSummary',
  {},
  record({
    availableCoins: numeric,
    pendingExpiryCoins: maybe(numeric),
    openAcctDate: maybe(text),
  }),
  'flat',
)

/** What the customer earned and spent between two days. */
export const CoinsTransactions = query(
  'CoinsTransactions',
  { startDate: text, endDate: text },
  maybe(
    list(
      record({
        igChangeCause: maybe(text),
        igTrxnType: maybe(text),
        trxnCoins: numeric,
        coinsBalance: maybe(numeric),
        trxnAmt: maybe(numeric),
        trxnTime: maybe(text),
        trxnDate: maybe(text),
        marketActivityId: maybe(text),
      }),
    ),
  ),
  'silent',
)
