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
  end(answer?: Arguments): void
}

/** A host that never answers must not hold the customer. */
const patience = 30_000

/** The line to the host's chat. It answers by calls of its own, which are told apart by their names alone. */
export class ChatLine {
  private readonly main: Channel
  private readonly open = new Set<Question>()
  private readonly stops: (() => void)[]

  constructor(
    private readonly bridge: Bridge,
    /** Hears of the conversations, whenever something changes in them. */
    hearMessages: Handler,
    hearKeyboard: Handler,
  ) {
    this.main = bridge.channel(name)
    this.stops = methods.map((method) =>
      this.main.handle(`${method}Callback`, (answer) => {
        if (method === 'firestoreListenMessage') hearMessages(answer)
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
  ask(method: Method, args: Arguments) {
    return new Promise<Arguments>((resolve) => {
      const question: Question = {
        method,
        end: (answer = {}) => {
          clearTimeout(clock)
          this.open.delete(question)
          resolve(answer)
        },
      }
      const clock = setTimeout(() => question.end(), patience)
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
    for (const stop of this.stops) stop()
  }
}
