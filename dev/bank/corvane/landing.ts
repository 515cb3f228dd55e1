/*
 * Plays the bank's landing page for a customer with one or more loans, along with the calls made
 * from it for contracts and repayment. landing builds the page from a list of product ids and lays
 * a story's changes over it; usualLanding adds the everyday answers for the other operations. The
 * stories share one deep link and mostly vary the landing data, such as an overdue bill, or
 * replace single answers.
 */
import type { Answers, Story } from '../story'
import type * as operations from './operations'

type Operations = typeof operations
/**
 * Taken from the answer of getLanding, so both landingOf and the changes in the stories are
 * checked against the operation's own data.
 */
type Landing = NonNullable<ReturnType<NonNullable<Answers<Operations>['getLanding']>>['data']>

const link = 'radezi://landing/landing?source=home'

/** A loan of one product, in the order of the customer's products. */
const landingOf = (prodPackageId: string, products: string[]): Landing => {
  // indexOf gives -1 for a product the customer does not have; Math.max turns that into 0, so the
  // first product is shown instead.
  const place = Math.max(0, products.indexOf(prodPackageId))
  const coins = products[place] === '0014_QZ_DT_01'
  // Figures here agree with one another and with other answers. Used and remaining credit add up
  // to 50,000: at place 0 they are 12,500.75 and 37,499.25, the balance usualDrawdown also gives,
  // and at place 2 they are 37,502.25 and 12,497.75. The 16 days left on the offer run from the
  // systemDate of getLoanRepaymentData, 2026-12-30, to 2027-01-15.
  return {
    sortedProducts: products.map((productId) => ({ productId })),
    productSequence: place,
    countProduct: products.length,
    productLogo: { imagePath: coins ? '/logo-qz.svg' : '/missing.svg' },
    coachMark: { imagePath1: 'coach-1.svg', imagePath2: 'coach-2.svg' },
    productName: ['QZ', 'TJ Revolving', 'NN Term'][place],
    customerId: 'C1',
    firstNameTh: 'มาลี',
    lastNameTh: 'ใจดี',
    firstNameEn: 'Malee',
    lastNameEn: 'Jaidee',
    welcomeLogo: '/logo-qz.svg',
    newlyApproved: false,
    repaymentSelected: true,
    currentCreditLimit: 50_000,
    isCreditIncrease: false,
    level: 3,
    creditOfferFlag: coins,
    creditLimit: { offerExpiryDate: '2027-01-15', offerRemainingDay: 16 },
    creditAccounts: [
      {
        accountNumber: '1102003004',
        accountStatus: 'ACTIVE',
        prodPackageId: products[place],
        currency: 'THB',
        totalCreditLimit: 50_000,
        usedCreditLimit: 12_500.75 * (place + 1),
        remainingCreditLimit: 50_000 - 12_500.75 * (place + 1),
        isMigrated: false,
        isDisabledAccount: false,
      },
    ],
    drawdown: [{ enableDrawdown: true }],
    payment: [
      {
        hasOutstandingBill: true,
        totalDueAmount: 1500.5,
        isDisabledBillCta: false,
        dueDate: '2027-01-05',
        isOverdue: false,
      },
    ],
    coin: [{ availableBalance: 1234.56 }],
    mission: [
      ['QUESTIONNAIRE', 'ตอบแบบสอบถาม', 'รับสูงสุด 10 เหรียญทุกวัน', '1'],
      ['UPLOAD_DOCUMENTS', 'อัปโหลดเอกสาร', 'รับเหรียญ\\nและมีโอกาสเพิ่มวงเงิน', '2'],
      ['TESSAVO', 'ขอรายการเดินบัญชี', 'จากธนาคารอื่น', '3'],
    ].map(([parameter = '', missionName = '', missionDescription = '', sortSequence = '']) => ({
      parameter,
      missionName,
      missionDescription,
      sortSequence,
      imagePath: `/mission-${sortSequence}.svg`,
      isEligibleForAction: true,
    })),
    toggle: { enableOffer: true, enableRepayment: true, enableTessavo: true, enableMission: true },
    label: { missionTitle: 'ภารกิจรับเหรียญ' },
  }
}

export const landing = (
  products: string[],
  change: Partial<Landing> = {},
): Answers<Operations> => ({
  // The page is put together anew on each request, so a later edit to the change object shows up
  // the next time it is loaded. The merge is shallow: a key in change replaces the whole value,
  // which is how coachMark: {} removes both images.
  getLanding: (_call, { prodPackageId }) => ({
    data: { ...landingOf(prodPackageId, products), ...change },
  }),
})

/**
 * Includes the landing page with its coach marks. A story that wants other landing data has to
 * replace getLanding after these answers.
 */
