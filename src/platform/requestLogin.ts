import type { Channel } from './bridge'
import type { Log } from './log'
import type { Platform } from './platform'

/** A host that never answers must not hold the customer. Back from its PIN page, the answer can't be far. */
const patience = { atFirst: 2 * 60_000, afterReturn: 5000 }

/** Asks the host for its PIN login. Resolves with the new token, or with nothing when the login was refused. */
export function requestLogin(platform: Platform, channel: Channel, log: Log) {
  return new Promise<string | undefined>((resolve) => {
    const end = (token?: string) => {
      clearTimeout(clock)
      stopWatching()
      stopListening()
      resolve(token)
    }
    const stopListening = channel.handle('loginStatusEvent', ({ loginStatus, apiAuth }) => {
      end(loginStatus === true && typeof apiAuth === 'string' && apiAuth ? apiAuth : undefined)
    })
    let clock = setTimeout(end, patience.atFirst)
    let away = false
    const stopWatching = platform.state.subscribe((state) => {
      if (state !== 'resumed') away = true
      if (!away) return
      clearTimeout(clock)
      if (state === 'resumed') clock = setTimeout(end, patience.afterReturn)
    })
    channel.call('pelliqaLoginEvent').catch((error) => {
      log.error('Could not navigate to Pelliqa PIN login screen.', String(error))
      end()
    })
  })
}
