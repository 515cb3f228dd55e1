import { signal } from '@preact/signals'
import { type Arguments, type Bridge, type Channel, HostError } from './bridge'

/** `platform` is the phone's own trust; a list of PEM texts alone is trusted, an empty one trusts nobody. */
export type Trust = 'platform' | string[]

/** A part of a form: a text, or a file. */
type FormPart =
  | { name: string; value: string }
  | { name: string; fileName: string; contentType: string; bytes: Uint8Array }

export interface PickedFile {
  /** What the host calls the file. */
  file: string
  name: string
  /** In bytes. */
  size: number
}

/** `denied` may be asked again; with `settings` only the app's settings help. */
export type Permission = 'granted' | 'denied' | 'settings'

export interface HttpRequest {
  url: string
  method: 'GET' | 'POST'
  headers: Record<string, string>
  body?: string
  /** In the place of a body. */
  form?: FormPart[]
  trust: Trust
  /** In milliseconds. */
  timeout: number
}

export interface HttpReply<Body> {
  status: number
  headers: Record<string, string>
  body: Body
}

/** The channels that carry sessions and services have one first name, agreed with the host at the build. */
export function hostChannel(name: 'tovex' | 'vosk' | 'qmt' | 'platform') {
  return `${import.meta.env.VITE_HOST_CHANNEL}/${name}`
}

/** What the module asks of the phone because a page can't do it. */
export class Platform {
  /** Whether the customer has the module in front of them. */
  readonly state = signal<'resumed' | 'inactive' | 'paused'>('resumed')
  private readonly channel: Channel
  private useBack?: () => void
  /** What was last handed to another app, when, and whether one opened it. */
  private opened = { url: '', time: 0, answer: Promise.resolve(false) }

  constructor(readonly bridge: Bridge) {
    this.channel = bridge.channel(hostChannel('platform'))
    this.channel.handle('lifecycle', ({ state }) => {
      this.state.value = state as typeof this.state.value
    })
    this.channel.handle('back', () => {
      this.useBack?.()
      return this.useBack !== undefined
    })
  }

  /** Tells the host that hand-offs are heard. */
  ready() {
    this.tell('ready')
  }

  http(request: HttpRequest, as: 'text'): Promise<HttpReply<string>>
  http(request: HttpRequest, as: 'bytes'): Promise<HttpReply<Uint8Array<ArrayBuffer>>>
  async http(request: HttpRequest, as: 'text' | 'bytes') {
    if (!request.url.startsWith('https://')) throw new HostError('connection')
    const reply = await this.within(request.timeout, 'http', { ...request, as })
    // A host that has no answer may have sent the request.
    if (!reply) throw new HostError('connection')
    return reply
  }

  /** Whether money is drawn a second time hangs on what is read here: it may take long. */
  async secureRead(key: string) {
    return (await this.within(30_000, 'secureRead', { key })) as string | null
  }

  async secureWrite(key: string, value: string | null) {
    await this.within(10_000, 'secureWrite', { key, value })
  }

  /** Calls a host that may fall silent, which must not hold the customer. */
  private async within(time: number, method: string, args: Arguments) {
    let clock: ReturnType<typeof setTimeout> | undefined
    const late = new Promise<never>((_resolve, reject) => {
      clock = setTimeout(() => reject(new HostError('timeout')), time)
    })
    try {
      return await Promise.race([this.channel.call(method, args), late])
    } finally {
      clearTimeout(clock)
    }
  }

  /**
   * Hands an address to another app; true when one opened it. The second of two quick taps comes before that app, and
   * opens nothing more.
   */
  openLink(url: string) {
    const time = performance.now()
    if (url !== this.opened.url || time > this.opened.time + 1000) {
      const answer = this.channel.call('openLink', { url }).then(Boolean, () => false)
      this.opened = { url, time, answer }
    }
    return this.opened.answer
  }

  /** Whether files may be used; `ask` lets the host ask the customer now. */
  async permission(name: 'photos' | 'camera', ask: boolean) {
    return (await this.channel.call('permission', { name, ask })) as Permission
  }

  /** Resolves when the customer is back from the app's settings. */
  async openSettings() {
    await this.channel.call('openSettings')
  }

  /**
   * What the customer photographs or chooses; nothing when they choose none. A host may offer other `types`
   * all the same.
   */
  async pickFiles(
    from: 'camera' | 'gallery' | 'files',
    several: boolean,
    types: readonly string[],
  ) {
    const picked = await this.channel.call('pickFiles', { from, several, types })
    return (picked ?? []) as PickedFile[]
  }

  async readFile(file: string) {
    return (await this.channel.call('readFile', { file })) as Uint8Array<ArrayBuffer>
  }

  /** True when the phone has stored the file. */
  async saveFile(to: 'gallery' | 'downloads', name: string, type: string, bytes: Uint8Array) {
    return Boolean(await this.channel.call('saveFile', { to, name, type, bytes }))
  }

  /** Resolves when the customer has closed the sheet of apps. */
  async shareFile(type: string, bytes: Uint8Array) {
    await this.channel.call('shareFile', { type, bytes })
  }

  /** Gives the screen back to the host. */
  close() {
    this.tell('close')
  }

  /** A host that refuses can't be helped from here. */
  private tell(method: string) {
    this.channel.call(method).catch(() => undefined)
  }

  /** Runs `use` at each back gesture. Without a journey the host leaves by itself. */
  onBack(use: () => void) {
    this.useBack = use
    return () => {
      if (this.useBack === use) this.useBack = undefined
    }
  }
}
