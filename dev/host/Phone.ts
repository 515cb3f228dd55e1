/*
 * Plays the app that hosts the module: it answers the module's calls and makes calls of its own,
 * such as hand-offs, gestures and lifecycle changes. connect must come first, as it creates the
 * line that both directions use. Calls from the module are looked up in methods, and some of them
 * open a sheet, where a tester chooses in the customer's place. HTTP requests and the secure store
 * go through the page's own server. What the screen shows of the phone is kept in signals.
 */
import { signal } from '@preact/signals'
import type { HttpRequest } from '../../src/platform/platform'
import { ChatStore } from './ChatStore'
import { type Call, HostSide } from './HostSide'
import { type PermissionName, Permissions } from './Permissions'
import { PhoneFiles, type PickFiles } from './PhoneFiles'
import type { Ask, Sheet } from './Sheet'
import { settings } from './settings'

export type Journey = 'tovex' | 'vosk' | 'qmt'

/**
 * The field named as tells how the answer's body is read; a form, when given, is sent instead of
 * the body.
 */
type HttpArguments = HttpRequest & {
  as: 'text' | 'bytes'
  form?: {
    name: string
    value?: string
    fileName?: string
    contentType?: string
    bytes?: ArrayBuffer
  }[]
}

/**
 * The name qmt gives channel.pelliqa/qmt.
 */
const channel = (name: string) => `channel.pelliqa/${name}`

/** The bank's app on a phone, as far as the module notices it. */
export class Phone {
  readonly calls = signal<Call[]>([])
  /** What lies over the module: another app, or the host's own pages. */
  readonly over = signal<string | undefined>(undefined)
  readonly sheet = signal<Sheet | undefined>(undefined)
  /** The text messages that came for the customer. */
  readonly messages = signal<string[]>([])
  readonly offline = signal(false)
  /** The home loan's chat, with its agents. */
  readonly chat = new ChatStore((channel, method, args) => this.side?.call(channel, method, args))
  /** Who has the phone in their hand. */
  customer = ''
  /**
   * Replaced at each connect. Before the first one, calls to the module do nothing and return
   * undefined.
   */
  private side?: HostSide
  module?: Window

  /** `opened` runs when a module says that it hears hand-offs. */
  constructor(private readonly opened: (module: Window) => void) {}

  /** Whether the module waits for no answer. */
  get idle() {
    // Only the module's own HTTP requests count. An open PIN sheet or a call that the host itself
    // made doesn't keep the phone busy.
    return this.calls.value.every(({ from, method, answer }) => {
      return answer || from === 'host' || method !== 'http'
    })
  }

  connect(module: Window) {
    // The new line numbers its calls from 1 again, so older entries would be taken for the new
    // ones.
    this.calls.value = []
    this.over.value = undefined
    this.sheet.value = undefined
    this.side = new HostSide(
      (call) => {
        // An answered call arrives again under the same id and takes the place of its first note.
        // Sorting keeps the order of starting: if call 2 is answered before call 1, 1 still stands
        // first.
        const calls = this.calls.value.filter(({ id }) => id !== call.id)
        this.calls.value = [...calls, call].sort((a, b) => a.id - b.id)
      },
      (name, method, args) => this.answer(name, method, args),
    )
    this.module = module
    Object.assign(module, { hostApp: this.side.hostApp })
  }

  /** Calls the module on one of the channels that it shares with its host. */
  call(name: Journey | 'platform', method: string, args?: Record<string, unknown>) {
    return this.side?.call(channel(name), method, args)
  }

  handOver(journey: Journey, customer: string, session: Record<string, unknown>) {
    this.customer = customer
    // Not awaited, yet the message goes out at once, so the module hears resumed before it gets
    // the new session.
    if (this.over.value) void this.comeBack()
    this.messages.value = []
    // Keeps the former customer's chat from calling into the new session.
    this.chat.endListening()
    return this.call(journey, 'passData', session)
  }

  back() {
    return this.call('platform', 'back')
  }

  async leave(page = 'another app') {
    // Each step waits for the module's answer, so it has handled inactive before paused, and both
    // before the page covers it.
    await this.setState('inactive')
    await this.setState('paused')
    this.over.value = page
  }

  async comeBack() {
    this.over.value = undefined
    await this.setState('resumed')
  }

  private setState(state: 'resumed' | 'inactive' | 'paused') {
    return this.call('platform', 'lifecycle', { state })
  }

  /** What the host answers. `docs/embedding.md` names the same methods; a test compares them. */
  readonly methods: Record<string, (args: never, channel: string) => unknown> = {
    // Runs with the window given to connect, not with one that the module names.
    ready: () => this.module && this.opened(this.module),
    http: (args: HttpArguments) => this.http(args),
    secureRead: (args: { key: string }) => this.store(args),
    // The braces drop the store's reply, so a write is answered with null, but only after it is
    // done.
    secureWrite: async (args: { key: string; value: string | null }) => {
      await this.store(args)
    },
    openLink: ({ url }: { url: string }) => {
      this.over.value = url
      return true
    },
    // Without ask the state is only looked up; with it the customer may see a sheet, and the
    // answer waits for them.
    permission: ({ name, ask }: { name: PermissionName; ask: boolean }) =>
      ask ? this.permissions.request(name) : settings.value[name],
    openSettings: () => this.permissions.openSettings(),
    pickFiles: (args: PickFiles) => this.files.pick(args),
    readFile: ({ file }: { file: string }) => this.files.read(file),
    saveFile: ({ to, name, bytes }: { to: string; name: string; bytes: ArrayBuffer }) =>
      this.files.save(to, name, bytes),
    shareFile: ({ type, bytes }: { type: string; bytes: ArrayBuffer }) =>
      this.files.share(type, bytes),
    close: () => {
      this.chat.endListening()
      this.over.value = 'the host: the module closed itself'
    },

    reportException: () => null,
    firebaseEvent: () => null,
    pelliqaLoginEvent: (_none, channel) => this.askForPin(channel),
    pelliqaNavigateToNdidInstructionNationalIdEvent: () => this.show('the national identity check'),
    pelliqaFindUsEvent: () => this.show('the branches near the customer'),
    corvaneBillPayment: () => this.show('the payment of the loan’s bill'),
    navigateToBillPayment: () => this.show('the payment of the bill that the loan is for'),
    // Answered at once, while the customer may still be deciding. The outcome follows as a call
    // from the host.
    locationServiceEvent: (wish: string, channel) => {
      void this.tellLocation(wish, channel)
    },
    ...this.chat.methods,
  }

