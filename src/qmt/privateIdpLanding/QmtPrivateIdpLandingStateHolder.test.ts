/*
 * Drives the private landing's state holder through a test host that gives prepared answers for
 * each operation. The tests check which page opens with which input, what the popup says and what
 * the host is asked to open. They cover the routing, the step after enrolment, and going back or
 * failing on the way.
 */
import { expect, test } from 'vitest'
import { testQmt } from '../testQmt'
import { QmtPrivateIdpLandingStateHolder } from './QmtPrivateIdpLandingStateHolder'

/**
 * The empty source makes the holder fall back to channelId, which is why 'APP' is expected as the
 * entry point below.
 */
const entry = { requestId: '', source: '', channelId: 'APP', chProdId: 'P1' }
/**
 * The two request ids differ so that a test can tell which of them was passed on.
 */
const landing = {
  requestId: 'R1',
  lastRequestId: 'R0',
  entryPointDeeplink: 'dizavavuzi://entry',
  productId: 'STATEMENT',
  routingFlow: 'PRIVATE_IDP',
  enrollmentFlag: 'Y',
}

/**
 * Creates the holder without starting it; each test calls start() itself.
 */
function open(answers: Parameters<typeof testQmt>[0]) {
  const host = testQmt(answers)
  const holder = new QmtPrivateIdpLandingStateHolder(host.journey, entry)
  return { ...host, holder }
}

// A row without a name expects no new page: the introduction shows instead, for an unknown flow
// too. The public landing gets the current request R1, the two others the last one, R0.
test.each([
  ['PRIVATE_IDP', undefined, {}],
  ['something new', undefined, {}],
  ['PUBLIC_IDP', 'QmtPublicIdpLandingPage', { requestId: 'R1', productId: 'STATEMENT' }],
  ['WAITING_SCREEN', 'QmtRequestStatusPage', { requestId: 'R0', source: 'APP' }],
  ['IDENTITY_SCREEN', 'QmtIdentityRequestPage', { requestId: 'R0', chProdId: 'P1' }],
])('the routing flow %s leads to %s', async (routingFlow, name, input) => {
  const { holder, page } = open({ getTessavoLanding: [{ data: { ...landing, routingFlow } }] })
  await holder.start()
  expect(page()).toMatchObject({ name, ...input })
  // A customer who is sent elsewhere must not see the introduction, so the landing stays
  // undefined.
  expect(holder.landing.value?.productId).toBe(name ? undefined : 'STATEMENT')
})

// The status must match exactly: 'Enrolled' with a capital, like no status at all, leads to the
// terms.
test.each([
  ['enrolled', 'QmtSelectProductPage'],
  ['Enrolled', 'QmtTermsAndConditionsPage'],
  [undefined, 'QmtTermsAndConditionsPage'],
])('a customer who is %s goes on to %s', async (ndidStatus, name) => {
  const { holder, page } = open({
    getTessavoLanding: [{ data: landing }],
    validateTessavoPrivateIdp: [{ data: { requestId: 'R2', ndidStatus } }],
  })
  await holder.start()
  await holder.request()
  expect(page()).toMatchObject({ name, requestId: 'R2', entryPoint: 'APP' })
})

test('who no longer waits for a request stays where they are', async () => {
  const { holder, journey, page, call } = open({
    getTessavoLanding: [{ data: landing }],
    validateTessavoPrivateIdp: [{ data: { requestId: 'R2', ndidStatus: 'enrolled' } }],
  })
  await holder.start()
  // Not awaited yet, so that going back happens while the reply is still pending.
  const requested = holder.request()
  call('platform', 'back')
  await requested
  expect([page().name, journey.overlay.popup.value]).toEqual([undefined, undefined])
})

test('a refused landing is told in the words of the bank, then the host takes over', async () => {
  const { holder, journey, sent, press } = open({
    getTessavoLanding: [{ code: 1, head: 'No', desc: 'Sorry' }],
  })
  // Not awaited, since start() goes on to leave only after the popup has been pressed away.
  void holder.start()
  await expect
    .poll(() => journey.overlay.popup.value)
    .toMatchObject({ title: 'No', description: 'Sorry' })
  await press()
  // No landing was stored, so there is no entry deeplink to return to and the home address is
  // opened.
  await expect.poll(() => sent('openLink')).toEqual([{ url: 'dizavavuzi://lifestylelanding' }])
})

// The empty answer lacks the required requestId, so it counts as a failure and gets the general
// title instead of the bank's words.
test('a success without a request is a failure', async () => {
  const { holder, journey, documents } = open({
    getTessavoLanding: [{ data: landing }],
    validateTessavoPrivateIdp: [{}],
  })
  await holder.start()
  void holder.request()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ไม่สามารถดำเนินการต่อได้')
  // One document for the landing and one for the validation: the failed call wasn't sent again.
  expect(documents()).toHaveLength(2)
})
