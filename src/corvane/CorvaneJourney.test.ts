import { expect, test, vi } from 'vitest'
import { mutation, once } from '../api/operation'
import type { PageHolder } from '../journey/PageHolder'
import { CorvaneJourney } from './CorvaneJourney'
import { CorvaneTessavoStatusHolder } from './documents/statements/status/CorvaneTessavoStatusHolder'
import { CorvaneDrawdownInputHolder } from './drawdown/input/CorvaneDrawdownInputHolder'
import { CorvaneLoanSummaryHolder } from './landing/summary/CorvaneLoanSummaryHolder'
import { testCorvane } from './testCorvane'

test.each([
  ['/customer/me.jpg', 'https://bank/v1/customer/me.jpg'],
  ['', ''],
])('the photograph that the host calls "%s" lies at "%s"', (profileImage, address) => {
  // The base has no slash at its end, yet the address has one before `v1`. Without an image the
  // portrait stays empty instead of naming the bare base.
  const { journey } = testCorvane({}, { apiBaseURL: 'https://bank', profileImage })
  expect(journey.portrait).toBe(address)
})

test('a customer who comes back with a new token goes on with what they have sent', async () => {
  const { journey, operations } = testCorvane({ pay: ['timeout'] })
  const pay = once(mutation('pay', {}))
  await journey.sender.send(pay, {})
  const { settings } = journey
  // The new journey takes the old one as its ground, which carries over what was sent under the
  // old token.
  const next = new CorvaneJourney(journey, { ...settings, api: { ...settings.api, token: 'new' } })
  expect(await next.sender.send(pay, {}, async () => true)).toEqual({ is: 'done' })
  // `pay` went out once, before its timeout; the second send came to `done` without another
  // request.
  expect(operations()).toEqual(['pay'])
})

test('two quick presses open a payment once, and a later one opens it again', () => {
  const { journey, sent } = testCorvane()
  const pay = () => journey.openPayment('corvaneBillPayment', {})
  for (const _press of [1, 2]) pay()
  expect(sent('corvaneBillPayment')).toHaveLength(1)
  // One reading of the clock lies 1000 ms ahead, so the third press no longer counts as part of
  // the first two.
  vi.spyOn(performance, 'now').mockReturnValueOnce(performance.now() + 1000)
  pay()
  expect(sent('corvaneBillPayment')).toHaveLength(2)
})

const done = () => undefined

// The versions are written as GraphQL literals, quotes included: two requests fall back to the
// text "54", the third to null.
test.each<[string, string, (journey: CorvaneJourney) => PageHolder<CorvaneJourney>]>([
  [
    'getDrawdownInfo',
    '"54"',
    (journey) => {
      return new CorvaneDrawdownInputHolder(journey, { prodPackageId: 'P', done })
    },
  ],
  [
    'getLoanSummaryData',
    '"54"',
    (journey) => {
      return new CorvaneLoanSummaryHolder(journey, { prodPackageId: 'P', done })
    },
  ],
  [
    'getTessavoRequestResult',
    'null',
    (journey) => {
      return new CorvaneTessavoStatusHolder(journey, { requestId: 'S' })
    },
  ],
])('%s names the version %s for an app that tells none', async (operation, version, make) => {
  // The journey stores no empty version, so each request has to show its own fallback.
  const { journey, documents } = testCorvane({}, { tilesVersion: '' })
  const holder = make(journey)
  // Not awaited, as the test needs just the request: the poll below looks until a document with
  // the operation's name has gone out.
  void holder.start()
  const asked = () => documents().find((document) => document.includes(operation))
  await expect.poll(asked).toContain(`tilesVersion: ${version}`)
  holder.end()
})
