import { expect, test } from 'vitest'
import { Log } from '../platform/log'
import { testHost } from '../platform/testHost'
import { Api, type ApiSettings } from './api'
import { file, mutation, query, record, text } from './operation'
import { statusBlock, usualStatus } from './status'

const rename = mutation('rename', { name: text })

/** The bank answers with this data, or with a text as it is. */
function open(endpoint: string, data?: object | string, settings?: Partial<ApiSettings>) {
  const body = typeof data === 'string' ? data : JSON.stringify({ data })
  const host = testHost(() => ({ status: 200, body }))
  const channel = host.platform.bridge.channel('c')
  const api = new Api(host.platform, new Log(channel, '', true), {
    endpoint,
    token: 'token',
    trust: 'platform',
    timeout: 1000,
    status: usualStatus,
    ...settings,
  })
  return { ...host, api }
}

test('what can’t be written is a failure, and nothing that a customer typed is told to anybody', async () => {
  const { api, sent } = open('https://bank/')
  const wrong = { name: { first: 'Malee' } } as unknown as { name: string }
  expect(await api.call(rename, wrong)).toEqual({ ok: false, failed: 'request' })
  expect(sent('http')).toEqual([])
  expect(JSON.stringify(sent('reportException'))).toContain('rename request')
  expect(JSON.stringify(sent('reportException'))).not.toContain('Malee')
})

test.each([
  ['no JSON', '<p>Malee owes 500'],
  ['a server’s error', '{"errors": [{"message": "Malee owes 500"}]}'],
  [
    'a field of another type',
    { find: { status: { code: 1000 }, data: { name: ['Malee owes 500'] } } },
  ],
])('a reply with %s is reported without its text and the token', async (_case, reply) => {
  const { api, sent } = open('https://bank/', reply)
  await api.call(query('find', {}, record({ name: text })), {})
  const reports = JSON.stringify(sent('reportException'))
  expect(reports).toContain('find ')
  expect(reports).not.toMatch(/Malee|500|token/)
})

test('no token travels without a secured line', async () => {
  const { api, sent } = open('http://bank/')
  expect(await api.call(rename, { name: 'a' })).toEqual({ ok: false, failed: 'connection' })
  expect(sent('http')).toEqual([])
})

test('questions that belong together travel in one request, and each gets its own answer', async () => {
  const { api, sent } = open('https://bank/', {
    one: { status: { code: 1000 }, data: { name: 'a' } },
    two: { status: { code: 7 } },
  })
  const data = record({ name: text })
  const [one, two, none] = await api.together((call) =>
    Promise.all([call(query('one', {}, data), {}), call(query('two', {}, data), {}), undefined]),
  )
  expect(one).toMatchObject({ ok: true, data: { name: 'a' } })
  expect(two).toMatchObject({ ok: false, refused: { code: 7 } })
  expect(none).toBeUndefined()
  expect(sent('http')).toHaveLength(1)
})

test('each request has headers of its own, and may have its own time', async () => {
  let made = 0
  const { api, sent } = open('https://bank/', {}, { headers: () => ({ number: String(++made) }) })
  await api.call(rename, { name: 'a' })
  api.token = 'new token'
  await api.call(rename, { name: 'b' }, { headers: { language: 'th' }, timeout: 5 })
  expect(sent('http')).toMatchObject([
    { headers: { 'Api-Auth': 'token', number: '1' }, timeout: 1000 },
    { headers: { 'Api-Auth': 'new token', number: '2', language: 'th' }, timeout: 5 },
  ])
})

test('a large file has the time that it needs on a slow line', async () => {
  const { api, sent } = open('https://bank/', {})
  const photo = { fileName: 'a.jpg', contentType: 'image/jpeg', bytes: new Uint8Array(4_000_000) }
  await api.call(mutation('upload', { photo: file }), { photo })
  // The bank's own second, and 4 MB at 30 kB a second.
  expect(sent('http')).toMatchObject([{ timeout: 134_333 }])
})

test('another source answers before the bank is asked, in the service’s own words', async () => {
  const status = statusBlock('header', 'description')
  const answers = { rename: { status: status.write({ code: 7, head: 'No', desc: 'Why' }) } }
  const { api, sent } = open('https://bank/', undefined, {
    status,
    askFirst: async ([question]) =>
      question?.operation === rename ? JSON.stringify({ data: answers }) : undefined,
  })
  const refused = { code: 7, head: 'No', desc: 'Why' }
  expect(await api.call(rename, { name: 'a' })).toMatchObject({ ok: false, refused })
  expect(sent('http')).toEqual([])
  await api.call(query('get', {}), {})
  expect(sent('http')).toMatchObject([
    { body: expect.stringContaining('code, header, description') },
  ])
})
