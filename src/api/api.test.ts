import { expect, test } from 'vitest'
import { Log } from '../platform/log'
import { testHost } from '../platform/testHost'
import { Api } from './api'
import { mutation, query, record, text } from './operation'
import { usualStatus } from './status'

const rename = mutation('rename', { name: text })

function open(endpoint: string, data?: object) {
  const host = testHost(() => ({ status: 200, body: JSON.stringify({ data }) }))
  const channel = host.platform.bridge.channel('c')
  const settings = { headers: { 'Api-Auth': 'token' }, trust: 'platform' as const, timeout: 1000 }
  const api = new Api(host.platform, new Log(channel, '', true), {
    endpoint,
    ...settings,
    status: usualStatus,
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
