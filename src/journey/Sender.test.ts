import { expect, test, vi } from 'vitest'
import { mutation, number, once, text } from '../api/operation'
import { HostError } from '../platform/bridge'
import { Journey } from './Journey'
import type { Arrived } from './Sender'
import { type Answers, testBareJourney } from './testJourney'

const pay = once(mutation('pay', { bill: text, day: number }), ({ bill }) => bill)

function open(answers: Answers['pay']) {
  const { journey, operations } = testBareJourney({ pay: answers })
  /** Sends a bill, and tells what became of it and how often the bank was asked whether it has it. */
  const send = async (
    has: Awaited<ReturnType<Arrived<undefined>>>[],
    bill = 'a',
    day = 1,
    sender = journey,
  ) => {
    let asked = 0
    const outcome = await sender.sender.send(pay, { bill, day }, async () => has[asked++])
    const earlier = outcome.is === 'unknown' && outcome.earlier
    return `${earlier ? 'earlier' : outcome.is} ${asked}`
  }
  return { journey, operations, send }
}

test.each([
  ['an answer', {}, undefined, 'done 0'],
  ['a refusal', { code: 1500 }, undefined, 'refused 0'],
  ['a phone without a line', 'offline', undefined, 'refused 0'],
  ['a lost answer, and the bank has it', 'timeout', true, 'done 1'],
  ['a lost answer, and the bank hasn’t got it', 'timeout', false, 'refused 1'],
  ['a lost answer, and the bank can’t be asked', 'timeout', undefined, 'unknown 1'],
] as const)('%s', async (_name, answer, has, outcome) => {
  expect(await open([answer]).send([has])).toBe(outcome)
})

test.each(['http 401', 'http 403'] as const)(
  'whom the bank doesn’t let in (%s) has surely sent nothing',
  async (failed) => {
    const { journey, send } = open([])
    vi.spyOn(journey.api, 'call').mockResolvedValue({ ok: false, failed })
    expect(await send([undefined])).toBe('refused 0')
  },
)

test('what may have arrived is asked about first, and sent again only when the bank hasn’t got it', async () => {
  const { send, operations } = open(['timeout', {}])
  await send([undefined])
  expect(await send([undefined])).toBe('unknown 1')
  expect(await send([true])).toBe('done 1')
  expect(operations()).toEqual(['pay'])

  // Settled, so that the same may be wanted once more.
  expect(await send([])).toBe('done 0')
})

test('a refusal after a lost answer may mean that it has arrived since', async () => {
  const { send, operations } = open(['timeout', { code: 1500 }])
  expect(await send([false])).toBe('refused 1')
  expect(await send([false, true])).toBe('done 2')
  expect(operations()).toEqual(['pay', 'pay'])
})

test('the bank may have an earlier choice: then the last one is no success, and isn’t sent', async () => {
  const { send, operations } = open(['timeout', {}])
  await send([false], 'a', 5)
  expect(await send([true], 'a', 25)).toBe('earlier 1')
  expect(await send([true], 'a', 5)).toBe('done 1')
  expect(operations()).toEqual(['pay'])

  // Of two that may have arrived nobody knows which did.
  const other = open(['timeout', 'timeout'])
  await other.send([false], 'a', 5)
  expect(await other.send([false, true], 'a', 25)).toBe('earlier 2')
})

test('a “no” counts once the bank can hardly be at work any more', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] })
  const { journey, send: sendBy, operations } = open(['timeout', 'timeout', {}])
  const patient = new Journey(journey, journey.settings)
  const send = (has: boolean[]) => sendBy(has, 'a', 1, patient)
  const late = send([false, false, false, true])
  await vi.advanceTimersByTimeAsync(6000)
  expect(await late).toBe('done 4')

  const never = send([false, false, false, false, false])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(await never).toBe('refused 5')
  // It has been asked for long enough already.
  expect(await send([false])).toBe('done 1')
  expect(operations()).toEqual(['pay', 'pay', 'pay'])
  vi.useRealTimers()
})

test('a bank that is silent also when it’s asked holds nobody for long', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] })
  const { journey } = open(['timeout'])
  const outcome = journey.sender.send(
    pay,
    { bill: 'a', day: 1 },
    () => new Promise(() => undefined),
  )
  await vi.advanceTimersByTimeAsync(10_000)
  expect(await outcome).toEqual({ is: 'unknown' })
  vi.useRealTimers()
})

test('doubt about one thing doesn’t touch another', async () => {
  const { send } = open(['timeout', {}])
  await send([undefined], 'a')
  expect(await send([], 'b')).toBe('done 0')
})

test('what is still on its way isn’t sent beside itself', async () => {
  const { send, operations } = open([{}])
  expect(await Promise.all([send([]), send([])])).toEqual(['done 0', 'done 0'])
  expect(operations()).toEqual(['pay'])
})

