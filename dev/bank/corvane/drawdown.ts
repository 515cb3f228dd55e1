/*
 * Plays the bank's side of drawing money from a credit line: limits, accounts, due day and a
 * worked-out repayment plan. The answers from one usualDrawdown call share dueDay, so a day set
 * through changeDueDate shows up in the due-date text and in the dates of later reviews. The
 * stories start on the landing page of one product and press its button to reach the draw-down.
 */
import type { Answers, Story } from '../story'
import { landing } from './landing'
import type * as operations from './operations'

type Operations = typeof operations

const label = (sectionCode: string, labelCode: string, label: string) => {
  return { sectionCode, labelCode, label }
}

const names: Record<string, string> = {
  '0014_QZ_DT_01': 'QZ',
  '0014_TJ_RV_01': 'TJ Revolving',
  '0014_NN_NN_01': 'NN Term',
}

/**
 * The product decides just the name in the first entry; an id that is not in names gives an empty
 * label instead of an error.
 */
const wordsOf = (product: string) => [
  { ...label('LOAN_AMOUNT', 'PRODUCT_NAME', names[product] ?? ''), remark: 'วันนี้เบิกได้อีก' },
  {
    ...label('INTEREST_REST', 'MRR', 'MRR คืออัตราดอกเบี้ยลูกค้ารายย่อยชั้นดี ซึ่งธนาคารอาจเปลี่ยนแปลงได้'),
    remark: 'วิธีคิดดอกเบี้ย',
  },
  {
    ...label('BOTTOM_SHEET', 'DESCRIPTION', ''),
    interestRateDesc: [
      { description: 'วิธีคิดดอกเบี้ย', subDescriptions: [] },
      {
        description: 'ดอกเบี้ยลดต้นลดดอก',
        subDescriptions: [{ subDescription: 'คิดจากเงินต้นที่เหลืออยู่ในแต่ละวัน' }],
      },
      {
        description: 'ยอดผ่อนจ่ายอาจเปลี่ยนไปเมื่อ',
        subDescriptions: ['MRR เปลี่ยนแปลง', 'คุณจ่ายมากกว่ายอดที่ต้องจ่าย'].map((subDescription) => ({
          subDescription,
        })),
      },
    ],
  },
]

/** What a month costs: the same each time, with interest on what is still owed. */
const monthly = (amount: number, months: number, rate: number) =>
  Math.ceil((amount * rate * 100) / (1 - (1 + rate) ** -months)) / 100

/**
 * Counts months from February 2027 at place 0. Place 10 gives 2027-12, and place 11 rolls over to
 * 2028-01, since 12 / 12 adds a year and 12 % 12 + 1 is 1. The day is padded, so '5' becomes '05'.
 */
const month = (place: number, day: string) => {
  const [year, number] = [2027 + Math.floor((place + 1) / 12), ((place + 1) % 12) + 1]
  return `${year}-${String(number).padStart(2, '0')}-${day.padStart(2, '0')}`
}

/**
 * The monthly rate as a fraction; the answers below state the same rate as the percentage 2.09, so
 * the two must change together.
 */
const rate = 0.0209

