import { afterEach, expect, test, vi } from 'vitest'
import { testHost } from '../platform/testHost'
import { getLanding } from './parts/getLanding'
import { startCorvane } from './startCorvane'
import { testCorvane } from './testCorvane'

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

test.each([
  ['prod', ['PROD']],
  ['uat', ['UAT']],
  ['staging', []],
])('in the environment "%s" the bank is trusted by %j alone', async (environment, trust) => {
  vi.spyOn(console, 'error').mockReturnValue()
  vi.stubGlobal('fetch', async (path: string) => {
    const [, name] = /^packages\/corvane_core\/assets\/cert\/(.*)\.pem$/.exec(path) ?? []
    return new Response(name?.toUpperCase(), { status: name ? 200 : 404 })
  })
  const { platform, sent } = testHost(() => new Promise(() => undefined))
  const { session } = testCorvane({}, { apiBaseURL: 'https://bank/' }).journey
  const journey = await startCorvane(platform, { ...session, Pelliqa_ENV: environment })
  void journey.api.call(getLanding, { tilesVersion: '68', prodPackageId: 'P1' })
  expect(sent('http').at(-1)?.trust).toEqual(trust)
})

test.each([
  ['https://bank', 'https://bank/tovex/corvane/api/'],
  ['https://bank/v1-', 'https://bank/v1-tovex/corvane/api/'],
  ['', 'https://configured/api'],
])('the address "%s" leads to %s', async (apiBaseURL, url) => {
  vi.stubGlobal('fetch', async () => {
    return new Response('{"network": {"base_url": "https://configured/api"}}')
  })
  const { platform, sent } = testHost(() => new Promise(() => undefined))
  const journey = await startCorvane(platform, testCorvane({}, { apiBaseURL }).journey.session)
  void journey.api.call(getLanding, { tilesVersion: '68', prodPackageId: 'P1' })
  expect(sent('http').at(-1)?.url).toBe(url)
})

test('pictures and documents are asked for without the customer’s token', async () => {
  vi.stubGlobal('fetch', async () => new Response('{}'))
  const { platform, sent } = testHost(() => new Promise(() => undefined))
  const { session } = testCorvane({}, { apiAuth: 'secret' }).journey
  const { files } = await startCorvane(platform, session)
  void files.picture('https://assets/a.png')
  void files.find('https://assets/b.pdf')
  expect(sent('http')).toHaveLength(2)
  expect(JSON.stringify(sent('http'))).not.toContain('secret')
})

test.each([
  ['prod', 0],
  ['uat', 1],
])('in the environment "%s" developers read %i lines of each kind', async (environment, count) => {
  vi.stubGlobal('fetch', async () => new Response('{}'))
  const { session } = testCorvane({}, { Pelliqa_ENV: environment }).journey
  const { log } = await startCorvane(testHost().platform, session)
  const debug = vi.spyOn(console, 'debug').mockReturnValue()
  const error = vi.spyOn(console, 'error').mockReturnValue()
  log.debug('a line')
  log.error('a fault')
  expect([debug, error].map(({ mock }) => mock.calls.length)).toEqual([count, count])
})
