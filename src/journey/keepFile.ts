import type { Popup } from '../ui/Overlay'
import type { Journey } from './Journey'
import { storeFile } from './storeFile'

export interface Permission {
  /** Asks, where the phone does so no more, whether files may be kept. Its first button leads to the settings. */
  question: Popup
  /** Asks it of a customer who has just refused, too. */
  insists?: boolean
}

/**
 * Puts a file on the phone, and hands back how it went: `settings` when the customer was led there. Back from
 * there they save again.
 */
export async function keepFile(
  journey: Journey,
  to: Parameters<typeof storeFile>[1],
  make: Parameters<typeof storeFile>[2],
  { question, insists }: Permission,
) {
  const { platform, overlay } = journey
  const outcome = await storeFile(journey, to, make)
  if (outcome !== 'settings' && !(insists && outcome === 'denied')) return outcome

  if ((await overlay.ask(question)) !== 'primary') return 'denied'
  return platform.openSettings().then(
    () => 'settings' as const,
    () => 'failed' as const,
  )
}
