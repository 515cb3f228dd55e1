import type * as v from 'valibot'
import { HostError } from '../platform/bridge'
import type { Log } from '../platform/log'
import type { Platform, Trust } from '../platform/platform'
import type { ArgumentsOf, DataOf, DataSchema, Operation } from './operation'
import { type Failure, type Reply, readReply, type StatusReader } from './readReply'
import { writeContent } from './writeContent'
import type { Question } from './writeDocument'

/** What differs between the bank's services. */
export interface ApiSettings {
  endpoint: string
  headers: Record<string, string>
  trust: Trust
  /** In milliseconds. */
  timeout: number
  status: StatusReader
}

const hostFailures: readonly string[] = ['offline', 'timeout', 'certificate'] satisfies Failure[]

/** The one road to the bank. It never throws, never retries and never caches. */
export class Api {
  constructor(
    private readonly platform: Platform,
    private readonly log: Log,
    private readonly settings: ApiSettings,
  ) {}

  /** Every later call carries the new token. */
  renewToken(token: string) {
    this.settings.headers['Api-Auth'] = token
  }

  async call<A extends v.ObjectEntries, D extends DataSchema>(
    operation: Operation<A, D>,
    args: ArgumentsOf<A>,
    headers?: Record<string, string>,
  ): Promise<Reply<DataOf<D>>> {
    const [reply] = await this.send([{ operation, args }], headers)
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

  private async send(questions: Question[], headers?: Record<string, string>) {
    const start = performance.now()
    const read = await this.post(questions, headers)
    const duration = Math.round(performance.now() - start)
    return questions.map(({ operation }) => {
      const reply = read(operation)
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
    headers?: Record<string, string>,
  ): Promise<(operation: Operation) => Reply<unknown>> {
    const { endpoint: url, trust, timeout, status } = this.settings
    try {
      const content = writeContent(questions, status.schema)
      const answer = await this.platform.http(
        {
          url,
          method: 'POST',
          ...content,
          headers: { ...content.headers, ...this.settings.headers, ...headers },
          trust,
          timeout,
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
