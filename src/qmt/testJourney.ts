import { Api } from '../api/api'
import { HostError } from '../platform/bridge'
import { Log } from '../platform/log'
import { hostChannel } from '../platform/platform'
import { RemoteFiles } from '../platform/RemoteFiles'
import { noSession } from '../platform/session'
import { testHost } from '../platform/testHost'
import { statementStatus } from './operations/status'
import { QmtJourney } from './QmtJourney'
import type { QmtRequest } from './request'
import { qmtSettings } from './settings'

export const testRequest: QmtRequest = {
  productId: 'STATEMENT',
  requestId: 'R2',
  entryPoint: 'home',
  channelId: 'APP',
  chProdId: 'P1',
}

/** What the bank answers to an operation, or the host's word for why nothing came. */
type Answer = { code?: number; head?: string; desc?: string; data?: object } | 'offline' | 'timeout'

/**
 * A journey for the tests of the pages' state holders. Each operation is answered from its list; the
 * last answer is for all later calls.
 */
export function testJourney(answers: Record<string, Answer[]> = {}) {
  const host = testHost((method, args) => {
    if (method !== 'http') return true
    const operation = operationOf(JSON.parse(String(args.body)).query)
    const [answer = {}, ...later] = answers[operation] ?? []
    if (later.length) answers[operation] = later
    if (typeof answer === 'string') throw new HostError(answer)
    const { data, ...status } = answer
    const reply = { data: { [operation]: { status: { code: 1000, ...status }, data } } }
    return { status: 200, headers: {}, body: JSON.stringify(reply) }
  })
  const { platform, sent } = host
  const channel = platform.bridge.channel(hostChannel('qmt'))
  const log = new Log(channel, 'test', true)
  const api = new Api(platform, log, {
    endpoint: 'https://bank/qmtcm/api',
    headers: {},
    trust: 'platform',
    timeout: 60_000,
    status: statementStatus,
  })
  const journey = new QmtJourney(
    platform,
    channel,
    log,
    api,
    new RemoteFiles(platform, async () => undefined),
    noSession,
    { logos: 'https://logos', files: 'https://files' },
    qmtSettings,
  )
  const documents = () => sent('http').map(({ body }) => JSON.parse(String(body)).query as string)
  return {
    ...host,
    journey,
    /** What went to the bank, in order. */
    documents,
    operations: () => documents().map(operationOf),
    /** The page on top: its name and what it was given. */
    page: () => {
      const view = journey.navigator.screens.value.at(-1)?.view
      return { name: (view?.type as { name?: string } | undefined)?.name, ...view?.props }
    },
  }
}

function operationOf(document: string) {
  return /\{\s*(\w+)/.exec(document)?.[1] ?? ''
}
