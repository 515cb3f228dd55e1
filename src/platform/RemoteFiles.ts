import { HostError } from './bridge'
import type { HttpReply, Platform, Trust } from './platform'

/** How long a document may take, in milliseconds: it may be long, and the line slow. */
export const documentTime = 180_000

/** Pictures and documents from the bank's asset addresses, fetched by the host since the page has no network. */
export class RemoteFiles {
  private readonly pictures = new Map<string, Promise<string>>()

  /** `readCertificate` gives what is trusted here beside the phone's own trust, if anything. */
  constructor(
    private readonly platform: Platform,
    private readonly readCertificate: () => Promise<string | undefined>,
  ) {}

  async read(url: string, timeout = 60_000): Promise<HttpReply<Uint8Array<ArrayBuffer>>> {
    const get = (trust: Trust) =>
      this.platform.http({ url, method: 'GET', headers: {}, trust, timeout }, 'bytes')
    try {
      return await get('platform')
    } catch (error) {
      const distrusted = error instanceof HostError && error.code === 'certificate'
      const certificate = distrusted && (await this.readCertificate())
      if (!certificate) throw error
      return get([certificate])
    }
  }

  /** The document at an address; nothing when there is none to be had. */
  async find(url: string) {
    if (!url.startsWith('https://')) return
    const file = await this.read(url, documentTime).catch(() => undefined)
    return file?.status === 200 ? file.body : undefined
  }

  /** A remote picture as an address that holds it; rejects when there is no such picture. */
  picture(url: string) {
    const known = this.pictures.get(url)
    if (known) return known
    const picture = this.read(url).then(({ status, headers, body }) => {
      if (status !== 200) throw new Error(`picture answered ${status}`)
      const type = Object.entries(headers).find(([name]) => /^content-type$/i.test(name))?.[1]
      return `data:${type};base64,${writeBase64(body)}`
    })
    this.pictures.set(url, picture)
    // On a bad line the next try may bring it.
    picture.catch(() => this.pictures.delete(url))
    return picture
  }
}

function writeBase64(bytes: Uint8Array & { toBase64?(): string }) {
  // Web views from 140 on do it by themselves, and a tenth of the start is saved.
  if (bytes.toBase64) return bytes.toBase64()
  let text = ''
  for (let start = 0; start < bytes.length; start += 8192) {
    // To spread the bytes takes seven times as long, and the phone stands still meanwhile.
    text += Reflect.apply(String.fromCharCode, null, bytes.slice(start, start + 8192))
  }
  return btoa(text)
}
