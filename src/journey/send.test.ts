import { expect, test } from 'vitest'
import { mutation, once, text } from '../api/operation'
import type { Arrived } from './Journey'
import { type Answers, testBareJourney } from './testJourney'

const pay = once(mutation('pay', { bill: text }), ({ bill }) => bill)

function open(answers: Answers['pay']) {
  const { journey, operations } = testBareJourney({ pay: answers })
  /** Sends a bill, and tells what became of it and how often the bank was asked whether it has it. */
  const send = async (has: Awaited<ReturnType<Arrived<undefined>>>[], bill = 'a') => {
    let asked = 0
    const outcome = await journey.send(pay, { bill }, async () => has[asked++])
    return `${outcome.is} ${asked}`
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

test('doubt about one thing doesn’t touch another', async () => {
  const { send } = open(['timeout', {}])
  await send([undefined], 'a')
  expect(await send([], 'b')).toBe('done 0')
})

test('what is still on its way isn’t sent beside itself', async () => {
  const { send, operations } = open([{}])
  expect(await Promise.all([send([]), send([false])])).toEqual(['done 0', 'done 1'])
  expect(operations()).toEqual(['pay'])
})
