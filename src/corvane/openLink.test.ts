import { expect, test } from 'vitest'
import { openLink } from './openLink'
import { payBill } from './payBill'
import { testCorvane } from './testCorvane'

const qz = '0014_QZ_DT_01'
const landing = { name: 'CorvaneLandingPage' }

test.each([
  [
    'landing/landing?prodPackageId=P&ref1=a%2Fb&ref2=b&ref3=c',
    { ...landing, prodPackageId: 'P', ref1: 'a/b', ref2: 'b', ref3: 'c' },
  ],
  [
    'landing/pdfviewer?url=%2Fa.pdf&isDownloadable=TRUE',
    { name: 'CorvanePdfViewerPage', isDownloadable: true },
  ],
  [
    'landing/pdfviewer?fullUrl=https://a.com/b.pdf?v=2&title=B?inApp=1',
    { name: 'CorvanePdfViewerPage', fullUrl: 'https://a.com/b.pdf?v=2', title: 'B' },
  ],
  [
    'loanregistration/introduction?productGroup=QZ',
    { name: 'CorvaneIntroductionPage', productGroup: 'QZ' },
  ],
  ['loanregistration/status?id=7', { name: 'CorvaneSubmissionStatusPage', deeplinkId: '7' }],
  [
    'loanservice/billdetail?billno=7',
    { name: 'CorvaneBillDetailsPage', billNumber: '7', prodPackageId: qz },
  ],
  ['loanservice/loanlimitoffer', { name: 'CorvaneLimitOfferPage', prodPackageId: qz }],
  ['loanservice/loanlimitoffer?prodPackageId=', { ...landing, prodPackageId: undefined }],
  ['loanservice/drawdowndetail?drawdownId=7', { name: 'CorvaneDrawdownDetailsPage' }],
  [
    'loyalty/uploadDocumentLanding',
    { name: 'CorvaneDocumentUploadEntryPage', customerId: 'U1', productId: qz },
  ],
  ['loyalty/tessavo_privateidp_landing?id=7', { name: 'CorvaneTessavoIntroPage', requestId: '7' }],
  ['loyalty/tessavo_publicidp_landing', { name: 'CorvaneTessavoLandingPublicIdpPage' }],
  [
    'loyalty/tessavo_request_status?id=7',
    { name: 'CorvaneTessavoRequestStatusPage', requestId: '7' },
  ],
  ['loyalty/coinsummary', { name: 'CorvaneMyCoinsPage' }],
  ['loyalty/something_new', landing],
  ['somewhere/else', landing],
  ['constructor', landing],
])('radezi://%s opens its page', (link, page) => {
  const host = testCorvane()
  openLink(host.journey, `radezi://${link}`)
  expect(host.page()).toMatchObject(page)
})

test.each(['', 'not a link'])('"%s" opens the landing', (link) => {
  const host = testCorvane()
  openLink(host.journey, link)
  expect(host.page()).toMatchObject(landing)
})

test.each([
  ['paid', { data: { prodPackageId: 'P', billerId: 'B', ref1: '1' } }],
  ['refused', { code: 1001, head: 'No', desc: '' }],
])('a payment by link that is %s ends on the landing', async (_case, answer) => {
  const host = testCorvane({ getLoanRepaymentData: [answer] })
  openLink(host.journey, 'radezi://loanservice/loanrepayment?prodPackageId=P')
  const { popup } = host.journey.overlay
  await expect.poll(() => popup.value ?? host.page().name).toBeDefined()
  popup.value?.answer('primary')
  await expect.poll(host.page).toMatchObject({ ...landing, prodPackageId: 'P' })
  expect(host.documents()[0]).toContain('prodPackageId: "P"')
})

test('documents belong to a customer: without one their link opens the landing', () => {
  const host = testCorvane({}, { userId: '' })
  openLink(host.journey, 'radezi://loyalty/uploadDocumentLanding')
  expect(host.page()).toMatchObject(landing)
})

test('a payment that is fetched while the host hands over anew isn’t begun', async () => {
  const { journey, sent } = testCorvane({
    getLoanRepaymentData: [{ data: { prodPackageId: 'P', billerId: 'B', ref1: '1' } }],
  })
  const paid = payBill(journey, 'P')
  journey.end()
  await paid
  expect(sent('corvaneBillPayment')).toEqual([])
})

test('a link says where the customer comes from, and one without a query changes nothing', () => {
  const { journey } = testCorvane()
  openLink(journey, 'radezi://landing/landing?source=home&amount=20')
  openLink(journey, 'radezi://landing/landing')
  expect(journey.entryPoint).toBe('home')
  expect(journey.bill).toEqual({ source: 'home', amount: '20' })
})
