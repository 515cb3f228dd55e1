import * as v from 'valibot'
import type { Log } from '../platform/log'
import type { Trust } from '../platform/platform'
import { readAsset } from '../platform/readAsset'

const address = v.fallback(v.string(), '')
const addresses = v.object({
  base_url: address,
  drumovat_base_assets_url: address,
  qmtcm_base_assets_url: address,
})

/** The addresses that the bank sets for an environment; the start goes on without them. */
export async function loadConfiguration(environment: string, log: Log) {
  try {
    const file = `packages/qmt_app/assets/configuration/config-${environment}.json`
    const configuration = JSON.parse((await readAsset(file)) ?? '')
    return v.parse(addresses, configuration.network ?? configuration)
  } catch (error) {
    log.error('Error while parsing app config file.', String(error))
    return v.parse(addresses, {})
  }
}

const pinned: Record<string, string> = { prod: 'prod.pem', uat: 'uat.pem', perf: 'uat.pem' }

/** Whom the statement service's connections trust. An environment that nobody knows trusts nobody. */
export async function chooseTrust(environment: string): Promise<Trust> {
  if (/dev|sit/.test(environment)) return 'platform'
  const file = pinned[environment]
  const certificate = file && (await readAsset(`packages/qmt_core/assets/cert/${file}`))
  return certificate ? [certificate] : []
}
