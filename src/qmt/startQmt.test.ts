/*
 * Starts the journey on a simulated platform and looks at the first request it sends: its address,
 * its headers and its trust. Configuration and certificates come from a stubbed fetch that knows
 * three files and fails for others, so most environments here start without a configuration. The
 * last test starts two journeys at once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { testHost } from '../platform/testHost'
import { requestNewTessavo } from '../statement/status/requestNewTessavo'
import { startQmt } from './startQmt'
import { testSession } from './testQmt'

const files: Record<string, string> = {
  'packages/qmt_app/assets/configuration/config-uat.json':
    '{"network": {"base_url": "https://configured/"}}',
  'packages/qmt_core/assets/cert/uat.pem': 'UAT',
  'packages/qmt_core/assets/cert/prod.pem': 'PROD',
}

beforeEach(() => {
  // Some web views break the connection when a file is missing.
  vi.stubGlobal('fetch', async (path: string) => {
    if (!files[path]) throw new TypeError('Failed to fetch')
    return new Response(files[path])
  })
  // Keeps expected failures of missing files out of the test output.
  vi.spyOn(console, 'error').mockReturnValue()
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

async function firstRequest(Pelliqa_ENV: string, apiBaseURL = 'https://host/v1/') {
  // The host never answers, so the call below stays pending and is not awaited; what was sent can
  // be read all the same.
  const { platform, sent } = testHost(() => new Promise(() => undefined))
  const given = { userId: 'U1', apiAuth: 'token', tilesVersion: '68', Pelliqa_ENV, apiBaseURL }
  const journey = await startQmt(platform, { ...testSession, ...given })
  void journey.api.call(requestNewTessavo, { requestId: 'R1' })
  return sent('http')[0]
}

// The environment perf shares the certificate of uat, and an empty name takes the one of
// production. An unknown name such as staging gets an empty list, which is not the same as leaving
// trust to the platform.
test.each([
  ['dev2', 'platform'],
  ['SIT', 'platform'],
  ['uat', ['UAT']],
  ['perf', ['UAT']],
  ['Prod', ['PROD']],
  ['', ['PROD']],
  ['staging', []],
])('in the environment "%s" the service is trusted by %j', async (environment, trust) => {
  expect((await firstRequest(environment))?.trust).toEqual(trust)
})

// An address that ends in a slash or a hyphen is continued as it is, and otherwise a slash is put
// between. An empty one falls back to the configured address.
test.each([
  ['https://host/v1/', 'https://host/v1/qmtcm/api'],
  ['https://host/v1-', 'https://host/v1-qmtcm/api'],
  ['https://host:8443', 'https://host:8443/qmtcm/api'],
  ['', 'https://configured/qmtcm/api'],
])('the address "%s" leads to %s', async (address, url) => {
  expect((await firstRequest('uat', address))?.url).toBe(url)
})

test('every request says whose it is', async () => {
  expect((await firstRequest('uat'))?.headers).toEqual({
    'Content-Type': 'application/json',
    'accept-language': 'th',
    'Api-Auth': 'token',
    userId: 'U1',
    tilesVersion: '68',
  })
})

test('a hand-off that is replaced while it starts never begins', async () => {
  const { platform } = testHost(() => new Promise(() => undefined))
  const begun = vi.fn()
  // The second start replaces this one, whose promise then stays pending, so begun is not called.
  void startQmt(platform, testSession).then(begun)
  await startQmt(platform, testSession)
  expect(begun).not.toHaveBeenCalled()
})
