import { requestAnswer } from '../../../../platform/requestAnswer'
import type { VoskJourney } from '../../../VoskJourney'

/** The host's answers to the two wishes. */
const answers = {
  requestLocationPermission: 'requestPermissionStatus',
  getLocation: 'getLocationStatus',
}

/** Asks the host about the phone's position; nothing when it doesn't say. */
export async function askLocation(
  { platform, host, log }: VoskJourney,
  wish: keyof typeof answers,
) {
  try {
    const { answered, overdue } = requestAnswer(platform, host, {
      method: 'locationServiceEvent',
      args: wish,
      answer: answers[wish],
      read: (told) => told,
      // A phone may have to look for itself first.
      patience: { atFirst: 30_000, afterReturn: 30_000 },
    })
    return await Promise.race([answered, overdue])
  } catch (error) {
    log.error('Error on get location: ', String(error))
    return undefined
  }
}
