import { type Arguments, Bridge, type HostError } from './bridge'
import { hostChannel, Platform } from './platform'

/** A host for tests. It remembers what it is asked; `answer` may throw a `HostError`, or never answer. */
export function testHost(answer: (method: string, args: Arguments) => unknown = () => true) {
  const calls: { method: string; args: Arguments }[] = []
  const answers: object[] = []
  let deliver = (_event: { data: string }) => {}

  const bridge = new Bridge({
    addEventListener: (_type, listener) => {
      deliver = listener
    },
    postMessage: (text) => {
      const message = JSON.parse(String(text))
      if (!message.call) {
        answers.push(message)
        return
      }
      const { call, method, arguments: args } = message
      calls.push({ method, args })
      const reply = (outcome: object) =>
        deliver({ data: JSON.stringify({ answer: call, ...outcome }) })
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
      deliver({
        data: JSON.stringify({ call: 1, channel: hostChannel(channel), method, arguments: args }),
      }),
    answers,
  }
}
