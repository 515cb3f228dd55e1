import { Api } from '../api/api'
import { type Arguments, Bridge } from '../platform/bridge'
import { Log } from '../platform/log'
import { hostChannel, Platform } from '../platform/platform'
import { RemoteFiles } from '../platform/RemoteFiles'
import { statementStatus } from './operations/status'
import { QmtJourney } from './QmtJourney'
import { qmtSettings } from './settings'

/** What the bank answers to an operation, or the host's word for why nothing came. */
type Answer = { code?: number; head?: string; desc?: string; data?: object } | 'offline' | 'timeout'

/**
 * A journey for the tests of the pages' state holders. Each operation is answered from its list; the
 * last answer is for all later calls.
 */
export function testJourney(answers: Record<string, Answer[]> = {}) {
  const calls: { channel: string; method: string; args: Arguments }[] = []
  let deliver = (_event: { data: string }) => {}

  const ask = (query: string) => {
    const operation = /\{\s*(\w+)/.exec(query)?.[1] ?? ''
    const [answer = {}, ...later] = answers[operation] ?? []
    if (later.length) answers[operation] = later
    if (typeof answer === 'string') return { error: { code: answer, message: '' } }
    const { data, ...status } = answer
    const reply = { data: { [operation]: { status: { code: 1000, ...status }, data } } }
    return { result: { status: 200, headers: {}, body: JSON.stringify(reply) } }
  }

  const bridge = new Bridge({
    addEventListener: (_type, listener) => {
      deliver = listener
    },
    postMessage: (message) => {
      const { call, channel, method, arguments: args } = JSON.parse(String(message))
      if (!call) return
      calls.push({ channel, method, args })
      const answer = method === 'http' ? ask(JSON.parse(args.body).query) : { result: true }
      queueMicrotask(() => deliver({ data: JSON.stringify({ answer: call, ...answer }) }))
    },
  })
  const platform = new Platform(bridge)
  const host = bridge.channel(hostChannel('qmt'))
  const log = new Log(host, 'test', true)
  const api = new Api(platform, log, {
    endpoint: 'https://bank/qmtcm/api',
    headers: {},
    trust: 'platform',
    timeout: 60_000,
    status: statementStatus,
  })
  const files = new RemoteFiles(platform)
  const journey = new QmtJourney(
    platform,
    host,
    log,
    api,
    files,
    'th',
    'https://logos',
    'https://files',
    qmtSettings,
  )
  return {
    journey,
    /** The page on top: its name and what it was given. */
    page: () => {
      const view = journey.navigator.screens.value.at(-1)?.view
      return { name: (view?.type as { name?: string } | undefined)?.name, ...view?.props }
    },
    /** What went to the host by a method, in order. */
    sent: (method: string) =>
      calls.filter((call) => call.method === method).map(({ args }) => args),
    /** The documents that went to the bank, in order. */
    documents: () =>
      calls
        .filter(({ method }) => method === 'http')
        .map(({ args }) => JSON.parse(String(args.body)).query as string),
    /** The host calls the module. */
    call: (channel: 'qmt' | 'platform', method: string, args: Arguments = {}) =>
      deliver({
        data: JSON.stringify({ call: 1, channel: hostChannel(channel), method, arguments: args }),
      }),
  }
}
