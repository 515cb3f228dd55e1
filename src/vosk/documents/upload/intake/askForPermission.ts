import type { Popup } from '../../../../ui/Overlay'
import { galleryQuestion } from '../../../parts/saveToGallery'
import type { VoskJourney } from '../../../VoskJourney'

/** Leads to the app's settings, where alone the customer can allow what they refused. */
export async function askForPermission(
  { overlay, platform }: VoskJourney,
  question: Popup = galleryQuestion,
) {
  if ((await overlay.ask(question)) !== 'primary') return
  await platform.openSettings().catch(() => undefined)
}
