import type { Popup } from '../ui/Overlay'
import type { Journey } from './Journey'
import { storeFile } from './storeFile'

interface Saving {
  /** What the file's name begins with. */
  name: string
  /** Asks, where the phone does so no more, whether the gallery may be used. Its first button leads to the settings. */
  question: Popup
  /** Asks it of a customer who has just refused, too. */
  insists?: boolean
}

/**
 * Puts a picture into the phone's gallery, and hands back how it went: `settings` when the customer was led there.
 * Back from there they save again.
 */
export async function savePicture(
  journey: Journey,
  take: () => Promise<Uint8Array>,
  { name, question, insists }: Saving,
) {
  const { platform, overlay } = journey
  const outcome = await storeFile(journey, 'gallery', async () => {
    const bytes = await take()
    const type = bytes[0] === 0xff ? 'jpeg' : 'png'
    return { name: `${name}${Date.now()}.${type}`, type: `image/${type}`, bytes }
  })
  if (outcome !== 'settings' && !(insists && outcome === 'denied')) return outcome

  if ((await overlay.ask(question)) !== 'primary') return 'denied'
  return platform.openSettings().then(
    () => 'settings' as const,
    () => 'failed' as const,
  )
}
