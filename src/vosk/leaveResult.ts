import { goHome } from './goHome'
import { received } from './received'
import type { VoskJourney } from './VoskJourney'

/** Leaves what became of something that was sent. Whoever hasn't read it yet is told what counts. */
export async function leaveResult(journey: VoskJourney, answer: unknown, words = received) {
  if (!answer) await journey.tell(words)
  goHome(journey)
}
