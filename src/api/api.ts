import type * as v from 'valibot'
import { HostError } from '../platform/bridge'
import type { Log } from '../platform/log'
import type { Platform, Trust } from '../platform/platform'
import type { ArgumentsOf, DataOf, DataSchema, Operation } from './operation'
import { type Failure, isInDoubt, type Reply, readReply, type StatusBlock } from './readReply'
import { writeContent } from './writeContent'
import { filesOf, type Question } from './writeDocument'

/** What differs between the bank's services. */
export interface ApiSettings {
  endpoint: string
  /** Tells the bank who asks; a later login renews it. */
  token: string
  /** Made anew for each request. */
  headers?(): Record<string, string>
  trust: Trust
  /** In milliseconds. Files get more. */
  timeout: number
  status: StatusBlock
  /** Whether arguments say what they are about. The bank gets no others. */
  isAbout?(args: unknown): boolean
  /** Another source than the bank. It gives a reply as the bank would write it, or nothing. */
  askFirst?(questions: Question[]): Promise<string | undefined>
}

/** What one request has for itself. */
export interface RequestSettings {
  headers?: Record<string, string>
  /** In milliseconds. */
  timeout?: number
}

const hostFailures: readonly string[] = ['offline', 'timeout', 'certificate'] satisfies Failure[]

/** The one road to the bank. It never throws, never retries and never caches. */
export class Api {
  /** Tells the bank who asks. */
  token: string
  ended = false
  /** How often the bank has taken something, or may have: what was read before may be old. */
  taken = 0

  constructor(
    private readonly platform: Platform,
    private readonly log: Log,
    private readonly settings: ApiSettings,
  ) {
    this.token = settings.token
  }

  /** Nothing is sent from now on: the customer whose wish it was is gone. What is on its way is still answered. */
  end() {
    this.ended = true
  }

  async call<A extends v.ObjectEntries, D extends DataSchema>(
    operation: Operation<A, D>,
    args: ArgumentsOf<A>,
    own?: RequestSettings,
  ): Promise<Reply<DataOf<D>>> {
    const [reply] = await this.send([{ operation, args }], own)
    return reply as Reply<DataOf<D>>
  }

  /** Everything that `work` calls at once travels in one request; each call gets its own reply. */
  async together<T>(work: (call: Api['call']) => Promise<T>) {
    const questions: (Question & { hear(reply: Reply<unknown>): void })[] = []
    const outcome = work((operation, args) => {
      return new Promise((hear) => questions.push({ operation, args, hear } as never))
    })
    const replies = await this.send(questions)
    for (const [place, reply] of replies.entries()) questions[place]?.hear(reply)
    return outcome
  }

  private async send(questions: Question[], own?: RequestSettings) {
    const start = performance.now()
    const read = await this.post(questions, own)
    const duration = Math.round(performance.now() - start)
    return questions.map(({ operation }) => {
      const reply = read(operation)
      if (operation.keeps && (reply.ok || isInDoubt(reply))) this.taken++
      const outcome = reply.ok
        ? this.settings.status.success
        : (reply.refused?.code ?? reply.failed)
      this.log.debug(`${operation.name} ${outcome} ${duration} ms`)
      if (!reply.ok && reply.failed) {
        this.log.report(`${operation.name} ${reply.failed}`, reply.detail)
      }
      return reply
    })
  }

  /** Resolves with what came for each operation. */
  private async post(
    questions: Question[],
    own: RequestSettings = {},
  ): Promise<(operation: Operation) => Reply<unknown>> {
    const { endpoint: url, trust, timeout, status, isAbout, askFirst } = this.settings
    if (isAbout && !questions.every(({ args }) => isAbout(args))) {
      return () => ({ ok: false, failed: 'request' })
    }
    try {
      const atHand = askFirst && (await askFirst(questions))
      if (atHand) return (operation) => readReply(atHand, operation, status)
      if (this.ended) return new Promise<never>(() => undefined)
      const content = writeContent(questions, status.schema)
      const size = filesOf(questions).reduce((sum, { value }) => sum + value.bytes.length, 0)
      const answer = await this.platform.http(
        {
          url,
          method: 'POST',
          ...content,
          headers: {
            ...content.headers,
            'Api-Auth': this.token,
            ...this.settings.headers?.(),
            ...own.headers,
          },
          trust,
          // A slow line carries some 30 bytes in a millisecond.
          timeout: (own.timeout ?? timeout) + Math.round(size / 30),
        },
        'text',
      )
      if (answer.status === 200) return (operation) => readReply(answer.body, operation, status)
      return () => ({ ok: false, failed: `http ${answer.status}` })
    } catch (error) {
      // Its words may hold what the customer typed.
      if (!(error instanceof HostError)) return () => ({ ok: false, failed: 'request' })
      const known = hostFailures.includes(error.code)
      return () => ({ ok: false, failed: known ? (error.code as Failure) : 'connection' })
    }
  }
}
