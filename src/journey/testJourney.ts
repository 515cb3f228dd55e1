import { vi } from 'vitest'
import type { StatusBlock } from '../api/readReply'
import { usualStatus } from '../api/status'
import { type Arguments, HostError } from '../platform/bridge'
import { Log } from '../platform/log'
import { hostChannel } from '../platform/platform'
import { RemoteFiles } from '../platform/RemoteFiles'
import { testHost } from '../platform/testHost'
import type { PopupAnswer } from '../ui/Overlay'
import { type Ground, Journey, type JourneySettings } from './Journey'

/** What the bank answers to an operation, or the host's word for why nothing came. */
type Answer = { code?: number; head?: string; desc?: string; data?: object } | 'offline' | 'timeout'

/** Each operation is answered from its list; the last answer is for all later calls. */
export type Answers = Record<string, Answer[]>

/** A journey for the tests of the pages' state holders. `make` gets the line to a bank with those answers. */
export function testJourney<J extends Journey>(
  channel: Parameters<typeof hostChannel>[0],
  status: StatusBlock,
  answers: Answers,
  make: (ground: Ground, bank: Pick<JourneySettings<unknown>, 'api' | 'addresses'>) => J,
) {
  const phone: Record<string, unknown> = {}
  const secured: Record<string, unknown> = {}
  const host = testHost((method, args) => {
    const key = String(args.key)
    if (method === 'secureRead') return secured[key] ?? null
    if (method === 'secureWrite') secured[key] = args.value
    if (method !== 'http') {
      const answer = phone[method] ?? true
      return typeof answer === 'function' ? answer(args) : answer
    }
    const replies = operationsOf(documentOf(args)).map((operation) => {
      const [answer = {}, ...later] = answers[operation] ?? []
      if (later.length) answers[operation] = later
      if (typeof answer === 'string') throw new HostError(answer)
      const { data, ...told } = answer
      // Some replies have their fields beside the status.
      return [operation, { ...data, data, status: status.write(told) }]
    })
    const body = JSON.stringify({ data: Object.fromEntries(replies) })
    return { status: 200, headers: {}, body }
  })
  const { platform, sent } = host
  const line = platform.bridge.channel(hostChannel(channel))
  const log = new Log(line, 'test', true)
  const files = new RemoteFiles(platform, async () => undefined)
  const journey = make(
    { platform, host: line, log, files },
    {
      api: {
        endpoint: 'https://bank/',
        token: 'token',
        trust: 'platform',
        timeout: 60_000,
        status,
      },
      addresses: { logos: 'https://logos', files: 'https://files' },
    },
  )
  // No test waits for a bank that is still at work, unless it says so.
  journey.sender.patience = 0
  const documents = () => sent('http').map(documentOf)
  return {
    ...host,
    journey,
    /** What the phone answers by a method, or a function that does; true where nothing is set. */
    phone,
    /** What went to the bank, in order. */
    documents,
    operations: () => documents().flatMap(operationsOf),
    /** Presses something on a page, which counts for nothing while the page is covered. */
    tap: (press: () => unknown) => {
      if (!journey.overlay.covers) void press()
    },
    /** Presses a button of a popup, as soon as there is one. */
    press: async (button: PopupAnswer = 'primary') => {
      const popup = await vi.waitUntil(() => journey.overlay.popup.value)
      popup.answer(button)
    },
    /** The page on top: its name and what it was given. */
    page: () => {
      const { type, props } = journey.navigator.screens.value.at(-1)?.view ?? {}
      const { name, displayName }: { name?: string; displayName?: string } = Object(type)
      const input: { done(result?: unknown): void } = Object(props)
      return { name: displayName ?? name, ...input }
    },
  }
}

/** A journey without pages and looks, for the tests of what all journeys stand on. */
export function testBareJourney(
  answers: Answers = {},
  settings: Partial<JourneySettings<unknown>> = {},
) {
  return testJourney('qmt', usualStatus, answers, (ground, bank) => {
    return new Journey(ground, {
      ...bank,
      session: {},
      theme: '',
      analytics: { channel: 'a' },
      failure: { title: '', description: '' },
      ...settings,
    })
  })
}

/** Resolves when the work is done, or asks the customer something. No clock of its own runs on into the next test. */
export function doneOrAsked(work: unknown, { overlay }: Journey) {
  const asked = new Promise<void>((resolve) => {
    overlay.popup.subscribe((popup) => popup && resolve())
  })
  return Promise.race([work, asked])
}

/** A document travels as the body, or in a form that also has the files. */
function documentOf({ body, form }: Arguments): string {
  return JSON.parse(String(body ?? (form as { value: string }[])[0]?.value)).query
}

/** Each stands on a line of its own. */
function operationsOf(document: string) {
  return Array.from(document.matchAll(/^ {6}(\w+)/gm), ([, name = '']) => name)
}
