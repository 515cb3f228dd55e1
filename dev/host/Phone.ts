import { signal } from '@preact/signals'
import type { HttpRequest } from '../../src/platform/platform'
import { ChatStore } from './ChatStore'
import { type Call, HostSide } from './HostSide'
import { type PermissionName, Permissions } from './Permissions'
import { PhoneFiles } from './PhoneFiles'
import type { Ask, Sheet } from './Sheet'
import { settings } from './settings'

export type Journey = 'tovex' | 'vosk' | 'qmt'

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
  private side?: HostSide
  private module?: Window

  /** `opened` runs when a module says that it hears hand-offs. */
  constructor(private readonly opened: (module: Window) => void) {}

  /** Whether the module waits for no answer. */
  get idle() {
    return this.calls.value.every(({ from, method, answer }) => {
      return answer || from === 'host' || method !== 'http'
    })
  }

  connect(module: Window) {
    this.calls.value = []
    this.over.value = undefined
    this.sheet.value = undefined
    this.side = new HostSide(
      (call) => {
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

  handOver(journey: Journey, session: Record<string, unknown>) {
    this.customer = String(session.userId)
    this.over.value = undefined
    this.messages.value = []
    return this.call(journey, 'passData', session)
  }

  back() {
    return this.call('platform', 'back')
  }

  async leave() {
    await this.setState('inactive')
    await this.setState('paused')
    this.over.value = 'another app'
  }

  async comeBack() {
    this.over.value = undefined
    await this.setState('resumed')
  }

  private setState(state: 'resumed' | 'inactive' | 'paused') {
    return this.call('platform', 'lifecycle', { state })
  }

  private async answer(name: string, method: string, args: Record<string, unknown>) {
    if (method === 'firebaseEvent' || method === 'reportException') return null
    if (method === 'pelliqaLoginEvent') return this.askForPin(name)
    if (Object.hasOwn(this.chat.methods, method)) return this.chat.methods[method]?.(args, name)
    if (name !== channel('platform')) {
      this.over.value = `the host's page for ${method}`
      return null
    }
    switch (method) {
      case 'ready':
        if (this.module) this.opened(this.module)
        return null
      case 'http':
        return this.http(args as unknown as HttpArguments)
      case 'secureRead':
      case 'secureWrite': {
        const answer = await fetch('/phone/store', { method: 'POST', body: JSON.stringify(args) })
        return method === 'secureRead' ? answer.json() : null
      }
      case 'openLink':
        this.over.value = String(args.url)
        return true
      case 'close':
        this.over.value = 'the host: the module closed itself'
        return null
      case 'permission': {
        const name = args.name as PermissionName
        return args.ask ? this.permissions.request(name) : settings.value[name]
      }
      case 'openSettings':
        return this.permissions.openSettings()
      case 'pickFiles':
        return this.files.pick(args.from as 'gallery', Boolean(args.several))
      case 'readFile':
        return this.files.read(String(args.file))
      case 'saveFile':
        return this.files.save(String(args.to), String(args.name), args.bytes as ArrayBuffer)
      case 'shareFile':
        return this.files.share(String(args.type), args.bytes as ArrayBuffer, args.name as string)
      default:
        throw 'notImplemented'
    }
  }

  private readonly ask: Ask = async (title, choices, view) => {
    void this.setState('inactive')
    const choice = await new Promise<(typeof choices)[number]>((choose) => {
      this.sheet.value = { title, choices, view: view?.(choose), choose: choose as Sheet['choose'] }
    })
    this.sheet.value = undefined
    void this.setState('resumed')
    return choice
  }

  private readonly permissions = new Permissions(this.ask)
  private readonly files = new PhoneFiles(this.ask, this.permissions)

  private async askForPin(name: string) {
    const outcome = await this.ask('PIN login', ['accept', 'refuse', 'silence', 'fail'])
    if (outcome === 'fail') throw 'failed'
    if (outcome === 'silence') return null
    const apiAuth = `token of ${this.customer} after PIN ${crypto.randomUUID()}`
    const accepted = { loginStatus: true, apiAuth }
    setTimeout(() => {
      void this.side?.call(
        name,
        'loginStatusEvent',
        outcome === 'accept' ? accepted : { loginStatus: false },
      )
    })
    return null
  }

  private async http({ as, body, form, ...request }: HttpArguments) {
    if (this.offline.value) throw 'offline'
    const data = form && new FormData()
    for (const { name, value, fileName, contentType: type, bytes } of form ?? []) {
      if (bytes) data?.append(name, new Blob([bytes], { type }), fileName)
      else data?.append(name, value ?? '')
    }
    const answer = await fetch('/phone/http', {
      method: 'POST',
      headers: { 'x-request': encodeURIComponent(JSON.stringify(request)) },
      body: data ?? body ?? '',
    })
    if (!answer.ok) throw await answer.text()
    const { status, headers } = JSON.parse(decodeURIComponent(answer.headers.get('x-reply') ?? ''))
    return { status, headers, body: await (as === 'text' ? answer.text() : answer.arrayBuffer()) }
  }
}
