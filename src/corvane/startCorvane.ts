import { usualStatus } from '../api/status'
import { Journey } from '../journey/Journey'
import { layGround, setting } from '../journey/layGround'
import { NoticePage } from '../journey/NoticePage'
import type { Platform } from '../platform/platform'
import { type CorvaneSession, corvaneLooks } from './CorvaneJourney'

export async function startCorvane(platform: Platform, session: CorvaneSession) {
  const { ground, settings, trust } = await layGround(
    platform,
    session.Pelliqa_ENV,
    {
      channel: 'tovex',
      app: 'corvane',
      core: 'corvane_core',
      staticCertificate: 'wkrmirso-io.pem',
    },
    { base_url: setting, drumovat_base_assets_url: setting, corvane_base_assets_url: setting },
  )
  const journey = new Journey(ground, {
    ...corvaneLooks,
    session,
    analytics: {
      channel: 'channel.analytics/firebase',
      always: { device_id: session.deviceId },
    },
    api: {
      endpoint: session.apiBaseURL ? `${session.apiBaseURL}tovex/corvane/api/` : settings.base_url,
      headers: {
        'Content-Type': 'application/json',
        'accept-language': 'th',
        'Api-Auth': session.apiAuth,
        userId: session.userId,
      },
      trust,
      timeout: 60_000,
      status: usualStatus,
    },
    addresses: {
      logos: session.assetsBaseURL || settings.drumovat_base_assets_url,
      files: settings.corvane_base_assets_url,
    },
  })
  void journey.navigator.push(NoticePage, { name: 'Lending' })
  return journey
}
