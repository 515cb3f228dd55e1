/*
 * Answers everything a customer asks while applying for a loan: the introduction, documents,
 * one-time passwords, the review and the state of the application. Most replies are constants,
 * while `passwords` and `drafts` each keep state in a closure that lasts as long as the answers
 * they return. A confirmed password marks its flow as done, which later validations of that flow
 * report. The status answers depend on how often they have been asked, so a page has to poll. The
 * stories at the end override single operations to reach other outcomes.
 */
import type { Answers, Story } from '../story'
import { landing } from './landing'
import type * as operations from './operations'

type Operations = typeof operations
/**
 * The `data` of an operation's reply, with the cases of no answer and no data removed, so that the
 * constants below are checked against the real operations.
 */
type Data<Name extends keyof Operations> = NonNullable<
  ReturnType<NonNullable<Answers<Operations>[Name]>>['data']
>

const again = { head: 'กรุณาลองอีกครั้ง', desc: 'เนื่องจากเมื่อสักครู่ระบบพบปัญหาขัดข้อง' }

/** Sends passwords, each of which holds for three minutes and three tries. `confirm` hears what a correct one is for. */
function passwords(confirm?: (flow: string) => void): Answers<Operations> {
  // Holds the latest password only. With `until` at 0, a validation before anything was sent is
  // answered as expired.
  let sent = { password: '', until: 0, wrong: 0 }
  // Maps each confirmed flow to whether the credit disclosure was accepted. A flow that is absent
  // has not been confirmed yet.
  const done = new Map<string, boolean>()
  const validate = (flow: string) => () => {
    // Compared with undefined because false is also an outcome: a flow confirmed without the
    // disclosure still gets 2011, just without the slip.
    const accepted = done.get(flow)
    return accepted === undefined ? {} : { code: 2011, data: confirmed(accepted) }
  }
  return {
    regisPreApplicationValidation: validate('preApproveRegis'),
    regisApplicationValidation: validate('postSubmissionRegis'),
    regisApplicationValidationV2: validate('postSubmissionRegis'),
    sendMobileOtp: (call, _args, customer) => {
      // Derived from the call number, so it can be foretold: call 1 sends 246802 and call 2 sends
      // 246803. The customer gets it through `message`, not in the reply.
      const password = String(246_801 + call)
      customer.message(`${password} คือรหัส OTP ของคุณ`)
      // A new password replaces the one before, starts a new three minutes and sets the count of
      // wrong tries back to 0.
      sent = { password, until: Date.now() + 180_000, wrong: 0 }
      return {
        data: {
          otpKey: `KEY${call}`,
          tokenUUID: crypto.randomUUID(),
          reference: `QZ${1001 + call}`,
          mobileNo: '0812345678',
        },
      }
    },
    getOtpValidation: (_call, { otpValidation: { data, confirmationInfo } }) => {
      // Checked before the password itself, so even a correct one gets 1007 once its time is over.
      if (Date.now() > sent.until) return { code: 1007, ...again }
      // The count goes up before it is compared: the first and second wrong try give 1004, the
      // third gives 1005.
      if (data.otpValue !== sent.password) return { code: ++sent.wrong < 3 ? 1004 : 1005 }
      // A password works once. Ending its time here makes a second use of it fail as expired.
      sent.until = 0
      // Flows that do not ask about the disclosure send no flag, which counts as not accepted.
      const accepted = confirmationInfo.ncbAcceptFlag ?? false
      done.set(confirmationInfo.flow, accepted)
      confirm?.(confirmationInfo.flow)
      return { data: { status: 'SUCCESS', ...confirmed(accepted) } }
    },
  }
}

/** Somebody whose loan has just been approved. Once their repayment is set up, they see the loan. */
export function newBorrower(newlyApproved = true): Answers<Operations> {
  // `landing` and the callback below get this same object, so what the callback sets is visible to
  // whatever reads it there. Passing a copy to either would cut that link.
  const loan = { newlyApproved, repaymentSelected: false }
  return {
    ...landing(['0014_QZ_DT_01'], loan),
    ...passwords((flow) => {
      // Once true it stays true: a later password for another flow does not undo the repayment
      // setup.
      loan.repaymentSelected ||= flow === 'repaymentSelection'
    }),
  }
}

