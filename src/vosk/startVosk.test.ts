import { afterEach, expect, test, vi } from 'vitest'
import { testHost } from '../platform/testHost'
import { startVosk } from './startVosk'
import { testVosk } from './testVosk'

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

test.each([
  ['uat', 'wkrvosk://debug/login', 'VoskDebugLoginPage'],
  ['prod', 'wkrvosk://debug/login', 'VoskEntryPage'],
  ['uat', 'wkrvosk://vosktc', 'VoskEntryPage'],
])('in the environment "%s" the link %s opens the %s', async (environment, link, name) => {
  vi.stubGlobal('fetch', async () => new Response('BASE_URL=https://bank/'))
  const { platform } = testHost(() => new Promise(() => undefined))
  const { session } = testVosk({}, {}, { Pelliqa_ENV: environment, deepLinkURL: link }).journey
  const { navigator } = await startVosk(platform, session)
  expect(navigator.screens.value[0]?.view.type).toHaveProperty('displayName', name)
})
