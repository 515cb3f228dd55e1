import { type DataOf, flag, lenient, number, query, record, text } from '../../../api/operation'
import { content } from '../parts/content'

/** Everything about a draw-down that was made, for its slip and for its details. */
export const getDrawdownData = query(
  'getDrawdownData',
  { Drawdown: record({ drawdownTrxnSeq: text, prodPackageId: text, tilesVersion: text }) },
  lenient({
    trxnDate: text,
    transactionId: text,
    payeeAcctName: text,
    payeeAcctNo: text,
    drawdownAmt: number,
    totalInterest: number,
    /** The part that coins keep free of interest, the part that bears it, and the number of coins. */
    drawdownAmountWithCoin: number,
    drawdownAmountWithoutCoin: number,
    integral: number,
    installment: number,
    installmentAmountWithCoin: number,
    installmentAmountWithoutCoin: number,
    totalPeriods: number,
    fromDate: text,
    toDate: text,
    rpymDay: text,
    monthlyInterestRateWithoutCoin: number,
    yearlyInterestRateWithoutCoin: number,
    rateDesc: text,
    spreadRate: text,
    originalBaseRate: text,
    /** Whether everything is paid back. */
    settInd: flag,
    /** "B" when the money paid a bill. */
    trxnFlag: text,
    billerName: text,
    billerId: text,
    ref1: text,
    ref2: text,
    ref3: text,
    originalProdPackageId: text,
    content,
  }),
)

export type DrawdownDetails = NonNullable<DataOf<typeof getDrawdownData.data>>
