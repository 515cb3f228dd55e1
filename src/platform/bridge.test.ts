import { expect, test } from 'vitest'
import { Bridge, HostError } from './bridge'

function open() {
  const sent: unknown[] = []
  let deliver = (_event: { data: string | ArrayBuffer }) => {}
  const bridge = new Bridge({
    postMessage: (message) => sent.push(message),
    addEventListener: (_type, listener) => {
      deliver = listener
    },
  })
  const receive = (data: object) =>
    deliver({ data: data instanceof ArrayBuffer ? data : JSON.stringify(data) })
  return { channel: bridge.channel('c'), sent, receive }
}

test('bytes go ahead of the text that speaks of them, in both directions', async () => {
  const { channel, sent, receive } = open()
  const parts = [new Uint8Array([1, 2]), new Uint8Array([3])]
  const answer = channel.call('save', { parts, bytes: 5 })
  expect(sent).toEqual([
    new Uint8Array([1, 2]).buffer,
    new Uint8Array([3]).buffer,
    '{"call":1,"channel":"c","method":"save","arguments":{"parts":[{"bytes":0},{"bytes":1}],"bytes":5}}',
  ])
  receive(new Uint8Array([9]).buffer)
  receive({ answer: 1, result: { body: { bytes: 0 } } })
  expect(await answer).toEqual({ body: new Uint8Array([9]) })
})

test('answers find their calls, whatever their order', async () => {
  const { channel, receive } = open()
  const answers = Promise.allSettled([channel.call('first'), channel.call('second')])
  receive({ answer: 2, error: { code: 'offline', message: 'could not send 0812345678' } })
  receive({ answer: 1, result: 'one' })
  expect(await answers).toMatchObject([
    { value: 'one' },
    // What the host says besides isn't for a crash report.
    { reason: expect.objectContaining({ code: 'offline', message: 'offline' }) },
  ])
})

test('the host’s calls are answered once, also when nobody hears them any more', async () => {
  const { channel, sent, receive } = open()
  const stop = channel.handle('greet', ({ name }) => {
    if (!name) throw new HostError('nameless')
    return `hello ${name}`
  })
  const call = (number: number, args = {}) =>
    receive({ call: number, channel: 'c', method: 'greet', arguments: args })
  call(1, { name: 'you' })
  call(2)
  stop()
  call(3)
  receive({ call: 4, channel: 'c', method: 'part' })
  await expect
    .poll(() => sent.map((text) => JSON.parse(String(text))).sort((a, b) => a.answer - b.answer))
    .toMatchObject([
      { answer: 1, result: 'hello you' },
      { answer: 2, error: { code: 'nameless' } },
      { answer: 3, result: null },
      { answer: 4, error: { code: 'notImplemented' } },
    ])
})
