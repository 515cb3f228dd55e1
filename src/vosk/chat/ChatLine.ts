import type { Arguments, Bridge, Channel, Handler } from '../../platform/bridge'

const name = 'channel.vosk.livechat.integration'
const methods = [
  'firebaseAuthSignIn',
  'firestoreListenMessage',
  'firestoreGetHistory',
  'firestoreAddRequest',
  'firestoreAddMessage',
  'firestoreUpdateEndProcessFlag',
  'firestoreUpdateReadMessageDateTime',
] as const
const readTimes = `${name}.updateReadMessageDateTime`

type Method = (typeof methods)[number]

interface Question {
  method: Method
  /** Whether the host shows that it has done it, however long its answer takes. */
  isDone?(): boolean
  end(answer?: Arguments): void
}

/** A host that never answers must not hold the customer. */
const patience = 30_000

/** The line to the host's chat. It answers by calls of its own, which are told apart by their names alone. */
export class ChatLine {
  private readonly main: Channel
  private readonly open = new Set<Question>()
  private readonly stops: (() => void)[]
  private ended = false

  constructor(
    private readonly bridge: Bridge,
    /** Hears of the conversations, whenever something changes in them; false for what is no answer. */
    hearMessages: (told: Arguments) => boolean,
    hearKeyboard: Handler,
  ) {
    this.main = bridge.channel(name)
    this.stops = methods.map((method) =>
      this.main.handle(`${method}Callback`, (answer) => {
        if (method === 'firestoreListenMessage') {
          if (!hearMessages(answer)) return
          for (const { isDone, end } of this.open) if (isDone?.()) end({ status: 'success' })
        }
        const asked = Array.from(this.open).find((question) => question.method === method)
        asked?.end(answer)
      }),
    )
    this.stops.push(
      bridge.channel(readTimes).handle('firestoreUpdateReadMessageDateTimeCallback', () => null),
      bridge
        .channel(`${name}.getKeyboardHeight`)
        // The host spells it so.
        .handle('firestoreGeyKeyboardHeightCallback', hearKeyboard),
    )
  }

  /** Resolves with what the host answers: with nothing in it when it refuses or stays silent. */
  ask(method: Method, args: Arguments, isDone?: Question['isDone']) {
    return new Promise<Arguments>((resolve) => {
      const question: Question = {
        method,
        isDone,
        end: (answer = {}) => {
          clearTimeout(clock)
          this.open.delete(question)
          resolve(answer)
        },
      }
      const clock = setTimeout(() => question.end(), patience)
      // The host is the next customer's by now.
      if (this.ended) return question.end()
      this.open.add(question)
      this.main.call(method, args).catch(() => question.end())
    })
  }

  /** Nobody waits for the answer: what isn't marked stays unread. */
  markRead(args: Arguments) {
    const channel = this.bridge.channel(readTimes)
    channel.call('firestoreUpdateReadMessageDateTime', args).catch(() => undefined)
  }

  end() {
    this.ended = true
    for (const stop of this.stops) stop()
  }
}
