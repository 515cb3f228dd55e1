/*
 * Plays the bank's side of taking a loan: it offers two products, records which one the customer
 * picks and what the money is for, then shows both choices on the page that closes the contract.
 * The answers from one usualContract call share the variables taken and told. The two selection
 * calls write them and the review reads them, so a review asked for before either selection shows
 * the QZ offer and no purpose. The stories begin at a status link, with an approval that carries a
 * number of offers.
 */
import type { Answers, Story } from '../story'
import { preApplication, statusLink } from './application'
import type * as operations from './operations'

type Operations = typeof operations

/**
 * The offer list and the review are both built from these rows. The review marks and filters by
 * productType, so the type has to stay unique: two rows of one type would both show as selected.
 */
const offers = [
  {
    productType: 'NANO',
    productName: 'สินเชื่อเพื่อผู้ประกอบการรายย่อยและคนค้าขายออนไลน์',
    productImagePath: '/missing.svg',
    offerAmount: 100_000,
    interestRateMonth: 2.75,
    interestRateYear: 33,
    maxTenor: 24,
    requiredPurposeOfLoan: true,
  },
  {
    productType: 'QZ',
    productName: 'QZ',
    productImagePath: '/logo-qz.svg',
    offerAmount: 50_000.5,
    interestRateMonth: 2.08,
    interestRateYear: 25,
    maxTenor: 12,
    requiredPurposeOfLoan: false,
  },
]

/**
 * Numbers the lines from 1 by their place, so lines(24) gives sortSequence 1 to 4 and names 24
 * months in the first. The braces in the second line are sent as plain text, because that string
 * is not a template.
 */
const lines = (maxTenor: number) =>
  [
    `ผ่อนได้นานสูงสุด ${maxTenor} เดือน`,
    'ดอกเบี้ย {monthlyInterestRate}% ต่อเดือน',
    'คิดดอกเบี้ยแบบลดต้นลดดอก',
    'อัตราดอกเบี้ยอาจเปลี่ยนแปลงตามประกาศของธนาคาร',
  ].map((description, at) => ({ sortSequence: at + 1, description }))

/**
 * The code is the place in the list, counted from 1 and kept as text. Moving or inserting a
 * description therefore changes which text a stored code leads to in the review.
 */
const options = (descriptions: string[]) =>
  descriptions.map((description, at) => ({
    code: String(at + 1),
    language: 'TH',
    description,
    isicDescription: description,
    sortSequence: at + 1,
  }))

const purposes = options(['ซื้อของมาขาย', 'ซ่อมแซมหรือตกแต่งร้าน', 'ซื้ออุปกรณ์หรือเครื่องมือสำหรับประกอบอาชีพ'])
const businesses = options(['ขายอาหารและเครื่องดื่ม', 'ขายเสื้อผ้า', 'ขับรถรับจ้าง', 'ร้านซ่อมรถ'])

