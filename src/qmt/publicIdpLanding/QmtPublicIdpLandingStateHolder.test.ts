/*
 * Drives the public landing's state holder through a test host with prepared answers. The tests
 * follow the customer from the landing to NDID, to the branch finder and back, and check exactly
 * what the host receives. They also cover the order of the texts, going back while a reply is
 * pending, and trying again after a failure.
 */
import { expect, test } from 'vitest'
import type { QmtPublicIdpEntry } from '../request'
import { testQmt } from '../testQmt'
import { QmtPublicIdpLandingStateHolder } from './QmtPublicIdpLandingStateHolder'

/**
 * The description repeats the number, so the order of the texts can be read off the result.
 */
const items = (...sequence: (string | undefined)[]) =>
  sequence.map((sortSequence) => ({ sortSequence, description: sortSequence }))
/**
 * The texts are out of order on purpose, and '10' with '2' tells sorting by number from sorting as
 * text.
 */
const landing = {
  productId: 'STATEMENT',
  requestId: 'R1',
  isDowntime: false,
  publicDowntimeStart: '23:00',
  publicDowntimeEnd: '06:00',
  publicidpNdid: { introductionType: 'IDP', introDescription: items('10', '2', undefined) },
}
/**
 * The keys run in the reverse of the order expected below, so the test passes only if that order
 * is set along the way and not copied from the answer. The cvnChannelDeeplink here must not reach
 * the host.
 */
const commonNdidInfo = {
  ekycMethod: 'NDID',
  appId: 'QMTCM',
  cvnChannelDeeplink: 'dizavavuzi://of-the-reply',
  nationalIdScreenRule: 'DEFAULT',
  callbackDeeplink: 'dizavavuzi://callback',
  clearStackToggle: true,
  minAal: '2.2',
  minIal: '2.3',
  verifyFlag: ['NDID'],
  cidToggle: false,
  termAndConToggle: true,
  serviceIdList: ['001'],
  userType: 'EXISTING',
  product: 'TESSAVO',
  channel: 'QMTCM',
  consentSubType: 'STATEMENT',
}
/**
 * Where the customer is taken when neither the entry nor a landing names another address.
 */
const home = 'dizavavuzi://lifestylelanding'

function open(
  answers: Parameters<typeof testQmt>[0],
  entry: QmtPublicIdpEntry = { requestId: 'R0' },
) {
  // The given answers come last, so a test can replace the usual landing with a refusal.
  const host = testQmt({ getTessavoLandingPublicidp: [{ data: landing }], ...answers })
  return { ...host, holder: new QmtPublicIdpLandingStateHolder(host.journey, entry) }
}

// Without a productId in the entry the landing's 'STATEMENT' is used; an entry's 'P9' takes
// precedence. The same goes for the way back, which falls back to home.
test.each([
  [{ requestId: 'R0' }, 'STATEMENT', home],
  [
    { requestId: 'R0', productId: 'P9', entryPointDeeplink: 'dizavavuzi://e' },
    'P9',
    'dizavavuzi://e',
  ],
])('an entry by %j takes the product %s to NDID and back to %s', async (entry, product, origin) => {
  const { holder, documents, sent } = open(
    { validateTessavoPublicidp: [{ data: { requestId: 'R2', commonNdidInfo } }] },
    entry,
  )
  await holder.start()
  await holder.verify()
  // The first document is the landing's, the second the validation's. It carries the entry's R0,
  // not the landing's R1.
  expect(documents()[1]).toContain(`productId: "${product}", requestId: "R0"`)
  // The host reads these in their order.
  const [parameters] = sent('pelliqaNavigateToNdidInstructionNationalIdEvent')
  // Compares lists of pairs because equality of objects ignores the order of keys. The origin
  // stands in place of the reply's cvnChannelDeeplink, and the new request's id comes last as
  // transactionId.
  expect(Object.entries(parameters ?? {})).toEqual([
    ['consentSubType', 'STATEMENT'],
    ['channel', 'QMTCM'],
    ['product', 'TESSAVO'],
    ['userType', 'EXISTING'],
    ['serviceIdList', ['001']],
    ['termAndConToggle', true],
    ['cidToggle', false],
    ['verifyFlag', ['NDID']],
    ['minIal', '2.3'],
    ['minAal', '2.2'],
    ['clearStackToggle', true],
    ['callbackDeeplink', 'dizavavuzi://callback'],
    ['nationalIdScreenRule', 'DEFAULT'],
    ['cvnChannelDeeplink', origin],
    ['appId', 'QMTCM'],
    ['ekycMethod', 'NDID'],
    ['transactionId', 'R2'],
  ])
  // The branch finder gets the very parameters that NDID got.
  holder.findBranch()
  expect(sent('pelliqaFindUsEvent')).toEqual([parameters])
  await holder.back()
  expect(sent('openLink')).toEqual([{ url: origin }])
})

// A text without a number comes first, then 2 before 10.
test('texts are read in the order of their numbers', async () => {
  const { holder } = open({})
  await holder.start()
  expect(holder.landing.value?.publicidpNdid?.introDescription).toMatchObject(
    items(undefined, '2', '10'),
  )
})

test('after a refused landing the customer goes back where they came from', async () => {
  const { holder, journey, sent, press } = open({
    getTessavoLandingPublicidp: [{ code: 1, head: 'No', desc: 'Sorry' }],
  })
  // Not awaited, as it ends only once the popup has been pressed away.
  void holder.start()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('No')
  await press()
  await expect.poll(() => sent('openLink')).toEqual([{ url: home }])
})

test('who no longer waits isn’t taken to NDID later', async () => {
  const { holder, journey, sent, call } = open({
    validateTessavoPublicidp: [{ data: { requestId: 'R2', commonNdidInfo } }],
  })
  await holder.start()
  // Left pending so that going back overtakes the reply; the late success must then open neither
  // NDID nor a popup.
  const verified = holder.verify()
  call('platform', 'back')
  await verified
  expect(journey.overlay.popup.value).toBeUndefined()
  expect(sent('pelliqaNavigateToNdidInstructionNationalIdEvent')).toEqual([])
})

// A refusal is told in the bank's words; a lost connection and an empty success share the general
// title.
test.each([
  ['a refusal', { code: 1, head: 'No', desc: 'Sorry' }, 'No'],
  ['a lost connection', 'offline' as const, 'ไม่สามารถดำเนินการต่อได้'],
  ['a success without data', {}, 'ไม่สามารถดำเนินการต่อได้'],
])('after %s the customer can try NDID again', async (_name, answer, title) => {
  const { holder, journey, sent, press } = open({
    validateTessavoPublicidp: [answer, { data: { requestId: 'R2', commonNdidInfo } }],
  })
  await holder.start()
  const verified = holder.verify()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe(title)
  expect(sent('pelliqaNavigateToNdidInstructionNationalIdEvent')).toEqual([])
  // The first verify() settles after this press, and the second then takes the next prepared
  // answer.
  await press()
  await verified
  await holder.verify()
  expect(sent('pelliqaNavigateToNdidInstructionNationalIdEvent')).toHaveLength(1)
  // Unlike a refused landing, a failed verification leaves the customer on the page.
  expect(sent('openLink')).toEqual([])
})