/** The bank remembers on which day a customer pays. */
export const usualDrawdown = (): Answers<Operations> => {
  let dueDay = '5'
  return {
    // Amounts are sent as text with separators. For 0014_TJ_RV_01 the displayed balance follows
    // the daily limit of 20,000.75, which is lower than the credit left; otherwise it is the
    // available 37,499.25. Both are shown without their decimals.
    getDrawdownInfo: (_call, { prodPackageId }) => ({
      data: {
        content: wordsOf(prodPackageId),
        creditLine: {
          availableBalance: '37,499.25',
          monthlyInterestRateWithoutCoin: 2.09,
          yearlyInterestRateWithoutCoin: 25,
          rateDesc: 'MRR',
          baseRate: '7.125',
          spreadRate: '17.875',
        },
        proConf: {
          dueDates: ['1', '5', '15', '25'],
          minCreditLimit: '200',
          coachMark: 'coach-1.svg',
          checkMaxDailyDrawdown: true,
        },
        drawdown: {
          remainingDrawdownAmtPerDay: '20,000.75',
          displayAvailableBalance: prodPackageId === '0014_TJ_RV_01' ? '20,000' : '37,499',
        },
        tenorList: '3,6,12,18,24',
      },
    }),
    getDueDateDetail: () => ({
      data: {
        currentMonthlyDueDate: { label: `ทุกวันที่ ${dueDay} ของเดือน` },
        allowMonthlyDueDateChange: true,
      },
    }),
    changeDueDate: (_call, { dueDate }) => {
      dueDay = dueDate.repaymentDay
      return {}
    },
    getDrawdownAccount: () => ({
      data: {
        accounts: [
          ['1234567890', 'บัญชีเงินเดือน'],
          ['2345678901', 'มาลี ใจดี'],
          ['3456789012', 'เงินออมเพื่อการศึกษาของลูกสาวคนโตและลูกชายคนเล็ก'],
          ['4567890123', 'เที่ยวรอบโลก'],
          ['5678901234', 'ค่าบ้าน'],
          ['123456789012345', 'เงินฝากประจำ'],
        ].map(([accountNumber, accountName]) => ({ accountNumber, accountName })),
      },
    }),
    getDrawdownReview: (_call, { drawdownReview: asked }) => {
      const { loanAmtTotal: amount, coinsValue: coins, prodPackageId } = asked
      // A missing or null number of periods counts as 5.
      const months = Number(asked.totalPeriods ?? 5)
      // Interest is charged on the part that coins do not cover. For 5,000 with 1,000 in coins
      // over 5 months, monthly(4000, 5, 0.0209) is 850.86, rounded up to the hundredth.
      const charged = monthly(amount - coins, months, rate)
      // The coin part is split evenly without interest, also rounded up: 1,000 over 5 months is
      // 200, and 100 over 3 is 33.34.
      const free = Math.ceil((coins * 100) / months) / 100
      // The list runs from the last due date back to the first. usualOrder relies on that order
      // when it takes the first and last dates from the two ends.
      const dues = (installment: number) =>
        Array.from({ length: months }, (_due, place) => ({
          installment,
          dueDate: month(place, dueDay),
        })).toReversed()
      // In the example above, totalInterest is 850.86 * 5 - 4,000 = 254.30 and a month costs
      // 1,050.86 in total. The outer rounding removes floating-point residue. Without coins,
      // listCoin is empty rather than a list of zero payments.
      return {
        data: {
          drawdownAmt: amount,
          totalInterest: Math.round((charged * months - (amount - coins)) * 100) / 100,
          integral: coins,
          monthInstRate: 2.09,
          interestRate: 25,
          drawdownAmountWithCoin: coins,
          drawdownAmountWithoutCoin: amount - coins,
          totalMonthlyInstallment: Math.round((charged + free) * 100) / 100,
          mainList: dues(charged),
          listCoin: coins ? dues(free) : [],
          baseRate: '7.125',
          spreadRate: '17.875',
          totalPeriods: months,
          rpymDay: dueDay,
          content: wordsOf(prodPackageId),
          accountName: 'มาลี ใจดี',
        },
      }
    },
  }
}

/** Begins where a customer of a product says how much they want. */
const drawing = (name: string, product: string): Story<Operations> => ({
  name,
  deepLink: `radezi://landing/landing?source=home&prodPackageId=${product}`,
  answers: landing([product], { coachMark: {} }),
  walk: ['landing_loan_summary_card.button'],
})

export const drawdownStories: Story<Operations>[] = [
  drawing('draw-with-coins', '0014_QZ_DT_01'),
  drawing('draw-within-a-day', '0014_TJ_RV_01'),
  drawing('draw-for-months', '0014_NN_NN_01'),
]
