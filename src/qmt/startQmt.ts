import { Api } from '../api/api'
import { Log } from '../platform/log'
import { hostChannel, type Platform } from '../platform/platform'
import { RemoteFiles } from '../platform/RemoteFiles'
import { readAsset } from '../platform/readAsset'
import type { Session } from '../platform/session'
import { chooseTrust, loadConfiguration } from './configuration'
import { openDeepLink } from './openDeepLink'
import { statementStatus } from './operations/status'
import { QmtJourney } from './QmtJourney'
import { qmtSettings } from './settings'

export async function startQmt(platform: Platform, session: Session) {
  const environment = (session.environment || 'prod').toLowerCase()
  const host = platform.bridge.channel(hostChannel('qmt'))
  const log = new Log(host, 'qmt_core', environment === 'prod')
  const [addresses, trust] = await Promise.all([
    loadConfiguration(environment, log),
    chooseTrust(environment),
  ])
  const api = new Api(platform, log, {
    endpoint: statementEndpoint(session.apiBaseURL || addresses.base_url),
    headers: {
      'Content-Type': 'application/json',
      'accept-language': 'th',
      'Api-Auth': session.apiAuth,
      userId: session.userId,
      tilesVersion: session.tilesVersion,
    },
    trust,
    timeout: 60_000,
    status: statementStatus,
  })
  const journey = new QmtJourney(
    platform,
    host,
    log,
    api,
    new RemoteFiles(platform, () => readAsset('packages/qmt_core/assets/cert/static_content.pem')),
    session,
    {
      logos: session.assetsBaseURL || addresses.drumovat_base_assets_url,
      files: addresses.qmtcm_base_assets_url,
    },
    qmtSettings,
  )
  openDeepLink(journey, session.deepLinkURL)
  return journey
}

/** The host's address is joined as it is; only a bare server name needs the slash. */
function statementEndpoint(address: string) {
  return `${address}${/^\w+:\/\/[^/]+$/.test(address) ? '/' : ''}qmtcm/api`
}
