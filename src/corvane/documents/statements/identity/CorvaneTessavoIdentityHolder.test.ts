import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import type { StatementEntry } from '../request'
import { CorvaneTessavoIdentityHolder } from './CorvaneTessavoIdentityHolder'

const entry = { requestId: 'S1', productId: 'P', flow: 'LANDINGPAGE' }
/**
 * Its product differs from that of `entry`, which shows whose product a request names.
 */
const landing = {
  productId: 'P2',
  requestId: 'S1',
  isDowntime: false,
  publicDowntimeStart: '23:00',
  publicDowntimeEnd: '06:00',
  publicidpNdid: { introductionType: 'IDP' },
}
const info = {
  consentSubType: 'STATEMENT',
  channel: 'CVN',
  product: 'TESSAVO',
  userType: 'EXISTING',
  serviceIdList: ['001'],
  termAndConToggle: true,
  cidToggle: false,
  verifyFlag: ['NDID'],
  minIal: '2.3',
  minAal: '2.2',
  clearStackToggle: true,
  callbackDeeplink: 'radezi://callback',
  nationalIdScreenRule: 'DEFAULT',
  cvnChannelDeeplink: 'radezi://channel',
  appId: 'CVN',
  ekycMethod: 'NDID',
}

function open(answers: Answers = {}, input: StatementEntry = entry) {
  const host = testCorvane({ getTessavoLandingPublicidp: [{ data: landing }], ...answers })
  // Stands for the identity page itself. Nothing lies below it, so `back` can't simply close the
  // page.
  void host.journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new CorvaneTessavoIdentityHolder(host.journey, { ...input, done })
  const toNdid = () => host.sent('pelliqaNavigateToNdidInstructionNationalIdEvent')
  return { ...host, holder, toNdid }
}

// The second row leaves the NDID values out of the reply; the host must then get their names with
// null.
test.each([
  ['what the bank tells of it', info, info],
  ['nothing', undefined, { ekycMethod: null, callbackDeeplink: null, verifyFlag: null }],
])('the host takes the customer to NDID with %s', async (_case, commonNdidInfo, told) => {
  // The empty product makes the holder take P2 from the landing's reply.
  const { holder, documents, sent, toNdid } = open(
    { validateTessavoPublicidp: [{ data: { requestId: 'S2', commonNdidInfo } }] },
    { ...entry, productId: '' },
  )
  await holder.start()
  // Asked once before and once after `verify`, because the branch search gets other values once
  // NDID has been opened.
  holder.findBranch()
  await holder.verify()
  holder.findBranch()
  // The first document is the landing's query, the second the validation.
  expect(documents()[1]).toContain('productId: "P2", requestId: "S1", flow: "LANDINGPAGE"')
  expect(toNdid()).toMatchObject([{ ...told, transactionId: 'S2', flow: 'LANDINGPAGE' }])
  // The 16 names of `ndidInfo`, plus `transactionId` and `flow`. The count holds for both rows,
  // since untold names are sent as null.
  expect(Object.keys(toNdid()[0] ?? {})).toHaveLength(18)
  // Before NDID the host learns the channel, request and product; afterwards it gets the same
  // values as NDID did.
  expect(sent('pelliqaFindUsEvent')).toEqual([
    { channel: 'CVN', requestId: 'S1', productId: 'P2' },
    ...toNdid(),
  ])
})

test('who reads that NDID refuses them is back on the page', async () => {
  const { holder, journey, page, toNdid, press } = open({
    validateTessavoPublicidp: [{ code: 1001, head: 'No', desc: 'Sorry' }],
  })
  await holder.start()
  holder.explainNdid({ downtime: '', prefix: '', panelKey: '' })
  expect(page().name).toBe('NdidSheet')
  // Can't be awaited here: `verify` stands still until the customer closes the popup, which
  // happens at `press`.
  void holder.verify()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('No')
  await press()
  // The sheet goes only after the popup has been answered.
  await expect.poll(() => page().name).not.toBe('NdidSheet')
  expect(toNdid()).toEqual([])
})

test('who no longer waits is back on the sheet, and isn’t taken to NDID later', async () => {
  const { holder, page, toNdid, call } = open({
    validateTessavoPublicidp: [{ data: { requestId: 'S2', commonNdidInfo: info } }],
  })
  await holder.start()
  holder.explainNdid({ downtime: '', prefix: '', panelKey: '' })
  const verified = holder.verify()
  // The customer goes back before the reply is there, so `verify` ends without one.
  call('platform', 'back')
  await verified
  expect(page().name).toBe('NdidSheet')
  expect(toNdid()).toEqual([])
})

// The last row names neither flow nor product: it leads to the documents, with a product filled in
// on the way.
test.each([
  [entry, { name: 'CorvaneLandingPage', prodPackageId: 'P' }],
  [
    { flow: 'UPLOAD_DOC', productId: 'P' },
    { name: 'CorvaneDocumentUploadEntryPage', productId: 'P' },
  ],
  [{}, { name: 'CorvaneDocumentUploadEntryPage', productId: '0014_QZ_DT_01' }],
])('who came by a link with %o gets back to %o', (input, page) => {
  const host = open({}, input)
  host.holder.back()
  expect(host.page()).toMatchObject(page)
})