  private answer(channel: string, method: string, args: Record<string, unknown>) {
    // Asks for an own key, so that inherited names such as toString don't pass for methods. The
    // thrown text reaches the module as the error's code.
    if (!Object.hasOwn(this.methods, method)) throw 'notImplemented'
    return this.methods[method]?.(args as never, channel)
  }

  /** One of the host's own pages, which lies over the module. */
  private show(page: string) {
    // The module's call is answered without waiting for it to react to inactive and paused.
    void this.leave(page)
  }

  /**
   * Reading and writing share one request. In JSON a missing value disappears while null stays, so
   * a read and the writing of null remain distinct.
   */
  private async store(args: { key: string; value?: string | null }) {
    const answer = await fetch('/phone/store', { method: 'POST', body: JSON.stringify(args) })
    return answer.json()
  }

  private readonly ask: Ask = async (title, choices, view) => {
    // The module is inactive while a sheet is open and hears resumed when it closes. Neither is
    // awaited, so the sheet opens even if the module never answers.
    void this.setState('inactive')
    const choice = await new Promise<(typeof choices)[number]>((choose) => {
      // The view gets the same choose function as the buttons, so it can close the sheet too.
      this.sheet.value = { title, choices, view: view?.(choose), choose: choose as Sheet['choose'] }
    })
    this.sheet.value = undefined
    void this.setState('resumed')
    return choice
  }

  /**
   * Fields are set in the order in which they stand, so ask has to come before these two. The
   * functions in methods may name them earlier, since they run only later. For the same reason
   * chat must stay above methods, which copies the chat's methods at once.
   */
  private readonly permissions = new Permissions(this.ask)
  private readonly files = new PhoneFiles(this.ask, this.permissions)

  /**
   * Fail gives the module an error, and silence an empty answer with nothing after it. Accept and
   * refuse also answer null and then report through loginStatusEvent on the channel that asked.
   */
  private async askForPin(name: string) {
    const outcome = await this.ask('PIN login', ['accept', 'refuse', 'silence', 'fail'])
    if (outcome === 'fail') throw 'failed'
    if (outcome === 'silence') return null
    // A new token at each login, so it can be told from the one before the PIN.
    const apiAuth = `token of ${this.customer} after PIN ${crypto.randomUUID()}`
    const accepted = { loginStatus: true, apiAuth }
    // A later turn, so the module has the answer to its request before the event comes.
    setTimeout(() => {
      void this.side?.call(
        name,
        'loginStatusEvent',
        outcome === 'accept' ? accepted : { loginStatus: false },
      )
    })
    return null
  }

  private async tellLocation(wish: string, channel: string) {
    const permission = await this.permissions.request('location')
    const isAccepted = permission === 'granted'
    if (wish === 'getLocation') {
      // False spreads to nothing: without permission only isSuccess: false is sent, with no
      // coordinates.
      const place = isAccepted && { latitude: 13.7563, longitude: 100.5018 }
      return this.side?.call(channel, 'getLocationStatus', { isSuccess: isAccepted, ...place })
    }
    // Any other wish is told the permission alone. shouldGoToSetting is true once the app may no
    // longer ask.
    return this.side?.call(channel, 'requestPermissionStatus', {
      isAccepted,
      locationServicesEnabled: true,
      shouldGoToSetting: permission === 'settings',
    })
  }

  private async http({ as, body, form, ...request }: HttpArguments) {
    if (this.offline.value) throw 'offline'
    await new Promise((resolve) => setTimeout(resolve, Number(settings.value.way)))
    const data = form && new FormData()
    // A part with bytes is sent as a file with its name and type, any other as plain text. Without
    // a form the loop has nothing to do, and data stays undefined.
    for (const { name, value, fileName, contentType: type, bytes } of form ?? []) {
      if (bytes) data?.append(name, new Blob([bytes], { type }), fileName)
      else data?.append(name, value ?? '')
    }
    // The request's details travel in a header, so the body can go through untouched, bytes
    // included. Headers can't carry Thai letters, hence the encoding. For a form the browser
    // itself adds the content type with its boundary.
    const answer = await fetch('/phone/http', {
      method: 'POST',
      headers: { 'x-request': encodeURIComponent(JSON.stringify(request)) },
      body: data ?? body ?? '',
    })
    // Fails only when the server on the way reports an error, whose text becomes the error code. A
    // status that arrives in x-reply, even 500, is handed to the module as a normal answer.
    if (!answer.ok) throw await answer.text()
    const { status, headers } = JSON.parse(decodeURIComponent(answer.headers.get('x-reply') ?? ''))
    return { status, headers, body: await (as === 'text' ? answer.text() : answer.arrayBuffer()) }
  }
}
