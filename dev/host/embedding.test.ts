import { afterEach, expect, test, vi } from 'vitest'
import page from '../../docs/embedding.md?raw'
import { hostChannel } from '../../src/platform/platform'
import { testHost } from '../../src/platform/testHost'
import { hearHandOffs } from '../../src/shell/hearHandOffs'
import { journeys, type Start } from '../../src/shell/journeys'
import { examples, handOffs, methods } from './embedding'
import { Phone } from './Phone'

// They come from a running server.
vi.mock('./settings', () => ({}))
afterEach(() => vi.unstubAllGlobals())

/** Lets the host make a call; resolves with the module's answer. */
async function send({ channel, method, arguments: args }: (typeof examples)[number]) {
  const { platform, call, answers } = testHost()
  hearHandOffs(platform, () => undefined)
  const name = channel.split('/')[1] as Parameters<typeof hostChannel>[0]
  expect(hostChannel(name)).toBe(channel)
  call(name, method, args)
  await expect.poll(() => answers).toHaveLength(1)
  return answers[0]
}

test('the page names the very methods that this host answers', () => {
  const phone = new Phone(() => undefined)
  expect(methods.toSorted()).toEqual(Object.keys(phone.methods).sort())
})

test.each(examples)('the module takes $method on $channel as the page shows it', async (call) => {
  expect(await send(call)).toHaveProperty('result')
  if (call.method !== 'passData') return
  // It looks at each value: one of a wrong type is refused by its name.
  for (const name of Object.keys(call.arguments)) {
    const answer = await send({ ...call, arguments: { ...call.arguments, [name]: {} } })
    expect(answer).toMatchObject({ error: { message: expect.stringContaining(name) } })
  }
})

test.each(['qmt', 'tovex'] as const)(
  'the settings that the page shows lead %s where its hand-off does',
  async (name) => {
    const files = page.matchAll(/^`(packages\/[^`]+)<environment>[^\n]+\n\n```json\n(.*?)^```/gms)
    const settings = Array.from(files, ([, path = '', text]) => ({ path, text }))
    vi.stubGlobal('fetch', async (path: string) => {
      return new Response(settings.find((file) => path.startsWith(file.path))?.text)
    })
    const places = async (start: Start) => {
      const journey = await start(testHost(() => new Promise(() => undefined)).platform)
      return [journey?.settings.api.endpoint, journey?.settings.addresses.logos]
    }
    const handedOver = handOffs[name]
    const unaddressed = { ...handedOver, apiBaseURL: '', assetsBaseURL: '' }
    expect(await places(journeys[name](unaddressed))).toEqual(
      await places(journeys[name](handedOver)),
    )
  },
)
