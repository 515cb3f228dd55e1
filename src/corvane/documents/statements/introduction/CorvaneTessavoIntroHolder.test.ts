/*
 * Follows the introduction of a statement request from the bank's routing to the choice of banks,
 * and back again after a refusal or a lost patience. `open` sets up the pages and a landing that
 * answers PRIVATE_IDP unless told otherwise; `begin` opens the sheet from which the request
 * starts. `start` has to finish before `begin`, because the request takes its ids from the
 * landing's reply.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneTessavoIntroHolder } from './CorvaneTessavoIntroHolder'

const entry = { productId: 'P', flow: 'LANDINGPAGE', entryPoint: 'tessavo_tile' }
const landing = (routingFlow: string) => ({
  data: { requestId: 'S1', productId: 'P', routingFlow, enrollmentFlag: 'Y' },
})
const refusal = { code: 1001, head: 'No', desc: 'Sorry' }

/** `below` pages lie under the introduction. */
function open(answers: Answers, input: Partial<typeof entry> = entry, below = 1) {
  const host = testCorvane({ getTessavoLanding: [landing('PRIVATE_IDP')], ...answers })
  const { navigator } = host.journey
  // Runs once more than `below`, as the last page stands for the introduction itself: 1 pushes two
  // pages, 0 pushes one.
  for (let page = 0; page <= below; page++) void navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new CorvaneTessavoIntroHolder(host.journey, { entryPoint: '', ...input, done })
  return { ...host, holder, done, popup: host.journey.overlay.popup }
}

/** Opens the sheet that explains the steps, where the request begins. */
function begin({ holder, page }: ReturnType<typeof open>) {
  holder.explainSteps()
  // The page on top carries the sheet's props, so calling `onStart` does what the customer's press
  // would.
  return page() as unknown as { onStart(): Promise<void> }
}

// The last column counts analytics events. Just PRIVATE_IDP is tracked; an unknown flow shows the
// introduction too, but silently.
test.each([
  ['PRIVATE_IDP', undefined, 1],
  ['something new', undefined, 0],
  ['PUBLIC_IDP', 'CorvaneTessavoLandingPublicIdpPage', 0],
  ['WAITING_SCREEN', 'CorvaneTessavoRequestStatusPage', 0],
])('the routing flow %s leads to %s', async (routingFlow, name, events) => {
  const { holder, page, sent } = open({ getTessavoLanding: [landing(routingFlow)] })
  await holder.start()
  if (name) {
    expect(page()).toMatchObject({ name, requestId: 'S1', productId: 'P', flow: 'LANDINGPAGE' })
  }
  // Where the customer is led elsewhere, the introduction must stay empty, or it would show for a
  // moment.
  expect(holder.introduction.value === undefined).toBe(name !== undefined)
  expect(sent('firebaseEvent')).toHaveLength(events)
})

test('the request that the bank opens goes on to the choice of banks', async () => {
  const host = open({ validateTessavoPrivateIdp: [{ data: { requestId: 'S2' } }] })
  await host.holder.start()
  const sheet = begin(host)
  await sheet.onStart()
  // One document for the landing, one for the request.
  expect(host.documents()).toHaveLength(2)
  expect(host.documents()[1]).toContain('requestId: "S1", productId: "P", flow: "LANDINGPAGE"')
  // S2 comes from the reply and replaces the landing's S1 from here on.
  expect(host.page()).toMatchObject({ name: 'CorvaneTessavoBankSelectionPage', requestId: 'S2' })
})

test('who no longer waits for a request is back on the sheet, and isn’t led on later', async () => {
  const host = open({ validateTessavoPrivateIdp: [{ data: { requestId: 'S2' } }] })
  await host.holder.start()
  const begun = begin(host).onStart()
  // Goes back while the reply is still on its way, so `onStart` ends without one and the choice of
  // banks never opens.
  host.call('platform', 'back')
  await begun
  expect(host.page().name).toBe('HowToRequestSheet')
})

// The columns give the input, the pages below, the page on top at the end and how often `done` is
// called. In the first row the sheet is still there because `done` is a mock that closes nothing.
// The last row has no product in its input, so P comes from the landing's reply.
test.each([
  ['the page that the customer came from', entry, 1, { name: 'HowToRequestSheet' }, 1],
  ['the landing', entry, 0, { name: 'CorvaneLandingPage', prodPackageId: 'P' }, 0],
  [
    'the documents',
    { flow: 'UPLOAD_DOC' },
    0,
    { name: 'CorvaneDocumentUploadEntryPage', productId: 'P' },
    0,
  ],
])('a refused request is told, and leads back to %s', async (_case, input, below, page, closed) => {
  const host = open({ validateTessavoPrivateIdp: [refusal] }, input, below)
  await host.holder.start()
  // Not awaited: it goes on only after the popup has been pressed away.
  void begin(host).onStart()
  await expect.poll(() => host.popup.value?.title).toBe('No')
  await host.press()
  await expect.poll(host.page).toMatchObject(page)
  expect(host.done).toHaveBeenCalledTimes(closed)
})
