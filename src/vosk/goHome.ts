import { VoskLandingPage } from './doors'
import type { VoskJourney } from './VoskJourney'

/** Leaves all pages for the landing. */
export function goHome({ navigator }: VoskJourney) {
  void navigator.reset(VoskLandingPage, {})
}
