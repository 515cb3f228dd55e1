import type * as v from 'valibot'
import { HostError } from '../platform/bridge'
import type { Log } from '../platform/log'
import type { Platform, Trust } from '../platform/platform'
import type { ArgumentsOf, DataOf, DataSchema, Operation } from './operation'
import { type Failure, type Reply, readReply, type StatusReader } from './readReply'
import { writeContent } from './writeContent'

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
    const start = performance.now()
    const reply = await this.send(operation, args, headers)
    const outcome = reply.ok ? this.settings.status.success : (reply.refused?.code ?? reply.failed)
    const duration = Math.round(performance.now() - start)
    this.log.debug(`${operation.name} ${outcome} ${duration} ms`)
    if (!reply.ok && reply.failed) {
      this.log.report(`${operation.name} ${reply.failed}`, reply.detail)
    }
    return reply as Reply<DataOf<D>>
  }

  private async send(
    operation: Operation,
    args: unknown,
    headers?: Record<string, string>,
  ): Promise<Reply<unknown>> {
    const { endpoint: url, trust, timeout, status } = this.settings
    try {
      const content = writeContent(operation, args, status.schema)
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
      return answer.status === 200
        ? readReply(answer.body, operation, status)
        : { ok: false, failed: `http ${answer.status}` }
    } catch (error) {
      // Its words may hold what the customer typed.
      if (!(error instanceof HostError)) return { ok: false, failed: 'request' }
      const known = hostFailures.includes(error.code)
      return { ok: false, failed: known ? (error.code as Failure) : 'connection' }
    }
  }
}
