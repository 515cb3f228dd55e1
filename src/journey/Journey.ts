import type { Context } from 'preact'
import { Api, type ApiSettings } from '../api/api'
import type { Failure, Status } from '../api/readReply'
import { Analytics } from '../platform/analytics'
import type { Arguments, Channel } from '../platform/bridge'
import type { Log } from '../platform/log'
import type { Platform } from '../platform/platform'
import type { RemoteFiles } from '../platform/RemoteFiles'
import { Navigator } from '../ui/Navigator'
import { Overlay } from '../ui/Overlay'
import { type Surroundings, SurroundingsContext } from '../ui/surroundings'
import { Sender } from './Sender'

/** The host's own first page. */
export const hostHome = 'dizavavuzi://lifestylelanding'

export interface Words {
  title: string
  description: string
}

/** The page keys of a popup that tells something. */
export interface PopupKeys {
  title: string
  description: string
  button: string
}

/** Why something failed: the bank's words, or the kind of failure that kept it from answering. */
export interface Unanswered {
  refused?: Status
  failed?: Failure
}

/** The journey that the host handed over last. */
const latest = new WeakMap<Platform, Journey>()

/** What may be left for: the web, the host's pages, and the bank's own loans, which the host opens here. */
const outside = /^(https|dizavavuzi|radezi|wkrvosk):/i

/** What a journey is, apart from its pages. */
export interface JourneySettings<Session> {
  /** What the host handed over. */
  session: Session
  /** Who the customer is, where the host names them. */
  customer?: string
  api: ApiSettings
  /** What stands in front of a path: to a bank's logo, and to the journey's own pictures and documents. */
  addresses: { logos: string; files: string }
  /** The class that carries the journey's looks. */
  theme: string
  /** Whether its popups are cards with whole buttons, in the place of a few words to press. */
  popupCards?: boolean
  /** Whether the back gesture takes a popup away, and leaves the page that asked. Otherwise only its buttons do. */
  leavablePopups?: boolean
  /** The channel of its analytics, and what each event says besides its own parameters. */
  analytics: { channel: string; always?(): Arguments }
  /** What the customer reads when the bank doesn't say why something failed. */
  failure: Words
}

/** Where a journey's start stands: the line to its host, its log, and the files of the bank. */
export interface Ground {
  platform: Platform
  /** The line on which the host handed the journey over. */
  host: Channel
  log: Log
  files: RemoteFiles
}

/** What every page of a journey stands on. */
export class Journey<Session = unknown> implements Surroundings {
  readonly overlay = new Overlay()
  readonly navigator = new Navigator(() => this.close())
  readonly platform: Platform
  readonly host: Channel
  readonly log: Log
  readonly files: RemoteFiles
  readonly api: Api
  readonly sender: Sender
  readonly analytics: Analytics
  /** What the customer has begun on each page. */
  private readonly begun = new Map<string, unknown>()
  private readonly stopHearingBack: () => void
  /** What the host was last told, and when. */
  private told = { method: '', time: 0 }

  constructor(
    { platform, host, log, files }: Ground,
    readonly settings: JourneySettings<Session>,
  ) {
    this.platform = platform
    this.host = host
    this.log = log
    this.files = files
    this.api = new Api(platform, log, settings.api)
    const { channel, always } = settings.analytics
    this.analytics = new Analytics(platform.bridge.channel(channel), log, always)
    this.stopHearingBack = platform.onBack(() => this.back())
    const before = latest.get(platform)
    this.sender = new Sender(this.api, before?.isOf(this) ? before.sender : undefined)
    latest.set(platform, this)
  }

  /** Whether both belong to one customer. Where the host doesn't name them, only the token tells. */
  private isOf({ settings, api }: Journey) {
    const { customer } = this.settings
    return customer && settings.customer
      ? customer === settings.customer
      : this.api.token === api.token
  }

  get session() {
    return this.settings.session
  }

  /** The host has handed over anew: what comes in late is no longer this customer's wish. */
  get ended() {
    return this.api.ended
  }

  /** The customer's gesture. What a press has sent isn't left, nor a question that needs an answer. */
  back() {
    const { overlay, navigator, settings } = this
    const popup = overlay.popup.value
    if (overlay.holds || overlay.stop()) return
    if (!popup) navigator.back()
    else if (popup.closable) overlay.skip()
    else if (settings.leavablePopups && !popup.stays && navigator.leavable) {
      navigator.back()
      // Only now: a page that asks the same before it's left says nothing new, and the customer stays.
      overlay.skip()
    }
  }

  /** Opens a page of the web in another app, and nothing else: an address in a text must not give the host orders. */
  async visit(address: string) {
    return /^https:/i.test(address) && this.platform.openLink(address)
  }

  /** Hands the customer to the host, or to the web. A link that nobody opens gives the screen back all the same. */
  async leave(link = hostHome) {
    if (!(outside.test(link) && (await this.platform.openLink(link)))) this.close()
  }

  /** Gives the screen back, unless the next journey has it already. */
  close() {
    if (!this.ended) this.platform.close()
  }

  /**
   * Goes on with what the customer has told on a page when they were there before, as long as the module is open.
   * `page` also names what the page is about, where there may be several.
   */
  resume<Begun extends { resume(left: Begun): void }>(page: string, fresh: Begun) {
    const name = this.nameOf(page)
    const left = this.begun.get(name) as Begun | undefined
    if (left) fresh.resume(left)
    this.begun.set(name, fresh)
    return fresh
  }

  /** The page begins anew next time, with what the bank says. */
  forget(page: string) {
    this.begun.delete(this.nameOf(page))
  }

  protected nameOf(page: string) {
    return page
  }

  /** Resolves when the customer has read it. Some journeys have page keys for the button alone. */
  tell(words: Words, keys?: string | PopupKeys) {
    const { button, ...others } = typeof keys === 'object' ? keys : { button: keys }
    return this.overlay.ask({ ...words, keys: others, primary: { label: 'ตกลง', key: button } })
  }

  /** Why something failed, in the bank's words when it gave some. */
  wordsFor({ refused }: Unanswered): Words {
    if (!refused?.head) return this.settings.failure
    return { title: refused.head, description: refused.desc }
  }

  /** Tells the customer why something failed. */
  explain(reply: Unanswered, keys?: string | PopupKeys) {
    return this.tell(this.wordsFor(reply), keys)
  }

  /**
   * Asks the host to do something; the journey goes on without its answer. What isn't known is named as null. The
   * second of two quick taps comes before the host has opened its page, and asks for no other one.
   */
  tellHost(method: string, args: Arguments, failure = 'Error while doing method.') {
    const { told } = this
    this.told = { method, time: performance.now() }
    if (method === told.method && this.told.time - told.time < 1000) return
    const named = Object.entries(args).map(([name, value]) => [name, value ?? null])
    this.host
      .call(method, Object.fromEntries(named))
      .catch((error) => this.log.error(failure, String(error)))
  }

  /** Lets go of what the journey holds outside its pages. */
  end() {
    this.api.end()
    this.stopHearingBack()
  }
}

/** The journey around a page, which knows more of it than the parts of every page. */
export const JourneyContext = SurroundingsContext as Context<Journey | undefined>
