import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { HostError } from '../platform/bridge'
import { Journey } from './Journey'
import { logIn } from './logIn'
import { testBareJourney } from './testJourney'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

const Page = () => null

function open() {
  const host = testBareJourney()
  const { journey, call } = host
  void journey.navigator.push(Page, {})
  const ended = vi.fn()
  void logIn(journey).then(ended)
  const answer = async (apiAuth: string) => {
    call('qmt', 'loginStatusEvent', { loginStatus: true, apiAuth })
    await vi.advanceTimersByTimeAsync(1)
  }
  return { ...host, ended, answer }
}

test.each([
  ['while the host shows nothing', [], 2 * 60_000],
  ['once the customer is back from the PIN page', ['paused', 'resumed'], 5000],
])(
  'a silent host holds nobody %s, and its token counts when it comes late',
  async (_case, states, patience) => {
    const { journey, call, ended, answer } = open()
    for (const state of states) {
      call('platform', 'lifecycle', { state })
      if (state === 'paused') await vi.advanceTimersByTimeAsync(10 * 60_000)
    }
    await vi.advanceTimersByTimeAsync(patience - 1)
    expect(journey.overlay.covers).toBe(true)
    await vi.advanceTimersByTimeAsync(1)
    expect(journey.overlay.covers).toBe(false)
    expect(ended).not.toHaveBeenCalled()
    await answer('late')
    expect(ended.mock.calls).toEqual([[true]])
    expect(journey.api.token).toBe('late')
    // Who has logged in once more meanwhile has two.
    await answer('later')
    expect(journey.api.token).toBe('later')
  },
)

test.each<[string, (journey: Journey) => unknown]>([
  ['is on another page', ({ navigator }) => navigator.push(Page, {})],
  [
    'has looked at another page',
    ({ navigator }) => {
      void navigator.push(Page, {})
      navigator.close()
    },
  ],
  ['has sent something else', ({ overlay }) => overlay.cover()()],
  [
    'was asked something else',
    ({ overlay }) => {
      void overlay.ask({ title: '', description: '', primary: { label: '' } })
      overlay.popup.value?.answer('primary')
    },
  ],
])(
  'who waits no longer for a login and %s is left there, and the late token counts for them alone',
  async (_case, turn) => {
    const { journey, call, ended, answer } = open()
    call('platform', 'back')
    await vi.advanceTimersByTimeAsync(1)
    void turn(journey)
    const next = new Journey(journey, journey.settings)
    await answer('late')
    expect(ended).not.toHaveBeenCalled()
    expect([journey.api.token, next.api.token]).toEqual(['late', 'token'])
  },
)

test('a host that can’t log anybody in is no crash', async () => {
  const { journey, phone } = testBareJourney()
  phone.pelliqaLoginEvent = () => {
    throw new HostError('failed')
  }
  expect(await logIn(journey)).toBe(false)
})
