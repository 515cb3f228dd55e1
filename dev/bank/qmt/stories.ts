import { atLength } from '../atLength'
import type { Answers, Story } from '../story'
import type * as operations from './operations'
import { termsStories } from './termsStories'

type Operations = typeof operations

const landing = 'dizavavuzi://tessavo-common/tessavo_privateidp_landing'
const fromHome = `${landing}?source=home&channelId=APP&chProdId=P1`
const notification = 'dizavavuzi://tessavo-common/request_status?id=R2&source=inbox&inApp=1'

export const introduction = {
  requestId: 'R1',
  lastRequestId: 'R2',
  productId: 'STATEMENT',
  entryPointDeeplink: 'dizavavuzi://lifestylelanding',
  enrollmentFlag: 'Y',
  routingFlow: 'PRIVATE_IDP',
  introImage: '/intro.svg',
  introHeader: 'ขอรายการเดินบัญชี | จากธนาคารอื่นได้ในแอปเดียว',
  introDescription: [
    {
      subHeader: 'ขั้นตอนการขอรายการเดินบัญชี',
      sheetCode: '02',
      sheetLabel: 'ขอรายการเดินบัญชีได้อย่างไร',
      subDescriptions: [
        { subImagePath: '/step-products.svg', description: 'เลือกผลิตภัณฑ์ที่คุณสนใจ' },
        {
          subImagePath: '/step-banks.svg',
          description: 'เลือกธนาคาร',
          subDescription: 'ขอได้จากหลายธนาคารในครั้งเดียว',
        },
        {
          subImagePath: '/step-pay.svg',
          description: 'ชำระค่าธรรมเนียม',
          subDescription: 'ในแอปของธนาคารที่คุณเลือก',
        },
      ],
    },
    {
      subHeader: 'รายการเดินบัญชีของ WKR',
      sheetCode: '01',
      sheetLabel: 'ขอรายการเดินบัญชีของ WKR ได้หรือไม่',
      subDescriptions: [{ subImagePath: '/remark.svg', description: 'เรามีรายการของคุณแล้ว' }],
    },
  ],
}

const banks = [
  ['A', 'ออรัม', 'Aurum', 10, 10],
  ['B', 'บ้านทอง', 'Baan Thong', 20, 50],
  ['C', 'เจ้าพระ', 'Chao Phra', 25.5, 25.5],
  ['D', 'ดุสิตา', 'Dusita', undefined, undefined],
  ['E', 'เอกมัย', 'Ekamai', 15, 15],
  ['F', 'ฟ้าใส', 'Fah Sai', 15, 15],
] as const

export const sources = banks.map(([letter, thai, english, minFee, maxFee]) => ({
  nodeId: `NODE-${letter}`,
  availableServiceId: '001.cust_info_001',
  companyCode: letter,
  asAbbrevName: thai,
  asAbbrevNameTh: thai,
  asAbbrevNameEn: english,
  asName: `ธนาคาร${thai}`,
  asNameTh: `ธนาคาร${thai}`,
  asNameEn: `${english} Bank`,
  asLogoPath: `/bank-${letter.toLowerCase()}.svg`,
  minFee,
  maxFee,
  urlInfo: letter === 'B' ? 'https://bank.example/fees' : undefined,
}))

/** The banks of a request, of which the first `delivered` have sent their statements. */
export const chosen = (delivered: number) =>
  sources.slice(0, 3).map((source, place) => ({
    nodeId: source.nodeId,
    status: place < delivered ? 'SUCCESS' : 'PENDING',
    companyCode: source.companyCode,
    asAbbrevName: source.asAbbrevNameTh,
    asAbbrevNameEn: source.asAbbrevNameEn,
    asLogoPath: source.asLogoPath,
    numberOfAccount: place < delivered ? place + 1 : undefined,
  }))

const request = (requestStatus: string, delivered = 0) => ({
  data: {
    requestStatus,
    productId: 'STATEMENT',
    platformReferenceId: 'PF-2026-0001',
    refreshRateInSec: 2,
    refreshMaxLimit: 5,
    noOfRequestedAs: 3,
    noOfReceivedAs: delivered,
    requestDetail: chosen(delivered),
    requestStartTime: '2026-12-30T09:41:00+07:00',
    requestExpiredInSec: 3600,
    requestExpiredMinuteConfig: 60,
    recommendNextRequestDay: '30',
    productList: [
      { id: '1', nameTh: 'สินเชื่อบ้าน' },
      { id: '2', nameTh: 'สินเชื่อเพื่อธุรกิจ', warnMsg: 'กรุณารอ 1 ชั่วโมงก่อนสมัคร' },
    ],
    callbackDeeplink: 'dizavavuzi://lifestylelanding',
    introductionDeeplink: `${landing}?source=result`,
  },
})

