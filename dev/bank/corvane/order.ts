/*
 * Plays the bank from the confirmation of a draw-down to its slip and its place in the loan's
 * history. usualOrder joins the account and draw-down answers into one bank, works out a confirmed
 * order with that bank's own review, and stores the result under a new number. getDrawdownData and
 * getLoanSummaryData then read that store, so an order must be confirmed before either shows it.
 * The stories cover a long history and single slips with different details.
 */
import type { Answers, Story } from '../story'
import { usualAccount } from './account'
import { usualDrawdown } from './drawdown'
import { landing } from './landing'
import type * as operations from './operations'

type Operations = typeof operations
type Drawdown = NonNullable<ReturnType<NonNullable<Answers<Operations>['getDrawdownData']>>['data']>

const label = (sectionCode: string, labelCode: string, label: string) => {
  return { sectionCode, labelCode, label }
}

/** A draw-down of 5,000 baht, with a fifth of it kept free of interest by coins. */
const drawdown: Drawdown = {
  trxnDate: '2026-12-30 09:41:00',
  transactionId: '2026123000941',
  payeeAcctName: 'มาลี ใจดี',
  payeeAcctNo: '1234567890',
  drawdownAmt: 5000,
  totalInterest: 284.15,
  drawdownAmountWithCoin: 1000,
  drawdownAmountWithoutCoin: 4000,
  integral: 1000,
  installment: 1057.03,
  installmentAmountWithCoin: 200,
  installmentAmountWithoutCoin: 857.03,
  totalPeriods: 5,
  fromDate: '2027-02-05',
  toDate: '2027-06-05',
  rpymDay: '5',
  monthlyInterestRateWithoutCoin: 2.09,
  yearlyInterestRateWithoutCoin: 25,
  rateDesc: 'MRR',
  spreadRate: '17.875',
  originalBaseRate: '7.125',
  settInd: false,
  originalProdPackageId: '0014_QZ_DT_01',
  content: [
    label('SUMMARY_SLIP', 'PRODUCT_NAME', 'QZ'),
    label('PRODUCT', 'PRODUCT_NAME', 'QZ'),
    label('HEADER', 'TITLE', 'โอนเข้าบัญชี'),
    label('HEADER', 'TITLE_BNPL', 'จ่ายบิล'),
    label('DETAIL', 'TRANSACTION_NAME', 'เบิกใช้วงเงิน'),
    label('INTEREST_REST', 'MRR', 'MRR คืออัตราดอกเบี้ยลูกค้ารายย่อยชั้นดี ซึ่งธนาคารอาจเปลี่ยนแปลงได้'),
  ],
}

