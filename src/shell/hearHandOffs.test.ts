/*
 * Checks how hand-offs from the host turn into starts. A test host plays the calls on the three
 * channels, while the callback either collects the starts without running them or runs them at
 * once. The first test looks at the arguments and the answer to the host, the second at a start
 * that is overtaken.
 */
import { expect, test, vi } from 'vitest'
import { testHost } from '../platform/testHost'
import { hearHandOffs } from './hearHandOffs'
import type { Start } from './journeys'

const common = { deepLinkURL: 'link', apiAuth: 'token', Pelliqa_ENV: 'uat' }
const addresses = { userId: 'U1', apiBaseURL: 'https://api/', assetsBaseURL: 'https://assets/' }
const statement = { ...common, ...addresses }
const homeLoan = { ...common, userAgent: 'phone', accountMasking: true }
const lending = { ...statement, deviceId: 'D1', verifiedEmail: 'a@b', profileName: 'Somebody' }

// Each row has a channel, readable arguments, what is laid over them to spoil them, and the fault
// expected: a missing field, or one of the wrong type.
test.each([
  ['qmt', statement, { userId: undefined }, 'userId is missing'],
  ['vosk', homeLoan, { accountMasking: 'yes' }, 'accountMasking must be boolean'],
  ['tovex', lending, { deviceId: 5 }, 'deviceId must be string'],
] as const)(
  'a hand-off on %s starts a journey, and one that can’t be read fails and is answered with the field',
  async (channel, args, wrong, fault) => {
    const { platform, call, answers } = testHost()
    const started: Start[] = []
    hearHandOffs(platform, (start) => {
      started.push(start)
    })
    call(channel, 'passData', { ...args, ...wrong })
    // Polled, because the host's answer may come after the call has returned.
    await expect
      .poll(() => answers)
      .toMatchObject([{ error: { code: 'invalidArgument', message: fault } }])
    // The spoiled hand-off still yields a start, and running it rejects with the same fault the
    // host was told.
    await expect(started[0]?.(platform)).rejects.toThrow(fault)
    call(channel, 'passData', args)
    // The second start is counted but not run; reading its arguments without a fault is what
    // matters here.
    expect(started).toHaveLength(2)
  },
)

test('a journey that is still starting never begins once another hand-off has come, readable or not', async () => {
  vi.stubGlobal('fetch', async () => new Response('BASE_URL=https://bank/'))
  vi.spyOn(console, 'error').mockReturnValue()
  const { platform, call, sent } = testHost()
  const began = vi.fn()
  // Rejections are swallowed here, since the second start is meant to reject and would otherwise
  // surface as unhandled.
  hearHandOffs(platform, (start) => void start(platform).then(began, () => undefined))
  call('vosk', 'passData', homeLoan)
  // Follows without any waiting, so the first start is still under way when this unreadable one
  // comes.
  call('vosk', 'passData', {})
  // Gives the overtaken start time to go on, if it wrongly would, before its absence is checked.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect([began.mock.calls.length, sent('http').length]).toEqual([0, 0])
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})
