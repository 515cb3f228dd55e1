import type { Channel } from './bridge'
import type { Log } from './log'

/** The host's PIN page may take its time, but a host that never answers must not hold the customer. */
const patience = 3 * 60_000

/** Asks the host for its PIN login. Resolves with the new token, or with nothing when the login was refused. */
export function requestLogin(channel: Channel, log: Log): Promise<string | undefined> {
  return new Promise((resolve) => {
    const end = (token?: string) => {
      clearTimeout(clock)
      stopListening()
      resolve(token)
    }
    const clock = setTimeout(end, patience)
    const stopListening = channel.handle('loginStatusEvent', ({ loginStatus, apiAuth }) => {
      end(loginStatus === true && typeof apiAuth === 'string' && apiAuth ? apiAuth : undefined)
    })
    channel.call('pelliqaLoginEvent').catch((error) => {
      log.error('Could not navigate to Pelliqa PIN login screen.', String(error))
      end()
    })
  })
}
