import { expect, test } from 'vitest'
import { dropStrayTaps } from './dropStrayTaps'

interface Tap {
  /** The page or popup that the finger finds. */
  on: string
  after: number
  off?: number
  by?: 'mouse'
}

/** Takes taps one after the other, and tells which of them press something. */
function press(...taps: Tap[]) {
  const handlers = dropStrayTaps()
  let time = 5000
  return taps.map(({ on, after, off = 0, by: pointerType = 'touch' }) => {
    time += after
    let counts = true
    const event = {
      timeStamp: time,
      clientX: 100 + off,
      clientY: 300,
      pointerType,
      target: { closest: () => on },
      preventDefault() {},
      stopPropagation() {
        counts = false
      },
    } as unknown as PointerEvent
    handlers.onPointerDownCapture(event)
    handlers.onClickCapture(event)
    return counts
  })
}

test.each<[string, boolean[], Tap[]]>([
  [
    'one page',
    [true, true],
    [
      { on: 'a', after: 0 },
      { on: 'a', after: 90 },
    ],
  ],
  [
    'a page that has come',
    [true, false],
    [
      { on: 'a', after: 0 },
      { on: 'b', after: 650 },
    ],
  ],
  [
    'a page that could be seen',
    [true, true],
    [
      { on: 'a', after: 0 },
      { on: 'b', after: 750 },
    ],
  ],
  [
    'another place',
    [true, true],
    [
      { on: 'a', after: 0 },
      { on: 'b', after: 200, off: 60 },
    ],
  ],
  [
    'a mouse',
    [true, true],
    [
      { on: 'a', after: 0 },
      { on: 'b', after: 200, by: 'mouse' },
    ],
  ],
  [
    'a finger that hammers on',
    [true, false, false, true],
    [
      { on: 'a', after: 0 },
      { on: 'b', after: 300 },
      { on: 'b', after: 500 },
      { on: 'b', after: 800 },
    ],
  ],
])('of quick taps, those count that found what is there: %s', (_name, counts, taps) => {
  expect(press(...taps)).toEqual(counts)
})

test('a key presses what a stray tap didn’t', () => {
  const handlers = dropStrayTaps()
  const tap = { pointerType: 'touch', preventDefault() {}, stopPropagation() {} }
  for (const found of ['a', 'b']) {
    handlers.onPointerDownCapture({
      ...tap,
      timeStamp: 0,
      clientX: 0,
      clientY: 0,
      target: { closest: () => found },
    } as never)
  }
  const key = { pointerType: '', preventDefault: () => expect.unreachable() }
  handlers.onClickCapture(key as never)
})
