import type * as v from 'valibot'
import type { Provisions } from './layGround'

/** How a journey is called by its host, and by the folders of what the bank sets for it. */
interface Names {
  channel: Provisions<v.ObjectEntries>['channel']
  app: string
  core: string
  staticCertificate: string
}

const pinned: Record<string, string> = { prod: 'prod.pem', uat: 'uat.pem', perf: 'uat.pem' }

/** The settings of a journey that has them in one JSON file for each environment, as `network`. */
export function networkSettings<Settings extends v.ObjectEntries>(
  givenEnvironment: string,
  { channel, app, core, staticCertificate }: Names,
  entries: Settings,
): Provisions<Settings> {
  const environment = (givenEnvironment || 'prod').toLowerCase()
  const certificate = (file: string) => `packages/${core}/assets/cert/${file}`
  return {
    channel,
    name: core,
    production: environment === 'prod',
    settings: {
      file: `packages/${app}/assets/configuration/config-${environment}.json`,
      parse: (text) => {
        const settings = JSON.parse(text)
        return settings.network ?? settings
      },
      entries,
    },
    // An environment that nobody knows trusts nobody.
    trust: /dev|sit/.test(environment)
      ? 'platform'
      : { certificate: pinned[environment] && certificate(pinned[environment]) },
    staticCertificate: certificate(staticCertificate),
  }
}
