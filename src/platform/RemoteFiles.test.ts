import { expect, test } from 'vitest'
import { HostError } from './bridge'
import { RemoteFiles } from './RemoteFiles'
import { testHost } from './testHost'

const picture = (status: number) => ({
  status,
  headers: { 'Content-Type': 'image/svg+xml' },
  body: [60, 255],
})

test.each([
  ['the phone trusts the server', 'platform', undefined, 1],
  ['the bank’s certificate is trusted too', 'ours', 'ours', 2],
])('a picture comes when %s, and is asked for once', async (_case, trusted, certificate, asked) => {
  const { platform, sent } = testHost((_method, { trust }) => {
    if (![trust].flat().includes(trusted)) throw new HostError('certificate')
    return picture(200)
  })
  const files = new RemoteFiles(platform, async () => certificate)
  expect(await files.picture('https://a/b.svg')).toBe('data:image/svg+xml;base64,PP8=')
  await files.picture('https://a/b.svg')
  expect(sent('http')).toHaveLength(asked)
})

test('a large picture comes whole', async () => {
  const body = Array.from({ length: 20_000 }, (_, place) => place % 251)
  const { platform } = testHost(() => ({ ...picture(200), body }))
  const address = await new RemoteFiles(platform, async () => undefined).picture('https://a')
  expect(address.split(',')[1]).toBe(Buffer.from(body).toString('base64'))
})

test('a picture that was lost on the way is asked for again', async () => {
  let online = false
  const { platform } = testHost(() => {
    if (!online) throw new HostError('offline')
    return picture(200)
  })
  const files = new RemoteFiles(platform, async () => undefined)
  await expect(files.picture('https://a')).rejects.toMatchObject({ code: 'offline' })
  online = true
  expect(await files.picture('https://a')).toContain('data:')
})

test('a missing picture, or one from somebody else, is none', async () => {
  const { platform } = testHost((_method, { url }) => {
    if (url === 'https://b') throw new HostError('certificate')
    return picture(404)
  })
  const files = new RemoteFiles(platform, async () => undefined)
  await expect(files.picture('https://a')).rejects.toThrow('404')
  await expect(files.picture('https://b')).rejects.toMatchObject({ code: 'certificate' })
})
