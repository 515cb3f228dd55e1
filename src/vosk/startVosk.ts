import type { Question } from '../api/writeDocument'
import { layGround, setting } from '../journey/layGround'
import { Preferences } from '../platform/Preferences'
import type { Platform } from '../platform/platform'
import { VoskDebugLoginPage } from './doors'
import { openLink } from './entry/link/openLink'
import { voskStatus } from './status'
import { moduleVersion, VoskJourney, type VoskSession } from './VoskJourney'

/** The home loan has its own names for where it runs. */
const environments: Record<string, string> = {
  dev1: 'dev',
  dev2: 'dev',
  dev3: 'dev',
  dev4: 'dev',
  sit: 'alpha',
  uat: 'staging',
  perf: 'pt',
  prod: 'prod',
}
const certificates: Record<string, string> = {
  staging: 'uat.pem',
  pt: 'perf.pem',
  prod: 'prod.pem',
}
const files = 'packages/vosk/lib'

export async function startVosk(platform: Platform, session: VoskSession) {
  // One that nobody knows trusts nobody.
  const environment = environments[session.Pelliqa_ENV.toLowerCase()] ?? 'preprod'
  const certificate = certificates[environment]
  const { ground, settings, trust } = await layGround(platform, {
    channel: 'vosk',
    name: 'vosk',
    production: environment === 'prod',
    settings: {
      file: `${files}/env/${environment}.env`,
      parse: readLines,
      entries: { BASE_URL: setting, DRUMOVAT_BASE_URL: setting },
    },
    trust: /^(dev|alpha)$/.test(environment)
      ? 'platform'
      : { certificate: certificate && `${files}/assets/cert/${certificate}` },
  })
  // Developers may let files answer in the place of the bank.
  const stored = environment !== 'prod' && new Preferences().read('IS_ENABLE_MOCK') === 'true'
  const journey = new VoskJourney(
    ground,
    {
      session,
      api: {
        endpoint: settings.BASE_URL,
        token: session.apiAuth,
        headers: () => ({
          'accept-Language': 'th',
          correlationId: crypto.randomUUID(),
          'wkr-channel': 'APP',
          tilesversion: session.tilesVersion || String(moduleVersion),
          'user-agent': session.userAgent,
        }),
        trust,
        timeout: 30_000,
        status: voskStatus,
        askFirst: stored ? answerFromFiles : undefined,
      },
      addresses: { logos: '', files: stored ? '' : settings.DRUMOVAT_BASE_URL },
    },
    environment,
  )
  const link = session.deepLinkURL
  if (environment !== 'prod' && link.startsWith('wkrvosk://debug/')) {
    void journey.navigator.push(VoskDebugLoginPage, {})
  } else void openLink(journey, link)
  return journey
}

/** Lines such as `BASE_URL=https://bank/`. */
function readLines(text: string) {
  return Object.fromEntries(
    text.split(/\r?\n/).flatMap((line) => {
      const [, name, value] = /^\s*(\w+)\s*=\s*(.*?)\s*$/.exec(line) ?? []
      return name ? [[name, value]] : []
    }),
  )
}

/** No customer needs its code, and no start waits for it. */
async function answerFromFiles(questions: Question[]) {
  return (await import('./mock/answerFromFiles')).answerFromFiles(questions)
}