/**
 * Shared by a fresh confirmation and by the 2011 reply for a flow already done, so both carry the
 * same ids. The slip comes only with an accepted disclosure.
 */
const confirmed = (accepted: boolean) => ({
  applicationId: 'APP-2026-0001',
  preApplicationId: 'PRE-2026-0001',
  pollingInterval: '1',
  pollingTimes: '10',
  ncbJpegInfo: accepted ? slip : undefined,
})

/**
 * Has to stand above `slip`, which calls it while the module loads. The list keeps the order in
 * which the texts are written.
 */
const entries = (texts: Record<string, string>) =>
  Object.entries(texts).map(([key, value]) => ({ key, value }))

/**
 * Each key in `data` has its caption in `template` under the same key with `label_` before it, as
 * `email` and `label_email`, so add or rename them in pairs. The years are Buddhist ones: 2569 is
 * 2026.
 */
const slip = {
  template: entries({
    header1: 'หนังสือให้ความยินยอมในการเปิดเผยข้อมูลเครดิต',
    detail1: 'ข้าพเจ้ายินยอมให้ธนาคาร\nตรวจสอบข้อมูลเครดิตของข้าพเจ้า',
    detail2: 'รายละเอียดของผู้ให้ความยินยอม',
    label_name: 'ชื่อ',
    label_lastName: 'นามสกุล',
    label_dateOfBirth: 'วันเดือนปีเกิด',
    label_citizenId: 'เลขประจำตัวประชาชน',
    label_mobileNumber: 'เบอร์มือถือ',
    label_email: 'อีเมล',
    label_productName: 'ผลิตภัณฑ์',
    label_ncbReferenceID: 'หมายเลขอ้างอิง',
    label_ncbAcceptDatetime: 'วันเวลาที่ให้ความยินยอม',
    label_channel: 'ช่องทาง',
    detail3: 'ข้าพเจ้าตกลงให้ถือว่าสำเนาของหนังสือนี้\nเป็นหลักฐานเช่นเดียวกับต้นฉบับ',
    detail4: 'ความยินยอมนี้มีผลจนกว่าสัญญาสินเชื่อจะสิ้นสุด',
    label_remark: 'หมายเหตุ',
    remark: 'ข้อมูลเครดิตเป็นเพียงส่วนหนึ่งของการพิจารณาสินเชื่อ',
  }),
  data: entries({
    name: 'มาลี',
    lastName: 'ใจดี',
    dateOfBirth: '05/03/2535',
    citizenId: 'x-xxxx-xxxxx-12-3',
    mobileNumber: 'xxx-xxx-5678',
    email: 'malee.jaidee@example.com',
    productName: 'สินเชื่อ QZ',
    ncbReferenceID: 'NCB-2026-123456789',
    ncbAcceptDatetime: '30/12/2569 09:41',
    channel: 'WKR PELLIQA',
  }),
}

/**
 * Some lists are out of order on purpose of their numbers: in `headers` the entry with sequence 2
 * comes before 1, and so do the inner descriptions. A page that ignores `sortSequence` shows them
 * the wrong way round. The sequence is a text in some places and a number in others.
 */
