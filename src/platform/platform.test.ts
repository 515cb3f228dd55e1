import { expect, test, vi } from 'vitest'
import { Analytics } from './analytics'
import { Log } from './log'
import { requestLogin } from './requestLogin'
import { testHost } from './testHost'

const silent = () => new Promise<never>(() => undefined)

test('a host that falls silent doesn’t hold the customer', async () => {
  vi.useFakeTimers()
  const { platform } = testHost(silent)
  const request = {
    url: 'https://bank/',
    method: 'GET',
    headers: {},
    trust: 'platform',
    timeout: 60_000,
  } as const
  const reply = expect(platform.http(request, 'text')).rejects.toMatchObject({ code: 'timeout' })
  await vi.advanceTimersByTimeAsync(60_000)
  await reply
  vi.useRealTimers()
})

test.each([
  ['while the host shows nothing', [], 2 * 60_000],
  ['once the customer is back from the PIN page', ['paused', 'resumed'], 5000],
])('a login that is never answered ends as refused, %s', async (_case, states, patience) => {
  vi.useFakeTimers()
  const { platform, call } = testHost()
  const channel = platform.bridge.channel('c')
  const ended = vi.fn()
  requestLogin(platform, channel, new Log(channel, '', true)).then(ended)
  for (const state of states) {
    call('platform', 'lifecycle', { state })
    if (state === 'paused') await vi.advanceTimersByTimeAsync(10 * 60_000)
  }
  await vi.advanceTimersByTimeAsync(patience - 1)
  expect(ended).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(ended).toHaveBeenCalledWith(undefined)
  vi.useRealTimers()
})

test('an event names its screen and the one before', () => {
  const { platform, sent } = testHost()
  const channel = platform.bridge.channel('c')
  const analytics = new Analytics(channel, new Log(channel, '', true))
  analytics.enter('inbox')
  analytics.track('opened', 'first', { screen_name: 'mine', entry_point: 'home' })
  analytics.track('pressed', 'first')
  analytics.track('opened', 'second')
  const screens = sent('firebaseEvent').map(({ params }) => params)
  expect(screens).toEqual([
    { entry_point: 'home', previous_screen_name: 'inbox', screen_name: 'first' },
    { previous_screen_name: 'inbox', screen_name: 'first' },
    { previous_screen_name: 'first', screen_name: 'second' },
  ])
})
