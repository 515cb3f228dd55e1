import * as v from 'valibot'
import { Log } from '../platform/log'
import { hostChannel, type Platform, type Trust } from '../platform/platform'
import { RemoteFiles } from '../platform/RemoteFiles'
import { readAsset } from '../platform/readAsset'
import type { Ground } from './Journey'

/** How a journey is called by its host, and by the folders of what the bank sets beside the bundle. */
interface Names {
  channel: Parameters<typeof hostChannel>[0]
  app: string
  core: string
  /** The certificate for pictures and documents, beside the phone's own trust. */
  staticCertificate: string
}

const pinned: Record<string, string> = { prod: 'prod.pem', uat: 'uat.pem', perf: 'uat.pem' }

/** Reads what a journey needs before its first request. `Network` names the settings that it takes from its file. */
export async function layGround<Network extends v.ObjectEntries>(
  platform: Platform,
  environment: string,
  { channel, app, core, staticCertificate }: Names,
  network: Network,
) {
  const name = (environment || 'prod').toLowerCase()
  const host = platform.bridge.channel(hostChannel(channel))
  const log = new Log(host, core, name === 'prod')
  const certificate = (file: string) => readAsset(`packages/${core}/assets/cert/${file}`)

  /** The start goes on without them. */
  const readSettings = async () => {
    const schema = v.object(network)
    try {
      const text = await readAsset(`packages/${app}/assets/configuration/config-${name}.json`)
      const settings = JSON.parse(text ?? '')
      return v.parse(schema, settings.network ?? settings)
    } catch (error) {
      log.error('Error while parsing app config file.', String(error))
      return v.parse(schema, {})
    }
  }

  /** An environment that nobody knows trusts nobody. */
  const chooseTrust = async (): Promise<Trust> => {
    if (/dev|sit/.test(name)) return 'platform'
    const trusted = pinned[name] && (await certificate(pinned[name]))
    return trusted ? [trusted] : []
  }

  const [settings, trust] = await Promise.all([readSettings(), chooseTrust()])
  const files = new RemoteFiles(platform, () => certificate(staticCertificate))
  const ground: Ground = { platform, host, log, files }
  return { ground, settings, trust, environment: name }
}

/** A setting that may be missing. */
export const setting = v.fallback(v.string(), '')
