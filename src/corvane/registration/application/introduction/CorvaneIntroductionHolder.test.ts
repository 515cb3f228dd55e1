import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneIntroductionHolder } from './CorvaneIntroductionHolder'

const home = 'dizavavuzi://lifestylelanding'
const words = { head: 'No', desc: 'Sorry' }

const sorted = (...descriptions: string[]) =>
  descriptions.map((description, at) => ({ sortSequence: ['9', '10'][at], description }))
const product = (productType: string, productSortSequence: string) => ({
  productType,
  productSortSequence,
  productName: productType,
  productImagePath: '',
  maxCreditLimit: 1_000_000,
  productDescriptions: [],
})
const detail = {
  productGroup: 'G',
  isFeatureAvailable: true,
  isUserInWhitelist: true,
  groupPageStyle: 'LOANS',
  isQzLoanRegistered: false,
  productGroupIntroduction: { headers: sorted('2nd', '1st'), details: sorted('b', 'a') },
  productIntroductionHeader: 'one/ntwo',
  productIntroductions: [product('B', '9'), product('A', '10')],
  privacyConsent: { content: '' },
  introductionProductDisplay: 'EXPAND_FIRST',
}

async function open(change: object = {}, answers: Answers = {}, source = '') {
  const data = { ...detail, ...change }
  const host = testCorvane({ getIntroductionDetailV2: [{ data }], ...answers })
  const { navigator, overlay, preferences } = host.journey
  preferences.write('entrypoint', source)
  const done = vi.fn()
  const input = { productGroup: 'G', refId: 'R1', ref1: '1', ref2: '2', done }
  void navigator.push(() => null, {})
  const holder = new CorvaneIntroductionHolder(host.journey, input)
  void holder.start()
  await expect.poll(() => holder.button.value ?? overlay.popup.value).toBeDefined()
  return {
    ...host,
    holder,
    done,
    popup: overlay.popup,
    events: () => host.sent('firebaseEvent').map(({ eventName }) => eventName),
    links: () => host.sent('openLink').map(({ url }) => url),
  }
}

test('the bank’s order is that of texts, and decides what is unfolded', async () => {
  const { holder } = await open()
  expect(holder.arranged.value).toMatchObject({
    header: '1st',
    subHeader: '2nd',
    details: ['a', 'b'],
    productHeader: 'one',
    productSubHeader: 'two',
    products: [
      { productType: 'A', unfolded: true },
      { productType: 'B', unfolded: false },
    ],
  })
})

test.each([
  [{}, { label: 'สมัครเลย', disabled: false }],
  [{ isFeatureAvailable: false }, { label: 'สมัครเลย', disabled: true, warning: true }],
  [{ isUserInWhitelist: false, isFeatureAvailable: false }, { label: 'สนใจสมัคร' }],
  [{ groupPageStyle: 'BILL_PAY_LATER' }, { label: 'สมัครเลย' }],
  [
    { groupPageStyle: 'BILL_PAY_LATER', isQzLoanRegistered: true, isUserInWhitelist: false },
    { label: 'จ่ายผ่าน WKR Pay Later' },
  ],
])('with %o the customer reads %o', async (change, button) => {
  expect((await open(change)).holder.button.value).toMatchObject(button)
})

test('a holder of the loan pays bills in the host', async () => {
  const change = { groupPageStyle: 'BILL_PAY_LATER', isQzLoanRegistered: true }
  const { holder, links, operations } = await open(change)
  await holder.apply()
  expect(links()).toEqual([
    'dizavavuzi://billpayment?paymentServiceType=BNPL&entryPoint=loan_registration_introduction',
  ])
  expect(operations()).toHaveLength(1)
})

const status = 'CorvaneSubmissionStatusPage'

