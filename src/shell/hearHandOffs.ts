import { stopStarting } from '../journey/layGround'
import { hostChannel, type Platform } from '../platform/platform'
import { journeys, type Start } from './journeys'

/**
 * Passes on each hand-off of the host, which starts its journey afresh. One that can't be read fails to start:
 * the customer before it is gone, and the next one reads why nothing comes.
 */
export function hearHandOffs({ bridge }: Platform, begin: (start: Start) => void) {
  for (const name of ['tovex', 'vosk', 'qmt'] as const) {
    const channel = bridge.channel(hostChannel(name))
    channel.handle('passData', (args) => {
      try {
        begin(journeys[name](args))
      } catch (error) {
        stopStarting()
        begin(() => Promise.reject(error))
        throw error
      }
    })
    // A login's outcome may come when none is open.
    channel.handle('loginStatusEvent', () => null)
  }
}
