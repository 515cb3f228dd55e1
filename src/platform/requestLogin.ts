import type { Channel } from './bridge'
import type { Log } from './log'
import type { Platform } from './platform'
import { requestAnswer } from './requestAnswer'

/** Asks the host for its PIN login. Resolves with the new token, or with nothing when the login was refused. */
export async function requestLogin(platform: Platform, channel: Channel, log: Log) {
  try {
    const { loginStatus, apiAuth } =
      (await requestAnswer(platform, channel, {
        method: 'pelliqaLoginEvent',
        answer: 'loginStatusEvent',
        patience: { atFirst: 2 * 60_000, afterReturn: 5000 },
      })) ?? {}
    return loginStatus === true && typeof apiAuth === 'string' && apiAuth ? apiAuth : undefined
  } catch (error) {
    log.error('Could not navigate to Pelliqa PIN login screen.', String(error))
    return undefined
  }
}