const introduction: Data<'getIntroductionDetailV2'> = {
  productGroup: 'QZ',
  isFeatureAvailable: true,
  isUserInWhitelist: true,
  imagePath: '/banner-qz.svg',
  groupPageStyle: 'LOANS',
  isQzLoanRegistered: false,
  productGroupIntroduction: {
    headers: [
      { sortSequence: '2', description: 'ยืมง่าย ได้เงินไว' },
      { sortSequence: '1', description: 'สินเชื่อ QZ' },
    ],
    details: [
      { sortSequence: '1', description: 'ไม่ต้องใช้เอกสาร สมัครได้ในแอป' },
      { sortSequence: '2', description: 'รู้ผลอนุมัติเร็วสุดภายใน 5 นาที' },
    ],
  },
  productIntroductionHeader: 'สินเชื่อที่คุณสมัครได้/nธนาคารจะเสนอสินเชื่อที่เหมาะกับคุณ',
  productIntroductions: [
    ['QZ', '1', 'QZ', '/logo-qz.svg', 50_000],
    ['TJ', '2', 'สินเชื่อหมุนเวียน TJ', '/missing.svg', 1_000_000],
  ].map(([productType, productSortSequence, productName, productImagePath, maxCreditLimit]) => ({
    productType: String(productType),
    productSortSequence: String(productSortSequence),
    productName: String(productName),
    productImagePath: String(productImagePath),
    maxCreditLimit: Number(maxCreditLimit),
    productDescriptions: [
      {
        sortSequence: 1,
        productDescription: 'จุดเด่น',
        subDescriptions: [
          {
            sortSequence: 2,
            subDescription: 'อ่านรายละเอียดใน <a href="https://bank/">Sales sheet</a>',
          },
          { sortSequence: 1, subDescription: 'ดอกเบี้ยเริ่มต้น <b>2.08%</b> ต่อเดือน' },
        ],
      },
    ],
  })),
  privacyConsent: { content: '' },
  component: [
    { section: 'HEADER', sectionName: 'สินเชื่อ QZ' },
    {
      section: 'HOW_TO_GUIDELINE',
      sectionInfo: [{ key: 'GUIDELINE_HYPERLINK', labelName: 'วิธีการสมัคร' }],
    },
    {
      section: 'CHANNEL',
      sectionInfo: [
        { key: 'NEW_QZ_HYPERLINK', labelName: 'จ่ายบิลด้วย QZ ได้อย่างไร' },
        { key: 'EXIST_QZ_HYPERLINK', labelName: 'สิทธิของคุณ' },
      ],
    },
    {
      section: 'TAB',
      sectionInfo: [
        { key: 'TAB_USAGE', labelName: 'วิธีใช้', labelRemark: '*ใช้ได้กับร้านที่ร่วมรายการ' },
        { key: 'TAB_HISTORY', labelName: 'ดูประวัติ' },
      ],
    },
  ],
  guidelineBottomSheet: [
    { sortSequence: '1', description: 'ตรวจสอบข้อมูลของคุณ' },
    { sortSequence: '2', description: 'ยินยอมให้ตรวจสอบข้อมูลเครดิต' },
    { sortSequence: '3', description: 'ยืนยันด้วยรหัส OTP แล้วรอผลอนุมัติ' },
  ],
  introductionProductDisplay: 'EXPAND_FIRST',
}

/**
 * The same two steps serve as the usage tab, the history tab and the how-to page, so a change here
 * shows in all three.
 */
const steps = [
  { sortSequence: '1', description: 'เลือก <b>จ่ายบิล</b>', imagePath: '/step-pay.svg' },
  { sortSequence: '2', description: 'เลือก QZ เป็นวิธีจ่าย', imagePath: '/missing.svg' },
]

/**
 * Whether the customer already has the loan is the only difference between the two stories about
 * paying bills.
 */
const payLater = (isQzLoanRegistered: boolean): Answers<Operations> => ({
  getIntroductionDetailV2: () => ({
    data: {
      ...introduction,
      groupPageStyle: 'BILL_PAY_LATER',
      groupChannelImagePath: '/step-products.svg',
      isQzLoanRegistered,
      usageTab: steps,
      historyTab: steps,
    },
  }),
})

/**
 * Only MODEL_CONSENT is served as cached HTML. Consent is required for every type except
 * SALE_SHEET and those that begin with PRIVACY. The path is the same for all.
 */
const document = (documentType: string): Data<'getDocumentDetail'> => ({
  documentType,
  contentSource: documentType === 'MODEL_CONSENT' ? 'HTML_CACHE' : 'STATIC_CONTENT',
  path: '/terms.html',
  isConsentRequired: documentType !== 'SALE_SHEET' && !documentType.startsWith('PRIVACY'),
  email: 'malee.jaidee@example.com',
})

/**
 * Like `entries`, but with the text under `labelName`. It has to stand above `review`, which calls
 * it while the module loads.
 */
