/*
 * Answers the loan account operations: the summary, the bill and the offers of a higher limit. The
 * replies are mostly constants built once from small factories with defaults, and `usualAccount`
 * adds the one thing that changes between calls, the set of accepted offers. Each story pairs a
 * deep link with answers for the operations it wants to differ, made by spreading the shared
 * constants into new objects so that the constants themselves stay unaltered.
 */
import type { Answers, Story } from '../story'
import { usualLanding } from './landing'
import type * as operations from './operations'

type Operations = typeof operations
/**
 * The `data` of an operation's reply. NonNullable is needed twice, since an answer may be left out
 * and a reply may come without data.
 */
type Reply<Name extends keyof Operations> = NonNullable<
  ReturnType<NonNullable<Answers<Operations>[Name]>>['data']
>
type Line = NonNullable<Reply<'getLoanBillData'>['billDetail']['llist01']>[number]

/**
 * The defaults agree with each other: 12,000 over 12 periods is 1,000 of principal, and with 83.33
 * of interest that makes 1,083.33. A change to one amount does not recompute the others, so pass
 * all that belong together.
 */
const line = (change: Partial<Line>): Line => ({
  mainInstallmentNo: 'D3',
  loanCreationDate: '2026-11-18',
  drawdownAmt: 12_000,
  monthInstRate: 1.25,
  totPeriods: 12,
  outstandingPeriodAmt: 1_083.33,
  oughtTotal: 1_083.33,
  oughtPrcp: 1_000,
  oughtInst: 83.33,
  coinLoanIndicator: false,
  oughtPeriodAmt: 1_083.33,
  numberOfInstallment: 1,
  ...change,
})

/**
 * The amounts due on the four lines, 575 + 1,083.33 + 300 + 800, add up to the 2,758.33 in
 * `oughtPeriodAmt`. Keep that sum when a line changes. `historyTotalBillAmt` is 50 higher and is
 * the total that the summary repeats for the same bill.
 */
const bill: Reply<'getLoanBillData'> = {
  billDetail: {
    billNo: 'B202612',
    billDate: '2026-12-10',
    dueDate: '2027-01-05',
    totalOverdueAmt: 0,
    lastPeriodPaidAmount: 2_150,
    oughtPeriodAmt: 2_758.33,
    historyTotalBillAmt: 2_808.33,
    llist01: [
      line({
        mainInstallmentNo: 'D1',
        loanCreationDate: '2026-07-02',
        drawdownAmt: 6_000,
        oughtPrcp: 500,
        oughtInst: 75,
        oughtPeriodAmt: 575,
        numberOfInstallment: 5,
        trxnFlag: 'B',
        billerName: 'การไฟฟ้านครหลวง สาขาบางกะปิ',
      }),
      line({}),
      line({ oughtInst: 0, oughtPrcp: 300, oughtPeriodAmt: 300, coinLoanIndicator: true }),
      line({ oughtInst: 0, oughtPrcp: 800, oughtPeriodAmt: 800, monthInstRate: 0 }),
    ],
  },
  content: [{ sectionCode: 'HEADER', labelCode: 'TITLE', label: 'ใบแจ้งยอดสินเชื่อ QZ' }],
  toggle: { enableRepayment: true },
}

/**
 * Each row is number, time, amount and the part of the amount drawn with coins; the rest is
 * derived, so D3 has 300 with coins and 11,700 without. Numbers that start with C are marked as
 * paid off. The rows mix texts and numbers, which is why every value is converted back to its own
 * type. One time carries milliseconds, unlike the others.
 */
const drawdowns: NonNullable<Reply<'getLoanSummaryData'>['drawdowns']> = [
  ['D1', '2026-07-02 08:15:00', 6_000, 0],
  ['D3', '2026-11-18 19:40:12 120', 12_000, 300],
  ['D2', '2026-09-30 12:00:00', 1_500, 1_500],
  ['C9', '2026-03-14 07:05:00', 20_000, 0],
  ['C8', '2025-12-31 23:59:00', 3_000, 0],
  ['C7', '2025-10-01 10:00:00', 900, 0],
].map(([loanDrawdownNo, drawdownDateTime, drawdownAmt, coins]) => ({
  loanDrawdownNo: String(loanDrawdownNo),
  drawdownDateTime: String(drawdownDateTime),
  drawdownAmt: Number(drawdownAmt),
  drawdownAmtWithCoin: Number(coins),
  drawdownAmtWithoutCoin: Number(drawdownAmt) - Number(coins),
  interestRateWithCoin: 0,
  interestRateWithoutCoin: 1.25,
  billPaidOff: String(loanDrawdownNo).startsWith('C'),
  ...(loanDrawdownNo === 'D1' && { trxnFlag: 'B', billerName: 'การไฟฟ้านครหลวง สาขาบางกะปิ' }),
}))

