import type { Channel } from './bridge'
import { reportCrash } from './reportCrash'

/** A journey's lines for developers. They never hold a reply, a document or a token. */
export class Log {
  private readonly unknown = new Set<string>()

  constructor(
    private readonly channel: Channel,
    private readonly tag: string,
    private readonly muted: boolean,
  ) {}

  debug(message: string) {
    if (!this.muted) console.debug(this.line(message))
  }

  /** Also reports to the host. */
  error(message: string, detail?: string) {
    if (!this.muted) console.error(this.line(message))
    this.report(message, detail)
  }

  /** Reports to the host, in every environment. */
  report(message: string, detail?: string) {
    reportCrash(this.channel, message, detail)
  }

  /** Reports once that a field of the bank has a value that nobody knows here. The value itself is the customer's. */
  reportUnknown(field: string) {
    if (!this.unknown.has(field)) this.report('unknown value', field)
    this.unknown.add(field)
  }

  private line(message: string) {
    return `Module: ${this.tag} - Message: ${message}`
  }
}