const labels = (texts: Record<string, string>) =>
  Object.entries(texts).map(([key, labelName]) => ({ key, labelName }))

/**
 * Numbers the texts from 1 in the order given, with the number as a text: two texts get '1' and
 * '2'.
 */
const points = (...texts: string[]) =>
  texts.map((description, at) => ({ sortSequence: String(at + 1), description }))

/** What an applicant reviews, apart from what they have told. */
export const review: Omit<Data<'getApplicationReview'>, 'customerDetail'> = {
  custInfoDraftId: 'CI1',
  isPreApproveRequired: false,
  productDetail: {},
  eNcbDetails: points('ยินยอมรับเอกสารของธนาคารทางอีเมล'),
  eNcbBottomSheetDetails: points('ธนาคารจะส่งสัญญาและใบแจ้งยอดทางอีเมล', 'คุณเปลี่ยนอีเมลได้ในแอป'),
  tncDetails: points(
    'ข้าพเจ้ายอมรับ<a href="https://bank/">ข้อกำหนดและเงื่อนไข</a><img src=x onerror="alert(1)"><script>alert(1)</script>ของสินเชื่อ',
  ),
  attentionDetails: points('ดอกเบี้ยคิดเป็นรายวัน', 'กู้เท่าที่จำเป็น<b>และชำระคืนไหว</b>'),
  productGroupDetails: [
    {
      sortSequence: '1',
      productName: 'สินเชื่อ QZ',
      productDescriptions: points('วงเงินสูงสุด 50,000 บาท'),
    },
  ],
  component: [
    { section: 'LOAN_INFO', sectionName: 'ตรวจสอบข้อมูลก่อนส่งคำขอ', sectionRemark: 'ข้อมูลต้องเป็นปัจจุบัน' },
    {
      section: 'CUSTOMER_INFO',
      sectionName: 'ข้อมูลของคุณ',
      sectionInfo: labels({
        PHONE_NUMBER: 'เบอร์มือถือ',
        E_MAIL: 'อีเมล',
        REGISTERED_ADDRESS: 'ที่อยู่ตามทะเบียนบ้าน',
        CONTACT_ADDRESS: 'ที่อยู่ที่ติดต่อได้',
        OCCUPATION_HEADER_1: 'อาชีพ',
        OCCUPATION: 'อาชีพ',
        BUSINESS_TYPE: 'ประเภทธุรกิจ',
        OCCUPATION_SUBTYPE: 'รายละเอียดงาน',
        OCCUPATION_DETAIL: 'ระบุเพิ่มเติม',
        COMPANY_NAME: 'ชื่อบริษัท',
        OFFICE_PHONE_NUMBER: 'เบอร์ที่ทำงาน',
        OFFICE_ADDRESS: 'ที่อยู่ที่ทำงาน',
        INCOME_HEADER: 'รายได้',
        INCOME_SUB_HEADER: 'ต่อเดือนโดยประมาณ',
        INCOME_SALARY: 'รายได้จากงานประจำ',
        INCOME_BUSINESS: 'รายได้จากธุรกิจส่วนตัว',
        INCOME_FREELANCE: 'รายได้จากอาชีพอิสระ',
        INCOME_NO_INCOME: 'ไม่มีรายได้',
        SOURCE_OF_INCOME: 'ประเทศของแหล่งรายได้',
      }),
    },
    {
      section: 'E_NCB_TERM_AND_CON_INFO',
      sectionName: 'รับเอกสารทางอีเมล',
      sectionInfo: labels({ E_NCB_TERM_AND_CON_INFO_BOTTOM_SHEET: 'การรับเอกสารทางอีเมล' }),
    },
    { section: 'TERM_AND_CON_INFO', sectionName: 'ข้อกำหนดและเงื่อนไข' },
    {
      section: 'MODEL_CONSENT',
      sectionName: 'การใช้ข้อมูลทำแบบจำลองเครดิต',
      sectionRemark: 'คำตอบของคุณไม่มีผลต่อการอนุมัติ',
      sectionInfo: labels({ MODEL_CONSENT: 'ให้ธนาคารใช้ข้อมูลเครดิตของคุณ' }),
    },
  ],
}