/**
 * Used and available balance add up to the limit: 37,500 + 12,500 = 50,000. The outstanding total
 * and due date match bill B202612 above, so change them together.
 */
const summary: Reply<'getLoanSummaryData'> = {
  imagePath: '/logo-qz.svg',
  creditLine: {
    limitAmt: 50_000,
    availableBalance: 12_500,
    usedBalance: 37_500,
    limitBalance: 12_500,
    limitStatus: 'Normal',
    isDisabledAccount: false,
  },
  billInfo: { outstandingTotal: 2_808.33, dueDate: '2027-01-05', isOverdue: false },
  drawdowns,
  autoDebit: {
    isAutoDebit: true,
    debitAccount: '1234567890',
    debitAccountName: 'มาลี ใจดี',
    description: 'หักจากบัญชีเงินฝากอัตโนมัติทุกวันที่ 5 ของเดือน',
  },
  content: [
    { sectionCode: 'PRODUCT', labelCode: 'PRODUCT_NAME', label: 'QZ' },
    { sectionCode: 'DRAWDOWN', labelCode: 'NO_TRANSACTION', label: 'คุณยังไม่เคยเบิกใช้วงเงิน' },
    { sectionCode: 'BILL', labelCode: 'NO_TRANSACTION', label: 'คุณยังไม่มีใบแจ้งยอด' },
  ],
  bills: [
    { billNo: 'B202612', billTotalAmt: 2_808.33, billDate: '2026-12-10' },
    { billNo: 'B202611', billTotalAmt: 2_150, billDate: '2026-11-10' },
    { billNo: 'B202512', billTotalAmt: 980.5, billDate: '2025-12-10' },
  ],
  toggle: { enableRepayment: true },
}

type Offer = NonNullable<Reply<'getLimitOfferList'>['offer']>[number]
/**
 * The yearly rate is twelve times the monthly one, 1.25 × 12 = 15. A change given as undefined
 * still overrides its default, which is how an offer comes without a `newLevel`.
 */
const offer = (change: Partial<Offer>): Offer => ({
  prodPackageId: '0014_QZ_DT_01',
  isAcceptedOffer: false,
  imagePath: '/logo-qz.svg',
  productName: 'QZ',
  currentCreditLimit: 50_000,
  newCreditLimit: 80_000,
  monthlyInterestRate: 1.25,
  yearlyInterestRate: 15,
  offerEffectiveDate: '01-12-2026 00:00:00',
  offerExpiryDate: '02-01-2027 23:59:59',
  offerRemainingDay: 3,
  creditOfferId: 'O1',
  creditOfferStatus: 'Active',
  existingLevel: '2',
  newLevel: '3',
  limitStatus: 'Normal',
  content: {
    interestRateDescription: [
      { sortSequence: '1', description: 'ดอกเบี้ยร้อยละ 1.25 ต่อเดือน' },
      { sortSequence: '2', description: 'เทียบเท่าร้อยละ 15 ต่อปี' },
    ],
  },
  ...change,
})

/** The bank remembers which offers a customer has accepted. */
export const usualAccount = (): Answers<Operations> => {
  // Made anew by each call of `usualAccount`, so acceptances last as long as that set of answers
  // and are not shared with another.
  const accepted = new Set<string>()
  return {
    getLoanBillData: () => ({ data: bill }),
    getLoanSummaryData: () => ({ data: summary }),
    getLimitOfferData: () => ({ data: { creditOfferStatus: 'Active', limitStatus: 'Normal' } }),
    // The offers are rebuilt on every request and `isAcceptedOffer` is set last from `accepted`,
    // so the list shows an acceptance as soon as it has been made.
    getLimitOfferList: () => ({
      data: {
        offer: [
          offer({}),
          offer({
            prodPackageId: '0014_TJ_RV_01',
            imagePath: '/missing.svg',
            productName: 'สินเชื่อหมุนเวียน TJ',
            currentCreditLimit: 100_000,
            newCreditLimit: 1_250_000,
            offerRemainingDay: 0,
            creditOfferId: 'O2',
            newLevel: undefined,
            content: {
              interestRateDescription: [{ sortSequence: '1', description: 'ดอกเบี้ยร้อยละ 18 ต่อปี' }],
              floatRateDescription: 'อัตราดอกเบี้ยอาจเปลี่ยนแปลงตามประกาศของธนาคาร',
              remark: 'วงเงินใหม่ใช้ได้หลังจากยืนยัน 1 วันทำการ',
            },
          }),
        ].map((one) => ({ ...one, isAcceptedOffer: accepted.has(one.creditOfferId) })),
        termAndCond: {
          header: 'ข้อกำหนดและเงื่อนไข',
          description: 'ธนาคารจะปรับวงเงินให้หลังจากที่คุณยืนยัน\nวงเงินเดิมใช้ได้ตามปกติจนกว่าจะถึงเวลานั้น',
        },
      },
    }),
    acceptCreditLimitOfferList: (_call, { LimitOffer: { Offer } }) => {
      // All offers are checked before any is added, so a request for O1 and O2 after O1 was
      // accepted fails with 1999 and leaves O2 open.
      if (Offer.some(({ creditOfferId }) => accepted.has(creditOfferId))) return { code: 1999 }
      for (const { creditOfferId } of Offer) accepted.add(creditOfferId)
      return {}
    },
  }
}

