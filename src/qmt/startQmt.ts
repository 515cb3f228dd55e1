import { usualStatus } from '../api/status'
import { Journey } from '../journey/Journey'
import { layGround, setting } from '../journey/layGround'
import { networkSettings } from '../journey/networkSettings'
import type { Platform } from '../platform/platform'
import { openDeepLink, readDeepLink } from './openDeepLink'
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
    readDeepLink(session.deepLinkURL),
  )
  const journey = new Journey(ground, {
    ...qmtLooks,
    session,
    api: {
      endpoint: statementEndpoint(session.apiBaseURL || settings.base_url),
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
  openDeepLink(journey, session.deepLinkURL)
  return journey
}

/** The host's address is joined as it is; only a bare server name needs the slash. */
function statementEndpoint(address: string) {
  return `${address}${/^\w+:\/\/[^/]+$/.test(address) ? '/' : ''}qmtcm/api`
}
