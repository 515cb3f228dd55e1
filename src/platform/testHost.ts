import { type Arguments, Bridge, type HostError } from './bridge'
import { hostChannel, Platform } from './platform'

/** A host for tests. It remembers what it is asked; `answer` may throw a `HostError`, or never answer. */
export function testHost(answer: (method: string, args: Arguments) => unknown = () => true) {
  const calls: { method: string; args: Arguments }[] = []
  const answers: object[] = []
  let received: Uint8Array[] = []
  let deliver = (_event: { data: string | ArrayBuffer }) => {}
  const send = (message: object) => {
    let sent = 0
    const data = JSON.stringify(message, (_key, value) => {
      if (!(value instanceof Uint8Array)) return value
      deliver({ data: value.slice().buffer })
      return { bytes: sent++ }
    })
    deliver({ data })
  }

  const bridge = new Bridge({
    addEventListener: (_type, listener) => {
      deliver = listener
    },
    postMessage: (data) => {
      if (typeof data !== 'string') {
        received.push(new Uint8Array(data))
        return
      }
      const bytes = received
      received = []
      const message = JSON.parse(data, (_key, value) =>
        typeof value?.bytes === 'number' ? bytes[value.bytes] : value,
      )
      if (!message.call) {
        answers.push(message)
        return
      }
      const { call, method, arguments: args } = message
      calls.push({ method, args })
      const reply = (outcome: object) => send({ answer: call, ...outcome })
      new Promise((resolve) => resolve(answer(method, args))).then(
        (result) => reply({ result }),
        ({ code }: HostError) => reply({ error: { code, message: '' } }),
      )
    },
  })

  return {
    platform: new Platform(bridge),
    /** What the module sent by a method, in order. */
    sent: (method: string) =>
      calls.filter((call) => call.method === method).map(({ args }) => args),
    /** Calls the module; what it answers is added to `answers`. */
    call: (channel: Parameters<typeof hostChannel>[0], method: string, args: Arguments = {}) =>
      send({ call: 1, channel: hostChannel(channel), method, arguments: args }),
    /** The same on a channel that has a name of its own. */
    callOn: (channel: string, method: string, args: Arguments) =>
      send({ call: 1, channel, method, arguments: args }),
    answers,
  }
}
