/*
 * Handles, in Node, the requests that the page makes to its phone. One handler forwards a call to
 * the bank and wraps the answer, one writes a file to disk, and one reads or changes a small JSON
 * store. They share no state but the constructor's values and the folder on disk. Details travel
 * percent-encoded in headers where the body is needed for raw bytes.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { request as open } from 'node:https'
import { basename } from 'node:path'
import { buffer, json } from 'node:stream/consumers'
import type { Trust } from '../../src/platform/platform'

interface PhoneRequest {
  url: string
  method: string
  headers: Record<string, string>
  trust: Trust
  timeout: number
}

/** What a page can't do for the module: choose whom to trust, and keep things safe. */
export class PhoneService {
  constructor(
    private readonly bankAddresses: string[],
    /** What this phone trusts by itself. */
    private readonly authority: string,
    /** Where it keeps what it stores. */
    private readonly folder: string,
  ) {}

  /** Sends a request to the bank and to nobody else. */
  async http(request: IncomingMessage, response: ServerResponse) {
    const asked: PhoneRequest = JSON.parse(decodeURIComponent(String(request.headers['x-request'])))
    // An origin has no trailing slash and drops a default port, so an entry of `bankAddresses`
    // matches only if it ends in a slash, has no path and leaves such a port out.
    if (!this.bankAddresses.includes(`${new URL(asked.url).origin}/`)) {
      return response.writeHead(502).end('connection')
    }
    const contentType = request.headers['content-type'] ?? ''
    // The incoming type names the boundary that divides this very body, so it has to replace the
    // one asked for.
    const headers = contentType.startsWith('multipart/')
      ? { ...asked.headers, 'content-type': contentType }
      : asked.headers
    // Node takes `ca` in place of its own list of authorities, not in addition to it.
    const ca = asked.trust === 'platform' ? [this.authority] : asked.trust
    const { url, method } = asked
    // The clock starts before the body is read, so a slow upload from the page uses up the same
    // time.
    const signal = AbortSignal.timeout(asked.timeout)
    const content = await buffer(request)
    try {
      const answer = await new Promise<IncomingMessage>((resolve, reject) => {
        open(url, { method, headers, ca, signal }, resolve).on('error', reject).end(content)
      })
      const body = await buffer(answer)
      const reply = JSON.stringify({ status: answer.statusCode, headers: answer.headers })
      // The outer status is 200 whatever the bank answered; its own status, say 404, is inside
      // `x-reply`. A 502 thus means that no complete answer came.
      response.writeHead(200, { 'x-reply': encodeURIComponent(reply) }).end(body)
    } catch (error) {
      // DEPTH_ZERO_SELF_SIGNED_CERT matches, ECONNREFUSED doesn't. An abort also arrives here as
      // an error, which is why the signal is asked first.
      const distrusted = /CERT|SIGNED|VERIFY/.test((error as NodeJS.ErrnoException).code ?? '')
      const failure = signal.aborted ? 'timeout' : distrusted ? 'certificate' : 'connection'
      response.writeHead(502).end(failure)
    }
  }

  /** Puts a file into the gallery or among the downloads, where a person or a test finds it. */
  async save(request: IncomingMessage, response: ServerResponse) {
    const { to, name } = JSON.parse(decodeURIComponent(String(request.headers['x-file'])))
    const folder = `${this.folder}/phone/${to === 'gallery' ? to : 'downloads'}`
    mkdirSync(folder, { recursive: true })
    // Only the last part of the name counts: a/b.pdf is written as b.pdf, over any earlier file so
    // named.
    writeFileSync(`${folder}/${basename(name)}`, await buffer(request))
    response.end()
  }

  async store(request: IncomingMessage, response: ServerResponse) {
    const file = `${this.folder}/secure-store.json`
    const values = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {}
    const { key, value } = (await json(request)) as { key: string; value?: string | null }
    if (value !== undefined) {
      // A missing value only reads. Null becomes undefined, which JSON.stringify leaves out, so
      // the key is deleted.
      values[key] = value ?? undefined
      // The mode takes effect only when the file is created.
      writeFileSync(file, JSON.stringify(values, null, 2), { mode: 0o600 })
    }
    response.end(JSON.stringify(values[key] ?? null))
  }
}
