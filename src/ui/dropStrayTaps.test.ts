import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { dropStrayTaps } from './dropStrayTaps'

type Handlers = ReturnType<typeof dropStrayTaps>

/** What happens after so many milliseconds: something comes or goes, or a tap finds a page or popup, which may be busy. */
type Step =
  | { after: number; tap: string; off?: number; by?: 'mouse'; up?: string; busy?: boolean }
  | { after: number; tap?: undefined }

let change: () => void
const things = new Map<string, object>()

beforeEach(() => {
  things.clear()
  vi.useFakeTimers({ now: 0, toFake: ['performance'] })
  vi.stubGlobal('document', { addEventListener() {} })
  vi.stubGlobal(
    'MutationObserver',
    class {
      constructor(tell: () => void) {
        change = tell
      }
      observe() {}
    },
  )
})

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/** A place on a page, on a popup or on a list, or the arrow of a page. */
function on(name: string) {
  const isArrow = name.startsWith('arrow')
  let known = name === 'list' || isArrow
  const thing = things.get(name) ?? {
    closest: (selectors: string) => {
      const marked = /"back"/.test(selectors) ? isArrow : known && /known/.test(selectors)
      return marked || /layer/.test(selectors) ? thing : null
    },
    toggleAttribute(mark: string) {
      known ||= mark === 'data-known'
    },
  }
  things.set(name, thing)
  return thing
}

function watch() {
  const handlers = dropStrayTaps()
  handlers.ref({} as Element)
  return handlers
}

/** Whether a finger's press, or another one, comes through to what it found. */
function comesThrough(
  handlers: Handlers,
  type: 'onPointerDownCapture' | 'onClickCapture',
  event: object,
) {
  const preventDefault = vi.fn()
  const stopPropagation = vi.fn()
  handlers[type]({ ...event, preventDefault, stopPropagation } as never)
  return !stopPropagation.mock.calls.length
}

/** Takes the steps one after the other, and tells which of the taps press something. */
function press(steps: Step[]) {
  const handlers = watch()
  return steps.flatMap((step) => {
    vi.advanceTimersByTime(step.after)
    if (step.tap === undefined) {
      change()
      return []
    }
    const { tap, off = 0, by: pointerType = 'touch', up = tap, busy } = step
    const place = { timeStamp: performance.now(), clientX: 100 + off, clientY: 300, pointerType }
    comesThrough(handlers, 'onPointerDownCapture', { ...place, target: on(tap) })
    const click = { ...place, target: on(up) }
    const counts = comesThrough(handlers, 'onClickCapture', click)
    if (counts && !busy) handlers.onClick(click as never)
    return counts
  })
}

const everySixTenths = (tap: string, times: number): Step[] =>
  Array.from({ length: times }, () => ({ after: 600, tap }))

test.each<[string, boolean[], Step[]]>([
  [
    'what the last one found',
    [true, true],
    [
      { after: 5000, tap: 'a' },
      { after: 60, tap: 'a' },
    ],
  ],
  [
    'what has been seen',
    [true, true],
    [{ after: 5000, tap: 'a' }, { after: 200 }, { after: 750, tap: 'b' }],
  ],
  [
    'nothing that has come just now, however long the bank took',
    [true, false],
    [{ after: 5000, tap: 'a' }, { after: 1500 }, { after: 650, tap: 'b' }],
  ],
  [
    'nothing that came without a sign',
    [true, false],
    [
      { after: 5000, tap: 'a' },
      { after: 650, tap: 'b' },
    ],
  ],
  [
    'nothing new in another place, unless the bank was slow',
    [true, false, true],
    [
      { after: 5000, tap: 'a' },
      { after: 100 },
      { after: 400, tap: 'b', off: 60 },
      { after: 900 },
      { after: 450, tap: 'c', off: 120 },
    ],
  ],
  [
    'nothing that nobody has looked at yet, however long the bank took, unless it’s only a choice',
    [true, false, true],
    [
      { after: 5000, tap: 'a' },
      { after: 2000 },
      { after: 300, tap: 'b', off: 60 },
      { after: 2000 },
      { after: 300, tap: 'list', off: 60 },
    ],
  ],
  [
    'the arrow of one page after the other, and twice at once only one',
    [true, true, true, false],
    [
      { after: 5000, tap: 'arrow 1' },
      { after: 100 },
      { after: 500, tap: 'arrow 2' },
      { after: 100 },
      { after: 500, tap: 'arrow 3' },
      { after: 100 },
      { after: 200, tap: 'arrow 4' },
    ],
  ],
  [
    'no arrow that comes where a finger has tapped on',
    [true, false, true],
    [
      { after: 5000, tap: 'cover' },
      { after: 1000 },
      { after: 100, tap: 'arrow 1' },
      { after: 800, tap: 'arrow 1' },
    ],
  ],
  [
    'no such arrow either when the finger has tapped there in vain',
    [true, false, false, true],
    [
      { after: 5000, tap: 'a', off: 60 },
      { after: 200 },
      { after: 100, tap: 'cover' },
      { after: 900 },
      { after: 100, tap: 'arrow 1' },
      { after: 800, tap: 'arrow 1' },
    ],
  ],
  [
    'no arrow after one that led nowhere',
    [true, true, false],
    [
      { after: 5000, tap: 'a', off: 60 },
      { after: 500, tap: 'arrow 1', busy: true },
      { after: 900 },
      { after: 100, tap: 'arrow 2' },
    ],
  ],
  [
    'a choice in another place at once, and the page that it was made for',
    [true, true, true],
    [
      { after: 5000, tap: 'a' },
      { after: 100 },
      { after: 200, tap: 'list', off: 60 },
      { after: 100 },
      { after: 200, tap: 'a', off: 120 },
    ],
  ],
  [
    'anything with a mouse',
    [true, true],
    [{ after: 5000, tap: 'a' }, { after: 100 }, { after: 100, tap: 'b', by: 'mouse' }],
  ],
  [
    'nothing as long as the finger hammers',
    [true, false, false, false, true],
    [
      { after: 5000, tap: 'a' },
      { after: 100 },
      ...[300, 400, 400, 500].map((after) => ({ after, tap: 'b' })),
    ],
  ],
  [
    'something again when the finger is slow, though it never rests',
    [true, false, true, true],
    [{ after: 5000, tap: 'a' }, { after: 100 }, ...everySixTenths('b', 3)],
  ],
  ['nothing that came below the finger', [false], [{ after: 5000, tap: 'a', up: 'b' }]],
])('taps press %s', (_name, counts, steps) => {
  expect(press(steps)).toEqual(counts)
})

test('a key presses what a stray tap didn’t', () => {
  const handlers = watch()
  const tap = { pointerType: 'touch', timeStamp: 0, clientX: 0, clientY: 0 }
  const presses = ['a', 'b'].map((name) =>
    comesThrough(handlers, 'onPointerDownCapture', { ...tap, target: on(name) }),
  )
  const key = { pointerType: '', target: on('b') }
  expect([...presses, comesThrough(handlers, 'onClickCapture', key)]).toEqual([true, false, true])
})
