import * as v from 'valibot'
import {
  always,
  type DataOf,
  flag,
  list,
  maybe,
  mutation,
  number,
  numeric,
  once,
  query,
  record,
  text,
  textOrNull,
} from '../../../api/operation'
import { tilesOr } from '../../parts/tilesOr'

const textOrEmpty = v.nullish(text, '')

/** What can be drawn now, at which rates, and how the page explains it. */
export const getDrawdownInfo = query(
  'getDrawdownInfo',
  { prodPackageId: text, tilesVersion: tilesOr('54') },
  record({
    content: maybe(
      list(
        record({
          sectionCode: text,
          labelCode: text,
          label: text,
          remark: maybe(text),
          interestRateDesc: maybe(
            list(
              record({
                description: maybe(text),
                subDescriptions: maybe(list(record({ subDescription: maybe(text) }))),
              }),
            ),
          ),
        }),
      ),
    ),
    creditLine: record({
      availableBalance: maybe(text),
      monthlyInterestRateWithoutCoin: number,
      yearlyInterestRateWithoutCoin: number,
      rateDesc: maybe(text),
      baseRate: maybe(text),
      spreadRate: maybe(text),
    }),
    proConf: record({
      /** Days of the month. */
      dueDates: list(text),
      minCreditLimit: text,
      coachMark: maybe(text),
      checkMaxDailyDrawdown: maybe(flag),
    }),
    drawdown: maybe(
      record({ remainingDrawdownAmtPerDay: maybe(text), displayAvailableBalance: text }),
    ),
    /** In months, such as "3,6,12". */
    tenorList: maybe(text),
  }),
  'wordless',
)

export const getDueDateDetail = query(
  'getDueDateDetail',
  { prodPackageId: text },
  record({
    currentMonthlyDueDate: record({ label: maybe(text) }),
    allowMonthlyDueDateChange: maybe(flag),
  }),
  'wordless',
)

export const changeDueDate = once(
  mutation(
    'changeDueDate',
    { dueDate: record({ repaymentDay: text, prodPackageId: text }) },
    undefined,
    'wordless',
  ),
  ({ dueDate }) => dueDate.prodPackageId,
)

/** The coins of a customer who collects them. */
export const CoinsSummary = query(
  'CoinsSummary',
  {},
  record({ availableCoins: maybe(numeric), minimumCoins: maybe(numeric) }),
  'flat',
)

/** How an amount would be paid back. */
export const getInstalments = query(
  'getDrawdownReview',
  {
    drawdownReview: record({
      coinsValue: v.optional(number, 0),
      loanAmtTotal: number,
      totalPeriods: textOrNull,
      prodPackageId: text,
      prodUsage: always('B'),
    }),
  },
  record({ totalPeriods: maybe(number), totalMonthlyInstallment: maybe(number) }),
)

/** The accounts that can get the money. One without a number can't. */
export const getDrawdownAccount = query(
  'getDrawdownAccount',
  {},
  record({
    accounts: v.pipe(
      v.nullish(list(record({ accountNumber: textOrEmpty, accountName: textOrEmpty })), []),
      v.filterItems(({ accountNumber }) => accountNumber !== ''),
    ),
  }),
)

export type Account = DataOf<typeof getDrawdownAccount.data>['accounts'][number]
