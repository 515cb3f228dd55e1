import { keepFile } from '../dev/bank/trial'
import { Api } from '../src/api/api'
import type { FileArgument } from '../src/api/operation'
import { usualStatus } from '../src/api/status'
import { Bridge, type HostApp } from '../src/platform/bridge'
import { Log } from '../src/platform/log'
import { hostChannel, Platform } from '../src/platform/platform'

/** Runs in the phone in the place of the module: only the way to the host and to the bank, without a page. */
const bridge = new Bridge(Object(window).hostApp as HostApp)
const platform = new Platform(bridge)
const host = bridge.channel(hostChannel('vosk'))
const session = await new Promise<Record<string, unknown>>((resolve) => {
  host.handle('passData', resolve)
  platform.ready()
})
const { address } = await (await fetch('/phone/bank')).json()
const api = new Api(platform, new Log(host, 'test', true), {
  endpoint: `${address}trial`,
  token: String(session.apiAuth),
  trust: 'platform',
  timeout: 10_000,
  status: usualStatus,
})

const bareModule = {
  platform,
  keep: (folder: string, document: FileArgument) => api.call(keepFile, { folder, document }),
}
export type BareModule = typeof bareModule
Object.assign(window, bareModule)