export const usualLanding = (): Answers<Operations> => ({
  ...landing(['0014_QZ_DT_01']),
  getProductInfo: () => ({ data: { productGroup: 'QZ' } }),
  validateLandingDrawdown: () => ({ data: { isTncRequired: false } }),
  patchProfile: () => ({}),
  // The asked product id is echoed, while the rest of the contract is the same for each product.
  getContractDetails: (_call, { productId }) => ({
    data: {
      contractLoanInfo: { productId, productType: 'QZ' },
      contractTemplate: {
        header: 'ทำสัญญาสินเชื่อ',
        contractDetails: {
          header: 'สัญญาสินเชื่อฉบับใหม่',
          headerInform: 'อ่านและ<b>ยอมรับสัญญา</b>ก่อนเบิกใช้วงเงินครั้งต่อไป',
          productImagePath: '/logo-qz.svg',
          interestRateDetails: [
            { sortSequence: 1, label: 'ดอกเบี้ยต่อเดือน', value: 'ร้อยละ 2.09' },
            { sortSequence: 2, label: 'ดอกเบี้ยต่อปี', value: 'ร้อยละ 25' },
          ],
          interestRateRemarks: [
            { sortSequence: 1, remark: 'ลดต้นลดดอก' },
            { sortSequence: 2, remark: 'อัตราอาจเปลี่ยนแปลงตามประกาศของธนาคาร' },
          ],
        },
        contractConsent: {
          title: 'ความยินยอม',
          // Some of the bank's texts have no link.
          description: 'ข้าพเจ้าได้อ่านและยอมรับข้อกำหนดและเงื่อนไขของสัญญานี้แล้ว',
        },
        button: 'ยืนยันทำสัญญาสินเชื่อ',
      },
    },
  }),
  // The amount, date and ref1 repeat the bill's total of 1,500.50, its due date and the account
  // number from landingOf; change them together to keep the two pages consistent.
  getLoanRepaymentData: (_call, { prodPackageId }) => ({
    data: {
      prodPackageId,
      billerId: '0994000165501',
      paymentFullAmount: 1500.5,
      paymentPaidOff: 42_000,
      ref1: '1102003004',
      ref2: '0014',
      repaymentDate: '2027-01-05',
      systemDate: '2026-12-30',
      glPartnerId: 'GL01',
    },
  }),
})

const story = (name: string, answers: Story<Operations>['answers']): Story<Operations> => ({
  name,
  deepLink: link,
  answers,
})

/**
 * Returned as a list of one because the landing data holds drawdown as an array, and this replaces
 * that array whole.
 */
const blocked = (parameter: string) => [
  {
    enableDrawdown: false,
    parameter,
    header: 'เบิกใช้วงเงินไม่ได้',
    description: 'กรุณาจ่ายยอดที่เกินกำหนด',
    popupButton: 'จ่ายเลย',
    popupHeader: 'บัญชีถูกระงับชั่วคราว',
    popupDescription: 'จ่ายยอดที่ค้างเพื่อเบิกใช้วงเงินได้อีกครั้ง',
  },
]

/**
 * In the overdue story the total of 3,001 is two bills of 1,500.50, one of which is the overdue
 * amount.
 */
export const landingStories: Story<Operations>[] = [
  story('loan', {}),
  story('loan-without-tour', landing(['0014_QZ_DT_01'], { coachMark: {} })),
  story('three-loans', landing(['0014_QZ_DT_01', '0014_TJ_RV_01', '0014_NN_NN_01'])),
  story(
    'loan-overdue',
    landing(['0014_QZ_DT_01'], {
      productLogo: { imagePath: '/logo-wide.svg' },
      drawdown: blocked('CREDIT_FROZEN'),
      payment: [
        {
          hasOutstandingBill: true,
          totalDueAmount: 3001,
          isDisabledBillCta: false,
          dueDate: '2026-11-05',
          isOverdue: true,
          overdueAmount: 1500.5,
          overdueDay: '25',
        },
      ],
    }),
  ),
  // Whoever goes to pay has paid when they come back.
  story('loan-paid', () => {
    // Created inside the function, so each call of answers begins with the bill unpaid.
    const change: Partial<Landing> = { coachMark: {} }
    return {
      ...landing(['0014_QZ_DT_01'], change),
      // Asking for the payment data counts as paying; no separate confirmation is awaited.
      getLoanRepaymentData: (...asked) => {
        // landing holds this same object and spreads it on each request, so the next getLanding
        // has no bill. Assigning a new object to a variable would not reach it.
        change.payment = []
        // Borrows the usual answer so that the payment figures stay in one place. The fallback is
        // there because each answer is optional in the type.
        return usualLanding().getLoanRepaymentData?.(...asked) ?? {}
      },
    }
  }),
  story('loan-contract', { validateLandingDrawdown: () => ({ data: { isTncRequired: true } }) }),
  story('no-loan', { getLanding: () => ({ code: 2001 }) }),
  story('lending-closed', {
    // A code and texts without data. The doubled backslash sends a backslash and an n as two
    // characters, not a line break, as in the mission descriptions.
    getLanding: () => ({ code: 9003, head: 'ปิดให้บริการ', desc: 'กรุณากลับมาใหม่\\nหลัง 06:00 น.' }),
  }),
]
