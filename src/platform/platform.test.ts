import { expect, test, vi } from 'vitest'
import { Analytics } from './analytics'
import { Log } from './log'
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

test('two quick taps on a link open it once', async () => {
  const { platform, sent } = testHost(() => true)
  const tap = (url: string) => platform.openLink(url)
  expect(await Promise.all([tap('https://a'), tap('https://a'), tap('https://b')])).toEqual([
    true,
    true,
    true,
  ])
  expect(sent('openLink')).toEqual([{ url: 'https://a' }, { url: 'https://b' }])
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
