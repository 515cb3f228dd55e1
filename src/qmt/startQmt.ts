/*
 * Builds the journey from what the platform hands over. It first waits for the configuration and
 * the trusted certificates of the environment, then joins them with the session into addresses,
 * headers and looks, and last opens the deep link. A caller cannot count on the promise settling:
 * a start that is replaced by a newer one stays pending.
 */
import { usualStatus } from '../api/status'
import { Journey } from '../journey/Journey'
import { layGround, setting } from '../journey/layGround'
import { networkSettings } from '../journey/networkSettings'
import type { Platform } from '../platform/platform'
import { serverAddress } from '../text/serverAddress'
import { openDeepLink } from './openDeepLink'
import { type QmtSession, qmtLooks } from './QmtJourney'

export async function startQmt(platform: Platform, session: QmtSession) {
  const { ground, settings, trust } = await layGround(
    platform,
    networkSettings(
      session.Pelliqa_ENV,
      {
        channel: 'qmt',
        app: 'qmt_app',
        core: 'qmt_core',
        staticCertificate: 'static_content.pem',
      },
      { base_url: setting, drumovat_base_assets_url: setting, qmtcm_base_assets_url: setting },
    ),
  )
  const journey = new Journey(ground, {
    ...qmtLooks,
    session,
    customer: session.userId,
    api: {
      endpoint: `${serverAddress(session.apiBaseURL || settings.base_url)}qmtcm/api`,
      token: session.apiAuth,
      headers: () => ({
        'accept-language': 'th',
        userId: session.userId,
        tilesVersion: session.tilesVersion,
      }),
      trust,
      timeout: 60_000,
      status: usualStatus,
    },
    addresses: {
      logos: session.assetsBaseURL || settings.drumovat_base_assets_url,
      files: settings.qmtcm_base_assets_url,
    },
  })
  // Needs the finished journey, and runs before the caller receives it.
  openDeepLink(journey, session.deepLinkURL)
  return journey
}
