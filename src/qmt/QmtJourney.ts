import type { Api } from '../api/api'
import { Analytics } from '../platform/analytics'
import type { Arguments, Channel } from '../platform/bridge'
import type { Log } from '../platform/log'
import type { Platform } from '../platform/platform'
import type { RemoteFiles } from '../platform/RemoteFiles'
import type { Session } from '../platform/session'
import type { Journey } from '../ui/journey'
import { Navigator } from '../ui/Navigator'
import { Overlay } from '../ui/Overlay'
import type { StatementSettings } from './settings'
import css from './theme.module.css'

export const hostHome = 'dizavavuzi://lifestylelanding'

/** What the pages of the statement journey stand on. */
export class QmtJourney implements Journey {
  readonly theme = css.theme ?? ''
  readonly overlay = new Overlay()
  readonly navigator = new Navigator(() => this.close())
  readonly analytics: Analytics
  private readonly stopHearingBack: () => void

  constructor(
    readonly platform: Platform,
    /** The line on which the host handed the journey over. */
    readonly host: Channel,
    readonly log: Log,
    readonly api: Api,
    readonly files: RemoteFiles,
    readonly session: Session,
    /** What stands in front of a path: to a bank's logo, and to the journey's own pictures and documents. */
    readonly addresses: { logos: string; files: string },
    readonly settings: StatementSettings,
  ) {
    this.analytics = new Analytics(platform.bridge.channel('channel.analytics/firebase/qmt'), log)
    this.stopHearingBack = platform.onBack(
      // What lies above the pages isn't left by a gesture.
      () => this.overlay.covers || this.navigator.back(),
    )
  }

  /** Hands the customer to the host or the web. A link that nobody opens gives the screen back all the same. */
  async leave(link?: string) {
    if (!(await this.visit(link ?? hostHome))) this.close()
  }

  /** Opens a link in another app. Links come in replies, so only the web's and the host's are opened. */
  async visit(link: string) {
    return /^(https|dizavavuzi):/i.test(link) && this.platform.openLink(link)
  }

  close() {
    this.platform.close()
  }

  /** Asks the host to do something; the journey goes on without its answer. */
  tellHost(method: string, args: Arguments) {
    this.host
      .call(method, args)
      .catch((error) => this.log.error('Error while doing method.', String(error)))
  }

  end() {
    this.stopHearingBack()
  }
}