/** Keeps what the customer agrees to on the review. */
function drafts(): Answers<Operations> {
  // Undefined means not answered yet, which is different from false, a refusal. There is one
  // record for all draft ids, made anew by each call of `drafts`.
  const kept: { tnc?: boolean; model?: boolean } = {}
  return {
    // Returns the flags as last saved, so a customer who comes back to the review finds their
    // earlier choices. Before the first update both are undefined.
    getTermNCond: (_call, { applicationDraftId }) => ({
      data: {
        applicationDraftId,
        tnc: { pdfPath: '', flag: kept.tnc },
        modelConsent: {
          isDisplayed: true,
          content: '<h1>แบบจำลองเครดิต</h1><p>ธนาคารใช้ข้อมูลที่ไม่ระบุตัวตนของคุณ</p>',
          flag: kept.model,
        },
      },
    }),
    updateApplicationInfoDraft: (_call, { applicationDraftId, applicationInfoDraft: draft }) => {
      // Anything but 'Y' counts as not agreed, a missing flag included.
      kept.tnc = draft.tncFlag === 'Y'
      // A missing flag is kept as undefined, not as a refusal. Every update replaces both flags,
      // so one that leaves this out also forgets an earlier answer.
      kept.model = draft.modelConsentFlag ? draft.modelConsentFlag === 'Y' : undefined
      return { data: { applicationDraftId } }
    },
  }
}

const summary: Data<'getApplicationSummary'> = {
  ncbAcceptFlag: true,
  title: 'นางสาว',
  customerName: 'มาลี',
  customerLastName: 'ใจดี',
  productName: 'QZ',
  productNcbName: 'สินเชื่อส่วนบุคคล',
  productNameLists: ['QZ'],
  productNcbNameLists: ['สินเชื่อส่วนบุคคล', 'สินเชื่อเพื่อประกอบอาชีพ'],
  isPreApproveRequired: false,
}

/**
 * Varies the status alone; the id is the one that `confirmed` hands out, so the two must stay
 * equal.
 */
const application = (applicationStatus: string): { data: Data<'getApplicationStatus'> } => ({
  data: {
    applicationStatus,
    returnDate: '2027-01-29T00:00:00',
    productGroup: 'QZ',
    prodPackageId: '0014_QZ_DT_01',
    productName: 'QZ',
    applicationId: 'APP-2026-0001',
    pollingInterval: '1',
    pollingTimes: '10',
  },
})

/**
 * The counterpart for a pre-approval, with the `preApplicationId` from `confirmed`. The number of
 * offers is 1 unless the caller asks for more.
 */
export const preApplication = (
  preApplicationStatus: string,
  totalOffers = 1,
): { data: Data<'getPreApplicationStatus'> } => ({
  data: {
    preApplicationStatus,
    totalOffers,
    productGroup: 'QZ',
    returnDate: '2027-01-29T00:00:00',
    preApplicationId: 'PRE-2026-0001',
    pollingInterval: '1',
    pollingTimes: '10',
    applicationId: 'APP-2026-0001',
  },
})

/**
 * Each call makes its own passwords and drafts, so two sets of answers never share a sent password
 * or a saved consent.
 */
