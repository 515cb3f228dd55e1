import { hostChannel, type Platform } from '../platform/platform'
import { journeys, type Start } from './journeys'

/** Passes on each hand-off of the host, which starts its journey afresh. */
export function hearHandOffs({ bridge }: Platform, begin: (start: Start) => void) {
  for (const name of ['tovex', 'vosk', 'qmt'] as const) {
    bridge.channel(hostChannel(name)).handle('passData', (args) => begin(journeys[name](args)))
  }
}
