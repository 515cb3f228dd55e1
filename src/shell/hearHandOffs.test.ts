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
    await expect
      .poll(() => answers)
      .toMatchObject([{ error: { code: 'invalidArgument', message: fault } }])
    await expect(started[0]?.(platform)).rejects.toThrow(fault)
    call(channel, 'passData', args)
    expect(started).toHaveLength(2)
  },
)
