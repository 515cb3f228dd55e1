import { HostError } from './bridge'
import type { HttpReply, Platform, Trust } from './platform'

/** Pictures and documents from the bank's asset addresses, fetched by the host since the page has no network. */
export class RemoteFiles {
  private readonly pictures = new Map<string, Promise<string>>()

  /** `certificate` is trusted here beside the phone's own trust. */
  constructor(
    private readonly platform: Platform,
    private readonly certificate?: string,
  ) {}

  async read(url: string): Promise<HttpReply<Uint8Array<ArrayBuffer>>> {
    const get = (trust: Trust) =>
      this.platform.http({ url, method: 'GET', headers: {}, trust, timeout: 60_000 }, 'bytes')
    try {
      return await get('platform')
    } catch (error) {
      const distrusted = error instanceof HostError && error.code === 'certificate'
      if (!distrusted || !this.certificate) throw error
      return get([this.certificate])
    }
  }

  /** The address within the page of a remote picture; rejects when there is no such picture. */
  picture(url: string) {
    const known = this.pictures.get(url)
    if (known) return known
    const picture = this.read(url).then(({ status, headers, body }) => {
      if (status !== 200) throw new Error(`picture answered ${status}`)
      return URL.createObjectURL(new Blob([body], { type: headers['content-type'] }))
    })
    this.pictures.set(url, picture)
    return picture
  }

  end() {
    for (const picture of this.pictures.values()) {
      picture.then(URL.revokeObjectURL, () => undefined)
    }
  }
}
