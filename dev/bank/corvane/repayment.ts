import type { Answers, Story } from '../story'
import { newBorrower } from './application'
import type * as operations from './operations'

type Operations = typeof operations
type Detail = NonNullable<
  ReturnType<NonNullable<Answers<Operations>['getRepaymentDetail']>>['data']
>

const accounts = [
  ['1112223331', 'เงินเดือน', 'S1', 'ออมทรัพย์ (ออนไลน์)'],
  ['1112223332', '', 'S2', 'ออมทรัพย์พิเศษดอกเบี้ยสูงสำหรับผู้ฝากประจำรายเดือน'],
  ['1112223333', '', 'S1', 'ออมทรัพย์ (ออนไลน์)'],
  ['1112223334', 'ค่าเทอมลูก', 'S1', 'ออมทรัพย์ (ออนไลน์)'],
  ['1112223335', '', 'S1', 'ออมทรัพย์ (ออนไลน์)'],
  ['1112223336', '', 'S3', 'ออมทรัพย์เพื่อการเดินทาง'],
].map(([accountNumber, nickname, accountTypeCode, accountTypeDesc]) => ({
  accountNumber,
  accountName: 'มาลี ใจดี',
  nickname,
  accountTypeCode,
  accountTypeDesc,
}))

export const usualRepayment = (change: Partial<Detail> = {}): Answers<Operations> => ({
  getRepaymentDetail: () => ({
    data: {
      totalAccounts: accounts.length,
      productType: 'QZ',
      availableRepaymentDates: [5, 15, 25],
      availableRepaymentMethod: ['DIRECT_DEBIT', 'CASH'],
      mobileNumber: '0812345678',
      creditLimitAccountNumber: '1102003004',
      accounts,
      ...change,
    },
  }),
})

/** The customer was welcomed before, and left the repayment for later. */
const postponed = () => newBorrower(false)
const link = 'radezi://landing/landing?source=home'

export const repaymentStories: Story<Operations>[] = [
  { name: 'loan-approved', deepLink: link, answers: () => newBorrower() },
  { name: 'repayment', deepLink: link, answers: postponed },
  {
    name: 'repayment-without-account',
    deepLink: link,
    answers: () => ({
      ...postponed(),
      ...usualRepayment({ accounts: undefined, totalAccounts: 0 }),
    }),
  },
  {
    name: 'repayment-for-a-bill',
    deepLink: `${link}&entryAction=BNPL&serviceNumberType=MOBILE&serviceNumber=0812345678&amount=350.5&ref1=R1&loanAccNo=1102003004&scanToken=T1`,
    answers: () => ({ ...postponed(), ...usualRepayment({ availableRepaymentMethod: ['CASH'] }) }),
  },
]