test('what a hand-over has kept from leaving keeps nobody waiting', async () => {
  const { journey, send } = open(['timeout', {}])
  await send([undefined])
  const left = send([false])
  journey.end()
  const next = new Journey(journey, journey.settings)
  next.sender.patience = 0
  await Promise.race([left, new Promise((resolve) => setTimeout(resolve))])
  expect(await send([false], 'a', 1, next)).toBe('done 1')
})

test('what has arrived after a hand-over isn’t sent again', async () => {
  const { journey, send, operations } = open([{}])
  const first = send([])
  journey.end()
  await first
  expect(await send([true], 'a', 1, new Journey(journey, journey.settings))).toBe('done 1')
  expect(operations()).toEqual(['pay'])
})

test.each([
  ['the same customer', {}, 'earlier 0', 'earlier 1'],
  ['whoever has the same token, where nobody is named', { customer: '' }, 'earlier 0', 'earlier 1'],
  ['nobody else', { customer: 'U2' }, 'done 0', 'done 0'],
])('after a hand-over %s goes on with what was sent', async (_name, change, running, lost) => {
  const handOver = async (answer: Answers['pay'][number], has: boolean | undefined) => {
    const { journey, send } = open([answer, {}])
    const begin = (more = {}) =>
      new Journey(journey, { ...journey.settings, customer: 'U1', ...more })
    const first = send([undefined], 'a', 5, begin())
    if (answer === 'timeout') await first
    return send([has], 'a', 25, begin(change))
  }
  expect(await handOver({}, undefined)).toBe(running)
  expect(await handOver('timeout', true)).toBe(lost)
})

test('what is saved again comes after what was chosen before, also when that was lost', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const { journey } = testBareJourney()
  const choose = mutation('choose', { bank: text })
  /** What has left the phone, in order, each with what ends it. */
  const begun: { bank?: string; fail(why: 'offline' | 'timeout'): void }[] = []
  vi.spyOn(journey.platform, 'http').mockImplementation(({ body }) => {
    return new Promise((_resolve, reject) => {
      const bank = /bank: \\"(.)/.exec(String(body))?.[1]
      begun.push({ bank, fail: (why) => reject(new HostError(why)) })
    })
  })
  const save = (bank: string, { sender } = journey) => void sender.ask(choose, { bank })
  const banks = async (time = 0) => {
    await vi.advanceTimersByTimeAsync(time)
    return begun.map(({ bank }) => bank).join(' ')
  }
  journey.sender.patience = 10_000

  save('A')
  save('A')
  save('B')
  save('B')
  expect(await banks(100)).toBe('A A')
  save('C')
  begun[1]?.fail('offline')
  // The first one hangs.
  expect(await banks(9899)).toBe('A A')
  expect(await banks(1)).toBe('A A B B')
  // C waits as long for B as that did for the first one.
  expect(await banks(9999)).toBe('A A B B')

  // It never leaves any more.
  journey.end()
  begun[2]?.fail('offline')
  begun[3]?.fail('timeout')
  begun[0]?.fail('offline')
  await banks(4000)
  save('D', new Journey(journey, journey.settings))
  expect(await banks(5999)).toBe('A A B B')
  expect(await banks(1)).toBe('A A B B D')
  vi.useRealTimers()
})

test('who asks whether they may have another loan doesn’t wait for a lost answer about the first', async () => {
  const { journey, operations } = testBareJourney({ validateLoan: ['timeout', {}] })
  const validate = { ...mutation('validateLoan', { loan: text }), keeps: false }
  journey.sender.patience = 10_000
  await journey.sender.ask(validate, { loan: 'A' })
  void journey.sender.ask(validate, { loan: 'B' })
  await expect.poll(operations).toEqual(['validateLoan', 'validateLoan'])
})

test('no other choice waits for a bank that has answered, though with a failure', async () => {
  const { journey } = testBareJourney()
  const call = vi.spyOn(journey.api, 'call').mockResolvedValue({ ok: false, failed: 'http 500' })
  journey.sender.patience = 10_000
  for (const bank of ['A', 'B'])
    void journey.sender.ask(mutation('choose', { bank: text }), { bank })
  await expect.poll(() => call.mock.calls.length).toBe(2)
})

test('who chooses again and again waits for the answer that hangs, and not anew for each that came', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const { journey } = testBareJourney()
  const call = vi.spyOn(journey.api, 'call').mockResolvedValue({ ok: true, data: undefined })
  call.mockReturnValueOnce(new Promise(() => undefined))
  journey.sender.patience = 10_000
  for (const bank of ['A', 'B', 'C'])
    void journey.sender.ask(mutation('choose', { bank: text }), { bank })
  await vi.advanceTimersByTimeAsync(10_000)
  expect(call).toHaveBeenCalledTimes(3)
  vi.useRealTimers()
})
