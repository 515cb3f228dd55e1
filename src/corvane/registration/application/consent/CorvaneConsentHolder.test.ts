import { expect, test, vi } from 'vitest'
import { earlierChoice } from '../../../../journey/earlierChoice'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import type { ConsentDocument } from '../../entry'
import { CorvaneConsentHolder } from './CorvaneConsentHolder'

const generic = 'กรุณาลองอีกครั้ง'
const html = '<p>ข้อกำหนด</p>'

const detail = (more = {}) => ({
  data: {
    documentType: 'X',
    contentSource: 'HTML_TEXT',
    content: html,
    email: 'malee@example.com',
    isConsentRequired: true,
    ...more,
  },
})
const password = { otpKey: '', tokenUUID: '', reference: '', mobileNo: '' }

async function open(document: ConsentDocument, answers: Answers = {}) {
  const host = testCorvane({
    getDocumentDetail: [detail()],
    sendMobileOtp: [{ data: password }],
    ...answers,
  })
  const { overlay, navigator } = host.journey
  // What leads on takes the place of the document.
  void navigator.push(() => null, {})
  void navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new CorvaneConsentHolder(host.journey, { ...document, done })
  void holder.start()
  await expect.poll(() => holder.terms.value ?? overlay.popup.value).toBeDefined()
  return {
    ...host,
    holder,
    done,
    popup: overlay.popup,
    events: () => host.sent('firebaseEvent').map(({ eventName }) => eventName),
  }
}

test.each([
  [{ documentCode: 'PRIVACY_NOTICE_FULL' }, 'ประกาศนโยบายความเป็นส่วนตัว', []],
  [{ documentCode: 'PRIVACY_NOTICE_SHORT' }, 'ประกาศนโยบายความเป็นส่วนตัว', []],
  [
    { documentCode: 'TERM_N_CONDITIONS' },
    'ข้อกำหนดและเงื่อนไข',
    ['cvn_regis_app_termandcon_load', 'cvn_regis_app_termandcon_accept'],
  ],
  [{ documentCode: 'TERM_N_CONDITIONS', flow: 'migrateProduct' }, 'สัญญาสินเชื่อ', expect.anything()],
  [
    { documentCode: 'MODEL_CONSENT' },
    'ยินยอมให้ใช้ข้อมูลทำแบบจำลองเครดิต',
    [
      'cvn_regis_app_model_consent_load',
      'cvn_regis_app_model_consent_accept',
      'cvn_regis_app_model_consent_accept',
    ],
  ],
  [{ documentCode: 'SALE_SHEET', title: 'QZ' }, 'QZ', []],
  [{ documentCode: 'LOAN_CONTRACT' }, 'สัญญาสินเชื่อ', []],
] as const)('%o is called "%s", and hands its answer back', async (document, title, told) => {
  const { holder, done, events } = await open(document)
  expect(holder.kind.title).toBe(title)
  await holder.accept()
  await holder.decline()
  expect(done.mock.calls).toEqual([[true], [false]])
  expect(events()).toEqual(told)
})

test.each([
  [{ html }, { contentSource: 'HTML_CACHE', content: undefined }, true],
  [{}, { contentSource: 'HTML_CACHE' }, false],
  [{}, { contentSource: 'PDF' }, false],
  [{}, { contentSource: 'EXTERNAL' }, false],
])(
  'a document opened with %o and answered with %o can be read: %s',
  async (given, answer, readable) => {
    const { holder, done, press } = await open(
      { documentCode: 'MODEL_CONSENT', ...given },
      { getDocumentDetail: [detail(answer)] },
    )
    expect(holder.terms.value !== undefined).toBe(readable)
    if (readable) return
    await press()
    await expect.poll(() => done.mock.calls).toEqual([[]])
  },
)

const credit = {
  documentCode: 'NCB_CONSENT',
  custInfoDraftId: 'C1',
  applicationDraftId: 'A1',
} as const

test.each([
  { code: 1000, page: 'CorvaneOtpPage' },
  { code: 2011, data: { applicationId: 'A2' }, page: 'CorvaneNcbSlipPage' },
  { code: 7, title: generic, closed: 0 },
  { failed: true, title: generic, closed: 1 },
])('the credit bureau’s consent with $code leads on or tells why not', async (one) => {
  const { failed, code, data, page, title, closed = 0 } = one
  const answer = failed ? ('offline' as const) : { code, data, head: 'No' }
  const host = await open(credit, { regisApplicationValidation: [answer] })
  void host.holder.accept()
  if (page) return expect.poll(() => host.page().name).toBe(page)
  await expect.poll(() => host.popup.value?.title).toBe(title)
  await host.press()
  await expect.poll(() => host.done.mock.calls).toHaveLength(closed)
})