test.each([
  { code: 2004, event: 'cvn_regis_reapply_within30days' },
  { code: 2006, event: 'cvn_regis_invalid_age' },
  { code: 2007, event: 'cvn_regis_invalid_citizenship' },
  { code: 2008, event: 'cvn_regis_unverified_email', link: 'dizavavuzi://moreoptions/manageemail' },
  { code: 2009, event: 'cvn_regis_no_secured_number' },
  { code: 2010, event: 'cvn_regis_no_casa', link: 'dizavavuzi://accountsummary' },
  { code: 2011 },
  { code: 2012, event: 'cvn_regis_no_producteligible' },
  { code: 2013, event: 'cvn_regis_otherloan_inprogress' },
  { code: 2015, event: 'cvn_regis_app_downtime' },
  { code: 2016, event: 'cvn_regis_no_legal_address' },
  { code: 7 },
])('an applicant refused with $code reads why', async ({ code, event, link }) => {
  const { holder, popup, events, links, press } = await open(
    {},
    { getEligibilityV2: [{ code, ...words }] },
  )
  const applied = holder.apply()
  await expect.poll(() => popup.value).toMatchObject({ title: 'No', description: 'Sorry' })
  await press()
  await applied
  expect(events()[1]).toBe(event)
  expect(links()).toEqual(link ? [link] : [])
})

test('who is refused without a word reads the usual ones, also where help is offered', async () => {
  const { holder, popup } = await open({}, { getEligibilityV2: [{ code: 2010 }] })
  void holder.apply()
  await expect.poll(() => popup.value?.title).toBe('กรุณาลองอีกครั้ง')
})

test.each([
  [
    { data: { custInfoDraftId: 'C1', applicationDraftId: 'A1' } },
    {
      name: 'CorvaneCustomerInfoPage',
      application: { productGroup: 'G', custInfoDraftId: 'C1', applicationDraftId: 'A1' },
    },
  ],
  [
    { code: 2005, data: { applicationId: 'A2' } },
    { name: status, flow: 'postSubmissionRegis', applicationId: 'A2' },
  ],
  [
    { code: 2014, data: { preApplicationId: 'P2' } },
    { name: status, flow: 'preApproveRegis', preApplicationId: 'P2' },
  ],
])('an applicant with %o goes on', async (answer, page) => {
  const host = await open({}, { getEligibilityV2: [answer] })
  await host.holder.apply()
  expect(host.page()).toMatchObject(page)
  expect(host.documents()[1]).toContain('serviceNumber: null, refId: "R1", ref1: "1", ref2: "2"')
})

test.each([1000, 7])('code %i keeps an uninvited customer out of the queue', async (code) => {
  const { holder, popup } = await open(
    { isUserInWhitelist: false },
    { checkWhitelist: [{ code, ...words }] },
  )
  void holder.apply()
  await expect.poll(() => popup.value?.title).toBe('No')
})

test('an uninvited customer joins the queue', async () => {
  const { holder, page } = await open(
    { isUserInWhitelist: false },
    { checkWhitelist: [{ code: 2003 }] },
  )
  for (const joined of [undefined, true]) {
    const applied = holder.apply()
    await expect.poll(() => page().name).toBe('CorvaneWaitingListPage')
    expect(holder.button.value?.disabled).toBeFalsy()
    page().done(joined)
    await applied
  }
  expect(holder.button.value).toEqual({ label: 'กำลังรอคิว', disabled: true })
})

test.each([
  { source: 'wkr1', link: 'dizavavuzi://lending' },
  { source: 'financialmall' },
  { source: 'inbox', link: home },
])('without an introduction the customer goes back to $source', async ({ source, link }) => {
  const answers = { getIntroductionDetailV2: [{ code: 9003, ...words }] }
  const { done, links, events, press } = await open({}, answers, source)
  await press()
  await expect.poll(() => done.mock.calls.length + links().length).toBe(1)
  expect(links()).toEqual(link ? [link] : [])
  expect(events()).toContain('cvn_regis_app_update')
})
