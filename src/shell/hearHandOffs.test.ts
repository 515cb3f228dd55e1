import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { testHost } from '../platform/testHost'
import { hearHandOffs } from './hearHandOffs'

const common = { deepLinkURL: 'link', apiAuth: 'token', Pelliqa_ENV: 'uat' }
const addresses = { userId: 'U1', apiBaseURL: 'https://api/', assetsBaseURL: 'https://assets/' }
const statement = { ...common, ...addresses }
const homeLoan = { ...common, userAgent: 'phone', accountMasking: true, tilesVersion: '68' }
const lending = { ...statement, deviceId: 'D1', verifiedEmail: 'a@b', profileName: 'Somebody' }

const preferences = new Map<string, string>()
beforeEach(() => {
  preferences.clear()
  vi.stubGlobal('localStorage', {
    setItem: (key: string, value: string) => preferences.set(key, value),
    removeItem: (key: string) => preferences.delete(key),
  })
})
afterEach(() => {
  vi.unstubAllGlobals()
})

function open() {
  const host = testHost()
  const started: unknown[] = []
  hearHandOffs(host.platform, (journey, session) => started.push([journey, session]))
  return { ...host, started }
}

test('what a hand-off doesn’t name stays, but not whose session it was', async () => {
  const { call, started } = open()
  call('qmt', 'passData', { ...statement, acceptLanguage: 'en' })
  call('vosk', 'passData', homeLoan)
  await expect
    .poll(() => started)
    .toMatchObject([
      ['qmt', { userId: 'U1', environment: 'uat', acceptLanguage: 'en', tilesVersion: '' }],
      ['vosk', { userId: '', userAgent: 'phone', acceptLanguage: 'en', tilesVersion: '68' }],
    ])
})

test.each([
  ['qmt', { ...statement, userId: undefined }, 'userId'],
  ['vosk', { ...homeLoan, accountMasking: 'yes' }, 'accountMasking'],
  ['tovex', { ...lending, deviceId: 5 }, 'deviceId'],
] as const)('a bad hand-off on %s is answered with the field', async (channel, args, field) => {
  const { call, started, answers } = open()
  call(channel, 'passData', args)
  await expect
    .poll(() => answers)
    .toMatchObject([
      { error: { code: 'invalidArgument', message: expect.stringContaining(field) } },
    ])
  expect(started).toEqual([])
})

test('the lending session is kept, and nothing of an earlier customer’s', async () => {
  const { call, sent, started } = open()
  call('tovex', 'passData', {
    ...lending,
    casaAccounts: [123],
    profileImage: '/me',
    accountMasking: false,
    tilesVersion: '68',
  })
  await expect.poll(() => started).toHaveLength(1)
  const kept = Object.fromEntries(sent('secureWrite').map(({ key, value }) => [key, value]))
  expect(kept).toEqual({
    api_userId: 'U1',
    api_deviceid: 'D1',
    apiAuth: 'token',
    casaAccounts: '["123"]',
    profileImage: 'https://api/v1/me',
    verifiedEmail: 'a@b',
    profileName: 'Somebody',
  })
  expect(Object.fromEntries(preferences)).toEqual({ accountMasking: 'false', tilesVersion: '"68"' })
  call('tovex', 'passData', lending)
  await expect.poll(() => started).toHaveLength(2)
  expect(Object.fromEntries(preferences)).toEqual({ tilesVersion: '"68"' })
})