const terms = {
  contentSource: 'HTML_TEXT',
  content: `<h1>ข้อกำหนดและเงื่อนไข</h1>${'<p>ผู้ใช้บริการตกลงให้ธนาคารรับรายการเดินบัญชีจากธนาคารอื่นเพื่อใช้พิจารณาสินเชื่อ</p>'.repeat(20)}`,
  version: '1.2',
  isConsentRequired: true,
}

const idpWay = (introHeader: string, introImage: string, lines: string[]) => ({
  introductionType: 'IDP',
  introHeader,
  introImage,
  introDescription: [
    {
      sortSequence: '1',
      description: 'ใช้เวลาไม่กี่นาที',
      subDescriptions: lines.map((subDescription, place) => ({
        sortSequence: String(place + 1),
        subDescription,
      })),
    },
  ],
})

export const publicWays = {
  productId: 'STATEMENT',
  requestId: 'R1',
  isDowntime: false,
  publicDowntimeStart: '23:00',
  publicDowntimeEnd: '06:00',
  publicidp: idpWay('ยืนยันตัวตนผ่านแอปธนาคาร', '/ndid.svg', ['ทำรายการได้ทุกที่']),
  publicidpNdid: idpWay('NDID', '/ndid.svg', ['เลือกธนาคารที่เคยยืนยันตัวตน', 'ยืนยันในแอปของธนาคารนั้น']),
  publicidpBranch: idpWay('ยืนยันตัวตนที่สาขา', '/branch.svg', [
    'นำบัตรประชาชนตัวจริงมาด้วย',
    'ไม่มีค่าธรรมเนียม',
  ]),
}

export const ndidInfo = {
  consentSubType: 'STATEMENT',
  channel: 'QMTCM',
  product: 'TESSAVO',
  userType: 'EXISTING',
  serviceIdList: ['001.cust_info_001'],
  termAndConToggle: true,
  cidToggle: false,
  verifyFlag: ['NDID'],
  minIal: '2.3',
  minAal: '2.2',
  clearStackToggle: true,
  callbackDeeplink: notification,
  nationalIdScreenRule: 'DEFAULT',
  cvnChannelDeeplink: 'dizavavuzi://lifestylelanding',
  appId: 'QMTCM',
  ekycMethod: 'NDID',
}

/** What the bank answers where a story says nothing else. */
export const usual: Answers<Operations> = {
  getTessavoLanding: () => ({ data: introduction }),
  validateTessavoPrivateIdp: () => ({ data: { requestId: 'R2', ndidStatus: 'enrolled' } }),
  getTessavoLandingPublicidp: () => ({ data: publicWays }),
  validateTessavoPublicidp: () => ({
    data: {
      requestId: 'R2',
      commonNdidInfo: ndidInfo,
    },
  }),
  getProductList: () => ({
    data: {
      maxNoOfProductSelected: '3',
      productListInfo: [
        {
          group: 'สินเชื่อ',
          group_seq: 1,
          product: ['สินเชื่อบ้าน', 'สินเชื่อส่วนบุคคล', 'สินเชื่อเพื่อธุรกิจ'].map((nameth, place) => ({
            id: `L${place + 1}`,
            nameth,
            nameen: `Loan ${place + 1}`,
            prod_seq: place + 1,
            selected: place === 0,
            disabled: place === 0,
          })),
        },
        {
          group: 'บัตร',
          group_seq: 2,
          product: ['บัตรเครดิต', 'บัตรกดเงินสด'].map((nameth, place) => ({
            id: `C${place + 1}`,
            nameth,
            nameen: `Card ${place + 1}`,
            prod_seq: place + 1,
            selected: false,
            disabled: false,
          })),
        },
      ],
    },
  }),
  submitProductSelectedList: () => ({}),
  getTessavoASList: () => ({
    data: {
      maxNoOfAS: 3,
      availableAs: sources.slice(0, 5).map((source) => ({
        ...source,
        ...(source.companyCode === 'C' && {
          additionalRemarkIconPath: '/remark.svg',
          additionalRemarkText: 'ต้องสมัครโมบายแอปพลิเคชันของธนาคารก่อน',
        }),
      })),
      notAvailableAs: sources.slice(5),
    },
  }),
  submitASSelectedList: () => ({ data: { requestId: 'R2' } }),
  getTessavoTnC: (_call, { documentType }) => ({ data: { ...terms, documentType } }),
  submitTessavoTnC: () => ({}),
  initiateTessavoRequest: () => ({
    data: {
      referenceId: 'REF-1',
      isNdidExist: true,
      identityWording: 'กรุณายืนยันตัวตนเพื่อส่งคำขอรายการเดินบัญชีไปยังธนาคารที่คุณเลือก',
    },
  }),
  submitTessavoRequest: () => ({ data: { refreshRateInSec: 1, refreshMaxLimit: 3 } }),
  ndidStatusChecking: (call) => ({ data: { isNdidExist: call > 0 } }),
  tessavoSubmitResponse: () => ({}),
  cancelTessavoRequest: () => ({}),
  requestNewTessavo: () => ({}),
  getTessavoRequestResult: (call) =>
    call < 3 ? request('IDP_AUTHEN_PASS', call) : request('STATEMENT_SUCCESS', 3),
}

