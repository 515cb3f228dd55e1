import { expect, test } from 'vitest'
import { testHost } from '../platform/testHost'
import { hearHandOffs } from './hearHandOffs'
import type { Start } from './journeys'

const common = { deepLinkURL: 'link', apiAuth: 'token', Pelliqa_ENV: 'uat' }
const addresses = { userId: 'U1', apiBaseURL: 'https://api/', assetsBaseURL: 'https://assets/' }
const statement = { ...common, ...addresses }
const homeLoan = { ...common, userAgent: 'phone', accountMasking: true }
const lending = { ...statement, deviceId: 'D1', verifiedEmail: 'a@b', profileName: 'Somebody' }

test.each([
  ['qmt', statement, { userId: undefined }, 'userId'],
  ['vosk', homeLoan, { accountMasking: 'yes' }, 'accountMasking'],
  ['tovex', lending, { deviceId: 5 }, 'deviceId'],
] as const)(
  'a hand-off on %s starts a journey, and one that can’t be read fails and is answered with the field',
  async (channel, args, fault, field) => {
    const { platform, call, answers } = testHost()
    const started: Start[] = []
    hearHandOffs(platform, (start) => {
      started.push(start)
    })
    call(channel, 'passData', { ...args, ...fault })
    await expect
      .poll(() => answers)
      .toMatchObject([
        { error: { code: 'invalidArgument', message: expect.stringContaining(field) } },
      ])
    await expect(started[0]?.(platform)).rejects.toThrow(field)
    call(channel, 'passData', args)
    expect(started).toHaveLength(2)
  },
)