/**
 * Carries the default `prodPackageId` of `offer`, so the two have to change together.
 */
const offerLink = 'radezi://loanservice/loanlimitoffer?prodPackageId=0014_QZ_DT_01'
/**
 * Replaces the state of the single offer and nothing else; the list of offers is not touched here.
 */
const offerStands = (creditOfferStatus: string, limitStatus = 'Normal'): Answers<Operations> => ({
  getLimitOfferData: () => ({
    data: { creditOfferStatus, limitStatus, offerExpiryDate: '15-12-2026 23:59:59' },
  }),
})

/** The landing of who knows it. */
const landing: Answers<Operations> = {
  // Passes the request on unchanged to the usual landing and replaces only `coachMark` with an
  // empty object. When the usual landing gives no data, the reply has none either.
  getLanding: (...request) => {
    const { data } = usualLanding().getLanding?.(...request) ?? {}
    return { data: data && { ...data, coachMark: {} } }
  },
}

const toLanding = 'radezi://landing/landing?source=home'

export const accountStories: Story<Operations>[] = [
  { name: 'credit-line', deepLink: toLanding, answers: landing },
  {
    name: 'credit-line-frozen',
    deepLink: toLanding,
    answers: {
      ...landing,
      // The whole limit is used up, so nothing is available, and of the 234,567.89 outstanding
      // 123,456.78 is overdue. The due date is left out, and the empty lists replace the usual
      // drawdowns and bills.
      getLoanSummaryData: () => ({
        data: {
          ...summary,
          creditLine: {
            limitAmt: 1_250_000,
            availableBalance: 0,
            usedBalance: 1_250_000,
            limitBalance: 0,
            limitStatus: 'Frozen',
            isDisabledAccount: true,
            frozenStatusDesc: 'บัญชีถูกระงับชั่วคราว กรุณาจ่ายยอดที่เกินกำหนด',
          },
          billInfo: {
            outstandingTotal: 234_567.89,
            isOverdue: true,
            overdueAmt: 123_456.78,
            overdueDay: 31,
          },
          drawdowns: [],
          bills: [],
        },
      }),
    },
  },
  {
    name: 'bills-fail',
    deepLink: toLanding,
    answers: {
      ...landing,
      // Only the first call fails, so asking again brings the usual summary.
      getLoanSummaryData: (call) => (call === 1 ? { code: 1999 } : { data: summary }),
    },
  },
  {
    name: 'bill',
    deepLink: 'radezi://loanservice/billdetail?billno=B202612&prodPackageId=0014_QZ_DT_01',
    answers: {
      // The overdue total is the sum of its parts: 1,100 + 50 + 100 = 1,250. Both levels are
      // spread, because replacing `billDetail` alone would lose the lines and dates of the usual
      // bill.
      getLoanBillData: () => ({
        data: {
          ...bill,
          billDetail: {
            ...bill.billDetail,
            totalOverdueAmt: 1_250,
            oughtOverdueAmt: 1_100,
            oughtPenaltyInst: 50,
            oughtFee: 100,
          },
        },
      }),
    },
  },
  { name: 'offers', deepLink: offerLink, answers: {} },
  { name: 'offer-used', deepLink: offerLink, answers: offerStands('Used') },
  { name: 'offer-frozen', deepLink: offerLink, answers: offerStands('Active', 'Frozen') },
  { name: 'offer-expired', deepLink: offerLink, answers: offerStands('Expired') },
]
