/*
 * Starts the home loan on a test host with a stubbed fetch, and checks what the environment
 * decides: the developers' link, the certificates, the reports of files that are missing, and the
 * log and stored answers. Most tests share one start function; the one about missing files sets up
 * its own, as there no file may be found.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { testHost } from '../platform/testHost'
import { inquiryDeeplinkValidate } from './entry/link/operations'
import { startVosk } from './startVosk'
import { testVosk } from './testVosk'
import type { VoskSession } from './VoskJourney'

// The stubs are global: without this, one test's fetch or localStorage would reach into the next.
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

/** Starts the home loan, with a certificate for every name that is asked for. */
async function start(given: Partial<VoskSession>) {
  vi.spyOn(console, 'error').mockReturnValue()
  // A certificate's content is its own file name, "uat" for a path ending in "uat.pem", so the
  // trust that is sent tells which files were read.
  vi.stubGlobal('fetch', async (path: string) => {
    if (path.endsWith('.env')) return new Response('BASE_URL=https://bank/')
    const [, certificate] = /(\w+)\.pem$/.exec(path) ?? []
    return new Response(certificate, { status: certificate ? 200 : 404 })
  })
  // This promise never settles, so a test can look at what was sent but can't wait for an answer
  // from the host.
  const { platform, sent } = testHost(() => new Promise(() => undefined))
  const journey = await startVosk(platform, testVosk({}, {}, given).journey.session)
  const ask = () => journey.api.call(inquiryDeeplinkValidate, { deeplinkURL: '' })
  return { journey, sent, ask }
}

test.each([
  ['uat', 'VoskDebugLoginPage'],
  ['prod', undefined],
])('in the environment "%s" a link for developers opens %s', async (environment, name) => {
  const { journey } = await start({
    Pelliqa_ENV: environment,
    deepLinkURL: 'wkrvosk://debug/login',
  })
  // Without a screen, Object(undefined) is an empty object, so production compares undefined
  // instead of throwing.
  expect(Object(journey.navigator.screens.value[0]?.view.type).displayName).toBe(name)
})

test.each([
  ['dev1', 'platform'],
  ['SIT', 'platform'],
  ['uat', ['uat']],
  ['perf', ['perf']],
  ['prod', ['prod']],
  ['somewhere', []],
])('in the environment "%s" the bank is trusted by %j', async (environment, trust) => {
  const { sent } = await start({ Pelliqa_ENV: environment })
  // The match covers the array's length too: exactly one request has gone out by the end of the
  // start.
  expect(sent('http')).toMatchObject([{ trust }])
})

test('files that the bank hasn’t set are told by their paths', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  vi.stubGlobal('fetch', async () => new Response(null, { status: 404 }))
  const { platform, sent } = testHost()
  await startVosk(platform, testVosk({}, {}, { Pelliqa_ENV: 'uat' }).journey.session)
  const told = sent('reportException').map(({ crash_detail }) => crash_detail)
  // The order counts: the settings are reported before the certificate. For "uat" the settings
  // come from staging.env, though the certificate is uat.pem.
  expect(told).toEqual([
    expect.stringContaining('packages/vosk/lib/env/staging.env'),
    'packages/vosk/lib/assets/cert/uat.pem',
  ])
})

test('developers read lines and have answers stored, but never in production', async () => {
  // Only IS_ENABLE_MOCK reads as "true". The stub stays for the second half, so production has to
  // ignore the same setting.
  vi.stubGlobal('localStorage', { getItem: (key: string) => String(key === 'IS_ENABLE_MOCK') })
  const lines = vi.spyOn(console, 'debug').mockReturnValue()
  const uat = await start({ Pelliqa_ENV: 'uat' })
  expect(await uat.ask()).toMatchObject({ ok: true })
  // The answer came although nothing went to the host, so it was a stored one.
  expect(uat.sent('http')).toEqual([])
  expect(lines).toHaveBeenCalled()

  // Forgets the lines from "uat", which would otherwise count against production.
  lines.mockClear()
  const production = await start({ Pelliqa_ENV: 'prod' })
  production.journey.log.debug('a line')
  // Polls because the request needn't have gone out yet when the start resolves.
  await expect.poll(() => production.sent('http')).toHaveLength(1)
  expect(lines).not.toHaveBeenCalled()
})
