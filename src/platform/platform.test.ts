import { expect, test, vi } from 'vitest'
import { Analytics } from './analytics'
import { Log } from './log'
import type { Platform } from './platform'
import { testHost } from './testHost'

const silent = () => new Promise<never>(() => undefined)

const request = {
  url: 'https://bank/',
  method: 'GET',
  headers: {},
  trust: 'platform',
  timeout: 60_000,
} as const

test.each<[string, number, (platform: Platform) => Promise<unknown>]>([
  ['the bank', 60_000, (platform) => platform.http(request, 'text')],
  ['what it has kept', 30_000, (platform) => platform.secureRead('a')],
  ['what it shall keep', 10_000, (platform) => platform.secureWrite('a', 'b')],
])('a host that falls silent about %s holds the customer for %i ms', async (_what, time, call) => {
  vi.useFakeTimers()
  const { platform } = testHost(silent)
  const end = vi.fn()
  call(platform).catch(end)
  await vi.advanceTimersByTimeAsync(time - 1)
  expect(end).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(end).toHaveBeenCalledWith(expect.objectContaining({ code: 'timeout' }))
  vi.useRealTimers()
})

test('a request that the host answers with nothing may have arrived', async () => {
  const { platform } = testHost(() => null)
  await expect(platform.http(request, 'text')).rejects.toMatchObject({ code: 'connection' })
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