const routed = (routingFlow: string): Answers<Operations> => ({
  getTessavoLanding: () => ({ data: { ...introduction, routingFlow } }),
})

/** A request that is put together, and goes on as the customer sends it and proves who they are. */
const keepRequest = (): Answers<Operations> => {
  let sent = false
  let proved = false
  return {
    getTessavoLanding: () => ({
      data: { ...introduction, routingFlow: proved ? 'WAITING_SCREEN' : 'IDENTITY_SCREEN' },
    }),
    submitTessavoRequest: () => {
      if (sent) return { code: 3002, head: 'ขออภัย', desc: 'คำขอนี้อยู่ระหว่างดำเนินการ' }
      sent = true
      return { data: { refreshRateInSec: 1, refreshMaxLimit: 3 } }
    },
    tessavoSubmitResponse: () => {
      proved = true
      return {}
    },
    getTessavoRequestResult: () => {
      if (proved) return request('IDP_AUTHEN_PASS')
      return sent ? request('REQUESTED_PRIVATE') : { code: 1001 }
    },
  }
}

export const stories: Story<Operations>[] = [
  { name: 'statements-arrive', deepLink: fromHome, answers: {} },
  {
    name: 'not-enrolled',
    deepLink: fromHome,
    answers: {
      validateTessavoPrivateIdp: () => ({ data: { requestId: 'R2', ndidStatus: 'new' } }),
    },
  },
  { name: 'public-identity', deepLink: fromHome, answers: routed('PUBLIC_IDP') },
  {
    name: 'public-identity-downtime',
    deepLink: fromHome,
    answers: {
      ...routed('PUBLIC_IDP'),
      getTessavoLandingPublicidp: () => ({ data: { ...publicWays, isDowntime: true } }),
    },
  },
  { name: 'resume-at-status', deepLink: fromHome, answers: routed('WAITING_SCREEN') },
  { name: 'resume-at-identity', deepLink: fromHome, answers: keepRequest },
  { name: 'back-by-notification', deepLink: notification, answers: {} },
  {
    name: 'statements-take-long',
    deepLink: notification,
    answers: {
      getTessavoRequestResult: () => {
        const { data } = request('IDP_AUTHEN_PASS')
        return { data: { ...data, refreshRateInSec: 600 } }
      },
    },
  },
  {
    name: 'one-bank-fails',
    deepLink: notification,
    answers: { getTessavoRequestResult: () => request('STATEMENT_SUCCESS', 2) },
  },
  {
    name: 'fees-run-out-of-time',
    deepLink: notification,
    answers: {
      getTessavoRequestResult: (call) => {
        const waiting = request('IDP_AUTHEN_PASS')
        if (call > 1) return request('STATEMENT_TIMEOUT')
        return { data: { ...waiting.data, requestExpiredInSec: call ? 0 : 3 } }
      },
    },
  },
  {
    name: 'request-fails',
    deepLink: notification,
    answers: { getTessavoRequestResult: () => request('STATEMENT_FAILED') },
  },
  {
    name: 'identity-refused',
    deepLink: notification,
    answers: { getTessavoRequestResult: () => request('IDP_AUTHEN_FAILED') },
  },
  {
    name: 'identity-never-checked',
    deepLink: notification,
    answers: {
      getTessavoRequestResult: () => {
        const { data } = request('REQUESTED_PRIVATE')
        return { data: { ...data, refreshRateInSec: 1, refreshMaxLimit: 2 } }
      },
      ndidStatusChecking: () => ({ data: { isNdidExist: false } }),
    },
  },
  { name: 'long-texts', deepLink: fromHome, answers: atLength(usual) },
  {
    name: 'long-texts-public-identity',
    deepLink: fromHome,
    answers: atLength({ ...usual, ...routed('PUBLIC_IDP') }),
  },
  {
    name: 'long-refusal',
    deepLink: fromHome,
    answers: {
      validateTessavoPrivateIdp: () => ({
        code: 1899,
        head: 'ขออภัย ธนาคารปิดให้บริการชั่วคราว',
        desc: 'กรุณาทำรายการใหม่อีกครั้งในภายหลัง '.repeat(30),
      }),
    },
  },
  {
    name: 'little-known',
    deepLink: notification,
    answers: {
      getTessavoRequestResult: (call) => ({
        data: {
          requestStatus: call ? 'STATEMENT_SUCCESS' : 'IDP_AUTHEN_PASS',
          requestExpiredInSec: 600,
          refreshRateInSec: 5,
        },
      }),
    },
  },
  ...termsStories,
]
