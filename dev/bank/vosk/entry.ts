/*
 * Covers the way into a home loan application, from the terms and the product list up to the first
 * look at its status. Some answers describe a fixed stage: terms accepted, or an application
 * already begun. The newcomer instead moves through the stages, as checking eligibility picks the
 * product and a confirmed password submits the application. The product list and the status
 * tracking read that progress.
 */
import type { Answers, Story } from '../story'
import { usualData } from './fromFiles'
import * as operations from './operations'
import { confirmByPassword } from './submit'

type Operations = typeof operations

/** Who has accepted the terms meets them no more, but can still read them. */
export const accepted: Answers<Operations> = {
  // A check for the latest version gets displayFlag NO; a request without the check gets the terms
  // as the file has them.
  inquiryVOSKContentPage: (_call, { checklatestVersion }) => {
    const data = usualData(operations.inquiryVOSKContentPage)
    return { data: checklatestVersion ? { ...data, displayFlag: 'NO' } : data }
  },
}

/** The customer has an application, and goes on with it at the page of that code. */
export const hasBegun = (
  nextPageCode: number,
  application = { applicationId: 'APP-1002', leadsAppId: 'L-1002' },
): Answers<Operations> => ({
  ...accepted,
  // Every tile gets the same application, so it does not matter which product is pressed. A
  // newcomer's list marks only the chosen one.
  inquiryVOSKProductList: () => {
    const { tiles, remark } = usualData(operations.inquiryVOSKProductList)
    const stands = { ...application, nextPageCode }
    return { data: { remark, tiles: tiles.map((tile: object) => ({ ...tile, ...stands })) } }
  },
})

/** They tell about themselves next. */
export const begun = hasBegun(8)

/** Somebody new. The bank knows how far they have come, and leads them on from there another day. */
function newcomer(): Answers<Operations> {
  // One result serves both the spread and the wrapped password check below, so that any state it
  // holds stays shared between them.
  const confirm = confirmByPassword()
  // This holds the product type chosen by this customer and hides the exported answers of the same
  // name. While it is undefined, no tile with a type matches it.
  let begun: string | undefined
  let submitted = false
  return {
    ...confirm,
    // After eligibility was asked for NEW_HOME, that tile carries APP-1001 with page code 8; once
    // the password is confirmed, the code is 11. The other tiles stay as they are.
    inquiryVOSKProductList: () => {
      const { tiles, remark } = usualData(operations.inquiryVOSKProductList)
      const application = {
        applicationId: 'APP-1001',
        leadsAppId: 'L-2001',
        nextPageCode: submitted ? 11 : 8,
      }
      const stands = (tile: { productType: string }) =>
        tile.productType === begun ? { ...tile, ...application } : tile
      return { data: { remark, tiles: tiles.map(stands) } }
    },
    // Name and description come from the tile, so the introduction fits the product that was
    // pressed. The product type has to be one from the list, since the match is taken apart at
    // once.
    inquiryVOSKProductIntroduction: (_call, { productType }) => {
      const { tiles } = usualData(operations.inquiryVOSKProductList)
      const { name, description } = tiles.find(
        (tile: { productType: string }) => tile.productType === productType,
      )
      const introduction = usualData(operations.inquiryVOSKProductIntroduction)
      return { data: { ...introduction, name, description } }
    },
    inquiryMortgageEligibility: (_call, { productType }) => {
      begun = productType
      return { data: usualData(operations.inquiryMortgageEligibility) }
    },
    // This has to stand after the spread of confirm to replace its answer. An answer with a data
    // key counts as success, and a later answer without one does not take the submission back.
    postOtpValidate: (call, args) => {
      const answer = confirm.postOtpValidate(call, args)
      submitted ||= 'data' in answer
      return answer
    },
    inquiryLoanStatusTracking: () => {
      if (!submitted) return { code: 9300, desc: 'คุณยังไม่มีคำขอสินเชื่อ' }
      const data = usualData(operations.inquiryLoanStatusTracking)
      const [{ body, ...item }] = data.item
      // Only step 1 keeps its look from the file; all later steps lose their active flag and icon,
      // as the application has just gone in. The body is taken out of the item above and put back
      // in this changed form.
      const waits = body.map((step: { indexNumber: string }) =>
        step.indexNumber === '1' ? step : { ...step, activeFlag: '0', iconKey: '' },
      )
      const status = { loanStatus: 'SUBMIT', loanSubStatus: 'SUBMIT', nextStepFlag: '0' }
      return { data: { ...data, item: [{ ...item, ...status, body: waits }] } }
    },
  }
}

export const entryStories: Story<Operations>[] = [
  { name: 'home-loan', deepLink: 'wkrvosk://vosktc?entryPoint=WKR1Tile', answers: newcomer },
  { name: 'home-loan-terms-accepted', deepLink: 'wkrvosk://vosktc', answers: accepted },
  { name: 'home-loan-product', deepLink: 'wkrvosk://lending/product/NEW_HOME', answers: {} },
  {
    name: 'home-loan-applied',
    deepLink: 'wkrvosk://loantracking/landing',
    answers: {
      inquiryDeeplinkValidate: () => ({
        code: 1042,
        head: 'คุณมีคำขอสินเชื่อที่กำลังดำเนินการ',
        desc: 'ตรวจสอบสถานะการสมัครได้เลย',
      }),
    },
  },
  {
    name: 'home-loan-old-app',
    deepLink: 'wkrvosk://lending/product/VLEQ',
    answers: { inquiryDeeplinkValidate: () => ({ data: { voskCurrentMinVersion: 69 } }) },
  },
]