/** The bank pays out at the terms that it showed, and remembers what a customer has drawn. */
export const usualOrder = (earlier: typeof paidBack = []): Answers<Operations> => {
  // One usualDrawdown serves both the review and the confirmation, so a changed due day reaches
  // both. A second instance would have a due day of its own. Its answers win over those of
  // usualAccount where names coincide.
  const bank = { ...usualAccount(), ...usualDrawdown() }
  const drawn = new Map<string, Drawdown>()
  return {
    ...bank,
    drawdownConfirmation: (call, { drawdownConfirm: order }, customer) => {
      // A missing number of periods becomes null, which the review counts as 5.
      const totalPeriods = order.totalPeriods?.toString() ?? null
      // Reshapes the order into what a review expects, which names the receiving account accountNo
      // instead of payeeAcct.
      const asked = { ...order, prodUsage: 'B', totalPeriods, accountNo: order.payeeAcct }
      const terms = bank.getDrawdownReview?.(call, { drawdownReview: asked }, customer).data
      // mainList runs from the latest due date to the earliest, so its head is the last payment
      // and its tail the first.
      const [last, first] = [terms?.mainList?.at(0), terms?.mainList?.at(-1)]
      // The number comes from call, so orders stay apart as long as their call values differ; a
      // repeated value would overwrite the earlier entry.
      const drawdownTrxnSeq = `N${call}`
      // The order of layers matters: the sample slip fills the gaps, the terms replace its
      // figures, and the order's own details come last. content is set back to the slip's labels
      // because terms brings the review's. Without coins listCoin is empty, so
      // installmentAmountWithCoin becomes undefined. trxnDate stays that of the sample for every
      // order.
      drawn.set(drawdownTrxnSeq, {
        ...drawdown,
        ...terms,
        payeeAcctName: order.payeeAcctName,
        payeeAcctNo: order.payeeAcct,
        installment: terms?.totalMonthlyInstallment,
        installmentAmountWithCoin: terms?.listCoin?.at(0)?.installment,
        installmentAmountWithoutCoin: first?.installment,
        fromDate: first?.dueDate,
        toDate: last?.dueDate,
        originalProdPackageId: order.prodPackageId,
        content: drawdown.content,
      })
      return { data: { DrawdownConfirmDetail: { loanInformation: { drawdownTrxnSeq } } } }
    },
    getDrawdownData: (_call, { Drawdown: { drawdownTrxnSeq } }) => {
      // A number that was not confirmed here gets the sample slip instead of an error.
      return { data: drawn.get(drawdownTrxnSeq) ?? drawdown }
    },
    getLoanSummaryData: (...asked) => {
      const summary = bank.getLoanSummaryData?.(...asked)
      // An answer without data, such as a bare code, is passed on unchanged, as there is no list
      // to extend.
      if (!summary?.data) return summary ?? {}
      const latest = Array.from(drawn, ([loanDrawdownNo, { trxnDate, drawdownAmt }]) => {
        return { loanDrawdownNo, drawdownDateTime: trxnDate, drawdownAmt }
      })
      // New orders come first, in the order they were confirmed, then the bank's own, then the
      // earlier ones. The bank's list may be absent, hence the empty default.
      const drawdowns = [...latest, ...(summary.data.drawdowns ?? []), ...earlier]
      return { ...summary, data: { ...summary.data, drawdowns } }
    },
  }
}

/** One every eight days, before those that every customer has. */
const paidBack = Array.from({ length: 34 }, (_none, place) => ({
  loanDrawdownNo: `B${34 - place}`,
  drawdownDateTime: `${new Date(Date.UTC(2025, 8, 28 - 8 * place)).toISOString().slice(0, 10)} 12:30:00`,
  drawdownAmt: 500 * (1 + (place % 9)),
  drawdownAmtWithoutCoin: 500 * (1 + (place % 9)),
  interestRateWithoutCoin: 1.25,
  billPaidOff: true,
}))

/**
 * Answers with the same slip whatever id is asked for, with the change laid over the sample key by
 * key.
 */
const details = (name: string, change: Drawdown): Story<Operations> => ({
  name,
  deepLink: 'radezi://loanservice/drawdowndetail?drawdownId=D1',
  answers: { getDrawdownData: () => ({ data: { ...drawdown, ...change } }) },
})

export const orderStories: Story<Operations>[] = [
  {
    name: 'forty-drawdowns',
    deepLink: 'radezi://landing/landing?source=home',
    // Built on each call, so the store of confirmed orders starts empty. paidBack adds 34 entries,
    // from 2025-09-28 back to 2025-01-07, with amounts that cycle from 500 to 4,500.
    answers: () => ({ ...landing(['0014_QZ_DT_01'], { coachMark: {} }), ...usualOrder(paidBack) }),
  },
  details('drawdown-with-coins', {}),
  details('drawdown-of-a-reference-rate', { originalProdPackageId: '0014_TJ_RV_01' }),
  details('drawdown-for-a-bill', {
    originalProdPackageId: '0014_NN_NN_01',
    settInd: true,
    trxnFlag: 'B',
    billerName: 'การไฟฟ้าส่วนภูมิภาค จังหวัดพระนครศรีอยุธยา',
    billerId: '0994000165501',
    ref1: '020012345678',
    ref3: '2026-12',
  }),
]