export const usualApplication = (): Answers<Operations> => ({
  ...passwords(),
  ...drafts(),
  getIntroductionDetailV2: () => ({ data: introduction }),
  getIntroductionHowTo: (_call, { productGroup }) => ({
    data: {
      productGroup,
      component: [
        { section: 'HEADER', sectionName: 'วิธีจ่ายบิล' },
        {
          section: 'HOW_TO',
          sectionName: 'จ่ายบิลด้วย QZ',
          sectionInfo: [{ key: 'HOW_TO', labelRemark: '*ใช้ได้กับร้านที่ร่วมรายการ' }],
        },
      ],
      introductionHowToInfo: steps,
    },
  }),
  checkWhitelist: () => ({ code: 2003 }),
  // CI1 is also the `custInfoDraftId` in `review`, so the ids agree from one step to the next.
  getEligibilityV2: () => ({ data: { custInfoDraftId: 'CI1', applicationDraftId: 'AD1' } }),
  getDocumentDetail: (_call, { documentType }) => ({ data: document(documentType) }),
  // The number flagged as `isCvnMobileNumber` comes second, so taking the first entry would pick
  // the wrong one. It is also the number that `sendMobileOtp` reports.
  getMobileNumberList: () => ({
    data: {
      isMatchedCvnSingleMobile: false,
      mobileNumberList: [
        { mobileNumber: '0898765432', isCvnMobileNumber: false },
        { mobileNumber: '0812345678', isCvnMobileNumber: true },
      ],
    },
  }),
  updateCustomerMobileNumber: () => ({}),
  getApplicationSummary: () => ({ data: summary }),
  // Calls 1 and 2 are still in progress and the third is approved, whatever time has passed
  // between them.
  getApplicationStatus: (call) => application(call < 3 ? 'IN-PROGRESS' : 'APPROVED'),
  getPreApplicationStatus: (call) => preApplication(call < 3 ? 'IN-PROGRESS' : 'APPROVED'),
})

const introductionLink = 'radezi://loanregistration/introduction?productGroup=QZ&source=wkr1'
/**
 * The flow has to fit the answer a story overrides: postSubmissionRegis goes with
 * `getApplicationStatus`, preApproveRegis with `getPreApplicationStatus`.
 */
export const statusLink = (flow: string) =>
  `radezi://loanregistration/status?id=1&source=inbox&flow=${flow}`

/**
 * Refuses at the eligibility check, with a heading and text that come from the bank's reply.
 */
const refused = (code: number, head: string, desc: string): Answers<Operations> => ({
  getEligibilityV2: () => ({ code, head, desc }),
})

/**
 * The key becomes the name of the story. An empty set of answers, as in 'status-approved',
 * overrides nothing. In 'status-offer-taken' the first call is still in progress and the second
 * finds the offer selected.
 */
const stories: Record<string, [link: string, answers: Story<Operations>['answers']]> = {
  'apply-one-loan': [
    introductionLink,
    {
      // Spreads `introduction` into a new object, since the constant is shared with the other
      // stories.
      getIntroductionDetailV2: () => ({
        data: { ...introduction, groupPageStyle: 'CORVANE_SINGLE' },
      }),
    },
  ],
  'apply-to-pay-bills': [introductionLink, payLater(false)],
  'pay-bills-with-loan': [introductionLink, payLater(true)],
  'apply-uninvited': [
    introductionLink,
    {
      getIntroductionDetailV2: () => ({ data: { ...introduction, isUserInWhitelist: false } }),
    },
  ],
  'apply-later': [
    introductionLink,
    {
      getIntroductionDetailV2: () => ({ data: { ...introduction, isFeatureAvailable: false } }),
    },
  ],
  'apply-without-account': [
    introductionLink,
    refused(2010, 'ไม่พบบัญชีเงินฝาก', 'กรุณาเพิ่มบัญชีก่อนสมัครสินเชื่อ'),
  ],
  'status-approved': [statusLink('postSubmissionRegis'), {}],
  'status-rejected': [
    statusLink('postSubmissionRegis'),
    { getApplicationStatus: () => application('REJECTED') },
  ],
  'status-cancelled': [
    statusLink('postSubmissionRegis'),
    { getApplicationStatus: () => application('CANCELLED') },
  ],
  'status-offer-expired': [
    statusLink('preApproveRegis'),
    { getPreApplicationStatus: () => preApplication('EXPIRED') },
  ],
  'status-offer-taken': [
    statusLink('preApproveRegis'),
    { getPreApplicationStatus: (call) => preApplication(call < 2 ? 'IN-PROGRESS' : 'SELECTED') },
  ],
}

/**
 * Object.entries keeps the order in which these names were written, so the stories come out in the
 * order above.
 */
export const applicationStories: Story<Operations>[] = Object.entries(stories).map(
  ([name, [deepLink, answers]]) => ({ name, deepLink, answers }),
)
