import { expect, test } from 'vitest'
import { nextPoll, noPollYet, type PollingEvent } from './nextPoll'

const ask: PollingEvent = { type: 'asked', byClock: false }
const poll: PollingEvent = { type: 'asked', byClock: true }
const answer = (question: number, pace = {}): PollingEvent => ({
  type: 'answered',
  question,
  pending: true,
  rate: 5,
  limit: 2,
  ...pace,
})
const left: PollingEvent = { type: 'left' }
const back: PollingEvent = { type: 'back' }

test.each<[string, PollingEvent[], number | undefined]>([
  ['an open matter is asked about again', [ask, answer(1)], 5],
  ['without a rate the clock waits a second', [ask, answer(1, { rate: undefined })], 1],
  ['a settled matter is left alone', [ask, answer(1, { pending: false })], undefined],
  ['the limit ends the series', [ask, answer(1), poll, answer(2), poll, answer(3)], undefined],
  [
    'without a limit there is one poll',
    [ask, answer(1, { limit: 0 }), poll, answer(2, { limit: 0 })],
    undefined,
  ],
  [
    'questions that the customer causes are free',
    [ask, answer(1), ask, answer(2), ask, answer(3)],
    5,
  ],
  ['nothing is planned while a question is open', [ask, answer(1), poll], undefined],
  ['a late answer is dropped', [ask, ask, answer(1)], undefined],
  ['a late answer leaves the plan as it is', [ask, ask, answer(2, { rate: 9 }), answer(1)], 9],
  ['the clock rests while the customer is away', [ask, answer(1), left], undefined],
  ['also when the answer comes then', [ask, left, answer(1)], undefined],
  ['also when the question is asked then', [left, ask, answer(1)], undefined],
  ['and goes on after the return', [ask, answer(1), left, back, ask, answer(2)], 5],
  [
    'a renewed allowance starts the series again',
    [ask, answer(1), poll, answer(2), poll, answer(3), { type: 'renewed' }, ask, answer(4)],
    5,
  ],
])('%s', (_name, events, wait) => {
  expect(events.reduce(nextPoll, noPollYet).wait).toBe(wait)
})
