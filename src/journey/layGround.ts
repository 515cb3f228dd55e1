import * as v from 'valibot'
import { Log } from '../platform/log'
import { hostChannel, type Platform, type Trust } from '../platform/platform'
import { RemoteFiles } from '../platform/RemoteFiles'
import { readAsset } from '../platform/readAsset'
import type { Ground } from './Journey'

/** Where the bank has set things for a journey beside the bundle, and how they are written. */
export interface Provisions<Settings extends v.ObjectEntries> {
  channel: Parameters<typeof hostChannel>[0]
  /** How the journey is called in its log, which is silent in production. */
  name: string
  production: boolean
  settings: { file: string; parse(text: string): unknown; entries: Settings }
  /** The phone's own trust, or the file of the certificate that alone is trusted. Without a file nobody is. */
  trust: 'platform' | { certificate?: string }
  /** The certificate for pictures and documents, beside the phone's own trust. */
  staticCertificate?: string
}

let handOffs = 0

/** Another customer may be there, though their hand-off can't be read: what is still starting never begins. */
export function stopStarting() {
  handOffs++
}

/** Reads what a journey needs before its first request. It never begins when the host hands over anew meanwhile. */
export async function layGround<Settings extends v.ObjectEntries>(
  platform: Platform,
  { channel, name, production, settings, trust, staticCertificate }: Provisions<Settings>,
) {
  const handOff = ++handOffs
  const host = platform.bridge.channel(hostChannel(channel))
  const log = new Log(host, name, production)

  /** The start goes on without them. */
  const readSettings = async () => {
    const schema = v.object(settings.entries)
    try {
      const text = await readAsset(settings.file)
      if (!text) throw new Error(`${settings.file} is missing`)
      return v.parse(schema, settings.parse(text))
    } catch (error) {
      log.error('Error while parsing app config file.', String(error))
      return v.parse(schema, {})
    }
  }

  const readTrust = async (): Promise<Trust> => {
    if (trust === 'platform') return trust
    const trusted = trust.certificate && (await readAsset(trust.certificate))
    if (trusted) return [trusted]
    log.error('No certificate says whom to trust.', trust.certificate)
    return []
  }

  const [read, trusted] = await Promise.all([readSettings(), readTrust()])
  if (handOff !== handOffs) return new Promise<never>(() => undefined)
  const files = new RemoteFiles(platform, async () => {
    return staticCertificate && readAsset(staticCertificate)
  })
  const ground: Ground = { platform, host, log, files }
  return { ground, settings: read, trust: trusted }
}

/** A setting that may be missing. */
export const setting = v.fallback(v.string(), '')