test('who declines confirms that with a password too, and sees the slip', async () => {
  const { holder, page, operations } = await open({
    ...credit,
    isPreApproval: true,
    productGroup: 'G',
  })
  void holder.decline()
  await expect
    .poll(() => page())
    .toMatchObject({
      name: 'CorvaneOtpPage',
      flow: 'preApproveRegis',
      event: 'cvn_regis_app_activation_otp',
      ncbAcceptFlag: false,
      email: 'malee@example.com',
    })
  expect(operations()).toContain('regisPreApplicationValidation')
  const result = { status: 'OK', preApplicationId: 'P2' }
  page().done({ is: 'done', data: result })
  await expect
    .poll(() => page())
    .toMatchObject({
      name: 'CorvaneNcbSlipPage',
      application: { productGroup: 'G', flow: 'preApproveRegis' },
      accepted: false,
      result,
    })
})

test.each([
  { accepted: true, page: 'CorvaneNcbSlipPage' },
  { accepted: false, page: 'CorvaneDrawdownInputPage' },
])('a borrower who answers $accepted can draw money', async ({ accepted, page }) => {
  const data = { mobileNumberList: [], isMatchedCvnSingleMobile: true }
  const host = await open(
    { ...credit, flow: 'migrateProduct', productId: 'P1' },
    { getMobileNumberList: [{ data }] },
  )
  if (!accepted) await Promise.all([host.holder.decline(), host.press('secondary')])
  void (accepted ? host.holder.accept() : host.holder.decline())
  if (!accepted) host.popup.value?.answer('primary')
  await expect.poll(() => host.page().name).toBe('CorvaneOtpPage')
  host.page().done({ is: 'done' })
  await expect.poll(() => host.page().name).toBe(page)
  // The contract that lay below is gone too.
  expect(host.journey.navigator.screens.value).toHaveLength(1)
  expect(host.documents()[1]).toContain('getMobileNumberList (prodPackageId: "P1")')
})

const sentBefore = { code: 2011, data: { applicationId: 'A2' } }
const slip = { name: 'CorvaneNcbSlipPage', accepted: undefined, result: sentBefore.data }
const renewal = { flow: 'migrateProduct', productId: 'P1' } as const

test.each([
  ['an application that the bank has leads on', {}, [{}, sentBefore], slip],
  ['one that it lacks is confirmed again', {}, [{}], { name: 'CorvaneOtpPage' }],
  ['a renewed loan is looked at', renewal, [], { name: 'CorvaneLandingPage', prodPackageId: 'P1' }],
])(
  'while the answer to a password stays unknown, %s',
  async (_name, document, regisApplicationValidation, next) => {
    const data = { mobileNumberList: [], isMatchedCvnSingleMobile: true }
    const answers = { regisApplicationValidation, getMobileNumberList: [{ data }] }
    const { holder, page } = await open({ ...credit, ...document }, answers)
    void holder.accept()
    await expect.poll(() => page().name).toBe('CorvaneOtpPage')
    const password = page()
    password.done({ is: 'unknown' })
    await expect.poll(() => page() !== password && page()).toMatchObject(next)
  },
)

test('who declines after an answer that may have arrived reads so', async () => {
  const { holder, page, popup } = await open(credit, { regisApplicationValidation: [{}] })
  void holder.decline()
  await expect.poll(() => page().name).toBe('CorvaneOtpPage')
  page().done({ is: 'unknown', earlier: true })
  await expect.poll(() => popup.value).toMatchObject(earlierChoice)
})

test.each([
  [sentBefore, { applicationId: 'A2' }],
  [{}, false],
  [{ code: 7 }, undefined],
  ['offline' as const, undefined],
])('whether the bank has an application is read off %o', async (answer, has) => {
  const { holder, page } = await open(credit, { regisApplicationValidation: [{}, answer] })
  void holder.accept()
  await expect.poll(() => page().name).toBe('CorvaneOtpPage')
  expect(await Object(page()).arrived()).toEqual(has)
})
