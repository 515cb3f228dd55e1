/*
 * Answers the two coin operations, the balance and the transactions of a month, and lists the
 * stories around them. `history` makes up the transactions from the requested start date, so any
 * month can be asked for without stored data. The stories replace one or both answers to show a
 * new, missing or failing account.
 */
import { today } from '../../../src/text/today'
import type { Answers, Story } from '../story'
import type * as operations from './operations'

type Operations = typeof operations

const coins = (name: string, answers: Answers<Operations> = {}): Story<Operations> => ({
  name,
  deepLink: 'radezi://loyalty/coinsummary?source=home',
  answers,
})

/** Coins earned and spent in a month. Long ago nothing happened in some. */
const history = (startDate: string) => {
  // Only months are compared, not years. The start date has no dashes, so its month is at 4 to 6,
  // while today's is at 5 to 7.
  const age = Number(today().slice(5, 7)) - Number(startDate.slice(4, 6))
  // Adding 12 keeps the remainder positive over a change of year. In January, a start in February
  // gives 1 - 2 = -1, then 11, so that month is empty; in December the empty month is January.
  if ((age + 12) % 12 === 11) return []
  const month = `${startDate.slice(0, 4)}-${startDate.slice(4, 6)}`
  const day = (number: string) => `${month}-${number}`
  // Newest first, with several entries on some days.
  return [
    { trxnDate: day('14'), igTrxnType: '02', igChangeCause: '06', trxnCoins: 500 },
    { trxnDate: day('14'), igTrxnType: '01', marketActivityId: '02', trxnCoins: 10 },
    { trxnDate: day('09'), igTrxnType: '01', marketActivityId: '04', trxnCoins: 1.25 },
    { trxnDate: day('05'), igTrxnType: '01', marketActivityId: '03', trxnCoins: 120.5 },
    { trxnDate: day('05'), igTrxnType: '02', igChangeCause: '05', trxnCoins: 33 },
    { trxnDate: day('02'), igTrxnType: '01', marketActivityId: '01', trxnCoins: 1000 },
    { trxnDate: day('02'), igTrxnType: '01', marketActivityId: '06', trxnCoins: 5 },
    { trxnDate: day('01'), igTrxnType: '02', igChangeCause: '07', trxnCoins: 2 },
    { trxnDate: day('01'), igTrxnType: '01', marketActivityId: '02', trxnCoins: 10 },
  ]
}

export const usualCoins = (): Answers<Operations> => ({
  CoinsSummary: () => ({
    data: {
      availableCoins: 1234.5,
      minimumCoins: 100,
      pendingExpiryCoins: 120,
      openAcctDate: '2020-02-29',
    },
  }),
  CoinsTransactions: (_call, { startDate }) => ({ data: history(startDate) }),
})

export const coinsStories: Story<Operations>[] = [
  coins('coins'),
  coins('coins-new', {
    CoinsSummary: () => ({ data: { availableCoins: 0, openAcctDate: '' } }),
    CoinsTransactions: () => ({ data: [] }),
  }),
  coins('coins-none', { CoinsSummary: () => ({ code: 1899 }) }),
  coins('coins-failing', { CoinsTransactions: () => ({ code: 5000 }) }),
]