/** Keeps which offer the customer takes, and what they want the money for. */
export const usualContract = (): Answers<Operations> => {
  // Has to match a productType in offers, so that a review without an earlier selection still has
  // one offer to show.
  let taken = 'QZ'
  let told: { purposeOfLoanCode?: string; typeOfBusinessCode?: string } = {}
  // Turns a stored code back into its text: '2' among the purposes gives the second one. When no
  // code is stored yet, or the list lacks it, the result is undefined and nothing is thrown.
  const describe = (all: typeof purposes, wanted?: string) =>
    all.find(({ code }) => code === wanted)?.description
  return {
    getLoanOfferResult: (_call, { preApplicationId }) => ({
      data: {
        preApplicationId,
        productGroup: 'QZ',
        productGroupName: 'QZ',
        offerExpiredDateTime: '2027-01-29T00:00:00',
        offerDisplaySection: {
          header: 'ผลการสมัคร',
          details: [
            { key: 'HEADER', displayLabel: 'ยินดีด้วย คุณได้รับข้อเสนอ' },
            { key: 'SUB_HEADER', displayLabel: 'เลือกสินเชื่อที่เหมาะกับคุณ ' },
            { key: 'REMARK_HEADER', displayLabel: 'ภายใน 29 ม.ค. 70' },
          ],
          remarks: {
            line1: 'กู้เท่าที่จำเป็นและชำระคืนไหว',
            line2: 'เลือกได้เพียง 1 ข้อเสนอ',
          },
        },
        offers: offers.map((offer) => ({
          ...offer,
          isSelected: false,
          productDetails: { productLabel: 'วงเงินที่คุณได้รับ', details: lines(offer.maxTenor) },
        })),
      },
    }),
    getLoanOfferSelection: (_call, { offerInfo }) => {
      // Stored without a check against offers. With a type that no row has, the review would mark
      // nothing and send an empty offers list.
      taken = offerInfo.productType
      return {}
    },
    getCustomerPurposeOfLoan: () => ({ data: told }),
    getPurposeOfLoanLists: () => ({ data: { purposeOfLoanList: purposes } }),
    getTypeOfBusinessLists: () => ({ data: { typeOfBusinessList: businesses } }),
    getCustomerPurposeOfLoanSelection: (_call, { purposeInfo }) => {
      // Replaces both codes at once. A selection without typeOfBusinessCode drops the one stored
      // before, which also empties the LOAN_PURPOSE section of the review.
      told = purposeInfo
      return {}
    },
    // offerLists keeps both offers and marks the taken one, while offers holds the taken one
    // alone: after NANO is picked, that is the row of 100,000. LOAN_PURPOSE is sent even before a
    // business code is stored, but with no entries.
    getLoanReviewSubmission: (_call, { preApplicationId }) => ({
      data: {
        preApplicationId,
        productGroup: 'QZ',
        custInfoDraftId: 'CI1',
        applicationDraftId: 'AD1',
        offerExpiredDateTime: '2027-01-29T00:00:00',
        headerName: 'ทำสัญญาสินเชื่อ',
        offerLists: offers.map((offer) => ({
          ...offer,
          isSelected: offer.productType === taken,
          productDetails: {
            creditLimitLabel: 'วงเงินที่คุณได้รับ',
            details: lines(offer.maxTenor),
          },
        })),
        offers: offers.filter(({ productType }) => productType === taken),
        purposeOfLoanDesc: describe(purposes, told.purposeOfLoanCode),
        typeOfBusinessDesc: describe(businesses, told.typeOfBusinessCode),
        component: [
          {
            section: 'LOAN_INFO',
            sectionName: 'ตรวจสอบข้อมูลสินเชื่อ',
            sectionRemark: 'ทำสัญญาได้ถึง',
            sectionSubRemark: '29 ม.ค. 70',
            sectionInfo: [
              {
                key: 'REPAYMENT_METHOD',
                labelName: 'วิธีชำระคืน',
                labelRemark: 'เลือกได้หลังสินเชื่อได้รับอนุมัติ',
              },
            ],
          },
          {
            section: 'LOAN_PURPOSE',
            sectionInfo: told.typeOfBusinessCode
              ? [
                  { key: 'PURPOSE', labelName: 'วัตถุประสงค์การขอสินเชื่อ' },
                  { key: 'BUSINESS_LIST', labelName: 'ประเภทธุรกิจ' },
                ]
              : [],
          },
          {
            section: 'LOAN_CONTRACT',
            sectionInfo: [
              {
                key: 'LOAN_CONTRACT',
                labelName: 'สัญญาสินเชื่อ',
                labelRemark: 'ข้าพเจ้าได้อ่านและยอมรับ<a href="#">สัญญาสินเชื่อ</a>แล้ว',
              },
            ],
          },
        ],
      },
    }),
  }
}

/**
 * totalOffers goes into the status answer alone; it does not shorten the offers list.
 */
const approved = (name: string, totalOffers: number): Story<Operations> => ({
  name,
  deepLink: statusLink('preApproveRegis'),
  answers: { getPreApplicationStatus: () => preApplication('APPROVED', totalOffers) },
})

export const contractStories = [approved('two-offers', 2), approved('one-offer', 1)]
