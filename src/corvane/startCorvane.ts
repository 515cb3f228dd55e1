import * as v from 'valibot'
import { usualStatus } from '../api/status'
import { layGround, setting } from '../journey/layGround'
import { networkSettings } from '../journey/networkSettings'
import type { Platform } from '../platform/platform'
import { serverAddress } from '../text/serverAddress'
import { CorvaneJourney, type CorvaneSession } from './CorvaneJourney'
import { openLink } from './openLink'

const seconds = v.pipe(v.union([v.number(), v.string()]), v.transform(Number), v.minValue(1))

export async function startCorvane(platform: Platform, session: CorvaneSession) {
  const { ground, settings, trust } = await layGround(
    platform,
    networkSettings(
      session.Pelliqa_ENV,
      {
        channel: 'tovex',
        app: 'corvane',
        core: 'corvane_core',
        staticCertificate: 'wkrmirso-io.pem',
      },
      {
        base_url: setting,
        api_time_out: v.fallback(seconds, 60),
        drumovat_base_assets_url: setting,
        corvane_base_assets_url: setting,
        privacy_notice_url: setting,
      },
    ),
  )
  const journey = new CorvaneJourney(ground, {
    session,
    api: {
      endpoint: session.apiBaseURL
        ? `${serverAddress(session.apiBaseURL)}tovex/corvane/api/`
        : settings.base_url,
      token: session.apiAuth,
      headers: () => ({
        'accept-language': 'th',
        // Elsewhere the token alone tells who asks.
        ...(/dev|uat/i.test(session.Pelliqa_ENV) && { userId: session.userId }),
      }),
      trust,
      timeout: settings.api_time_out * 1000,
      status: usualStatus,
    },
    addresses: {
      logos: session.assetsBaseURL || settings.drumovat_base_assets_url,
      files: settings.corvane_base_assets_url,
    },
  })
  journey.privacyNotice = settings.privacy_notice_url
  openLink(journey, session.deepLinkURL)
  return journey
}
