/**
 * Carries calls both ways between host and module, as text messages with byte buffers sent ahead
 * of them. A call from the host waits in a map until an answer with its number arrives; a call
 * from the module runs the given answer function, and its outcome is sent back under the module's
 * own number. Every call is noted twice under one id, first when it starts and again with its
 * answer and duration.
 */
type Arguments = Record<string, unknown>
type Answer = { result: unknown } | { error: { code: string; message: string } }

export interface Call {
  id: number
  /** When it was made, and how long its answer took, in milliseconds. */
  time: number
  duration?: number
  from: 'module' | 'host'
  channel: string
  method: string
  arguments: Arguments
  answer?: Answer
}

/** The app's end of the line to one opening of the module. */
export class HostSide {
  private readonly events = new EventTarget()
  /**
   * The host's calls that still wait, by number. One that the module never answers stays here, and
   * its promise never settles.
   */
  private readonly open = new Map<number, (answer: Answer) => void>()
  /**
   * Numbers the host's calls on the line, while lastEntry numbers the notes of both directions;
   * the two drift apart as soon as the module calls.
   */
  private lastCall = 0
  private lastEntry = 0
  /**
   * Buffers that have arrived and wait for the text that refers to them.
   */
  private received: ArrayBuffer[] = []

  /** `answer` does what the module asks; a thrown text is the answer's error code. */
  constructor(
    private readonly note: (call: Call) => void,
    private readonly answer: (channel: string, method: string, args: Arguments) => unknown,
  ) {}

  /** What the module finds in its window. */
  get hostApp() {
    return {
      postMessage: (message: string | ArrayBuffer) => {
        // A phone carries messages between processes: nothing arrives while the sender still runs.
        setTimeout(() => this.receive(message))
      },
      addEventListener: this.events.addEventListener.bind(this.events),
    }
  }

  async call(channel: string, method: string, args: Arguments = {}) {
    const call = ++this.lastCall
    const entry = this.enter({ from: 'host', channel, method, arguments: args })
    const answer = await new Promise<Answer>((resolve) => {
      this.open.set(call, resolve)
      this.send({ call, channel, method, arguments: args })
    })
    this.finish(entry, answer)
    return answer
  }

  private enter(call: Omit<Call, 'id' | 'time'>) {
    const entry = { ...call, id: ++this.lastEntry, time: performance.now() }
    this.note(entry)
    return entry
  }

  private finish(entry: Call, answer: Answer) {
    this.note({ ...entry, answer, duration: Math.round(performance.now() - entry.time) })
  }

  private send(message: object) {
    const bytes: ArrayBuffer[] = []
    // Puts a buffer's place where the buffer was. Since push returns the new length, the first
    // becomes {bytes: 0} and the second {bytes: 1}.
    const text = JSON.stringify(message, (_key, value) =>
      value instanceof ArrayBuffer ? { bytes: bytes.push(value) - 1 } : value,
    )
    // The text goes last, so that its buffers are there when it is read.
    for (const data of [...bytes, text]) {
      this.events.dispatchEvent(new MessageEvent('message', { data }))
    }
  }

  private async receive(message: string | ArrayBuffer) {
    if (typeof message !== 'string') {
      this.received.push(message)
      return
    }
    const bytes = this.received
    // Emptied for each text, because the places count from 0 again in the next one.
    this.received = []
    // Puts the buffers back. An object whose number matches no buffer stays as it is.
    const { call, answer, ...rest } = JSON.parse(message, (_key, value) =>
      Number.isInteger(value?.bytes) ? (bytes[value.bytes] ?? value) : value,
    )
    // A message without a call number is an answer. One that nobody waits for is ignored.
    if (call === undefined) {
      this.open.get(answer)?.(rest)
      this.open.delete(answer)
      return
    }
    const entry = this.enter({ from: 'module', ...rest })
    // Starting from a settled promise turns a handler's immediate throw into an error answer, just
    // like a later rejection. An undefined result becomes null, since JSON would drop the field.
    const outcome = await Promise.resolve()
      .then(() => this.answer(entry.channel, entry.method, entry.arguments))
      .then(
        (result): Answer => ({ result: result ?? null }),
        (code): Answer => ({ error: { code: String(code), message: '' } }),
      )
    this.finish(entry, outcome)
    this.send({ answer: call, ...outcome })
  }
}
