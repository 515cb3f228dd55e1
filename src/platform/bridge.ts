/** What the host puts into the window before the module's scripts run. */
export interface HostApp {
  postMessage(message: string | ArrayBuffer): void
  addEventListener(type: 'message', listener: (event: { data: string | ArrayBuffer }) => void): void
}

export type Arguments = Record<string, unknown>
export type Handler = (args: Arguments) => unknown

/** An error that one side sends to the other as the answer to a call. */
export class HostError extends Error {
  constructor(
    readonly code: string,
    message = code,
  ) {
    super(message)
  }
}

type Message =
  | { call: number; channel: string; method: string; arguments?: Arguments | string }
  | { answer: number; result?: unknown; error?: { code: string; message: string } }

interface OpenCall {
  resolve(result: unknown): void
  reject(error: HostError): void
}

/**
 * What comes when nobody waits for it any more is no error: it might bring the host down. Made here, it holds on to
 * nothing of the customer before.
 */
const hearNothing = () => null

/** Carries numbered calls between the module and its host, in both directions. */
export class Bridge {
  private readonly open = new Map<number, OpenCall>()
  private readonly handlers = new Map<string, Handler>()
  private lastCall = 0
  private received: Uint8Array[] = []

  constructor(private readonly host: HostApp) {
    host.addEventListener('message', (event) => this.receive(event.data))
  }

  channel(name: string): Channel {
    return {
      call: (method, args = {}) =>
        new Promise((resolve, reject) => {
          const call = ++this.lastCall
          this.open.set(call, { resolve, reject })
          this.send({ call, channel: name, method, arguments: args })
        }),
      handle: (method, handler) => {
        const key = `${name} ${method}`
        this.handlers.set(key, handler)
        return () => {
          if (this.handlers.get(key) === handler) this.handlers.set(key, hearNothing)
        }
      },
    }
  }

  /** Bytes go ahead of the text that speaks of them as `{ "bytes": n }`. */
  private send(message: Message) {
    let sent = 0
    const text = JSON.stringify(message, (_key, value) => {
      if (!(value instanceof Uint8Array)) return value
      this.host.postMessage(value.slice().buffer)
      return { bytes: sent++ }
    })
    this.host.postMessage(text)
  }

  private receive(data: string | ArrayBuffer) {
    if (typeof data !== 'string') {
      this.received.push(new Uint8Array(data))
      return
    }
    const bytes = this.received
    this.received = []
    const message: Message = JSON.parse(data, (_key, value) =>
      typeof value?.bytes === 'number' ? (bytes[value.bytes] ?? value) : value,
    )
    if ('call' in message) {
      void this.answer(message)
      return
    }
    const open = this.open.get(message.answer)
    this.open.delete(message.answer)
    // The host's words may hold what it was asked, and what fails is reported.
    if (message.error) open?.reject(new HostError(message.error.code))
    else open?.resolve(message.result)
  }

  private async answer(message: Extract<Message, { call: number }>) {
    const { call: answer, channel, method } = message
    try {
      const handler = this.handlers.get(`${channel} ${method}`)
      if (!handler) throw new HostError('notImplemented', `${channel} has no ${method}`)
      this.send({ answer, result: (await handler(Object(message.arguments ?? {}))) ?? null })
    } catch (error) {
      const known = error instanceof HostError
      const { code, message } = known ? error : new HostError('failed')
      this.send({ answer, error: { code, message } })
      if (!known) throw error
    }
  }
}

/** One named line to the host. */
export interface Channel {
  /** Resolves with the host's answer; rejects with a `HostError`. One method carries a bare text. */
  call(method: string, args?: Arguments | string): Promise<unknown>
  /** Answers the host's calls of one method until the returned function is called. */
  handle(method: string, handler: Handler): () => void
}
