import type { Journey } from './Journey'
import { outlastTwoTaps } from './outlastTwoTaps'

/**
 * Puts a file where the customer finds it on their phone. It's made once they allow that. Who waits no longer for the
 * phone stays on the page: then nothing comes back.
 */
export async function storeFile(
  journey: Journey,
  to: 'gallery' | 'downloads',
  make: () => Promise<{ name: string; type: string; bytes: Uint8Array }>,
) {
  const { platform, overlay, log } = journey
  const store = async () => {
    const permission = await platform.permission('photos', true)
    if (permission !== 'granted') return permission ?? 'failed'
    const { name, type, bytes } = await make()
    // The next customer has no use for it.
    const stored = !journey.ended && (await platform.saveFile(to, name, type, bytes))
    return stored ? 'saved' : 'failed'
  }
  const outcome = store().catch((error) => {
    log.error('Error while saving a file.', String(error))
    return 'failed' as const
  })
  const ended = await overlay.patiently(outlastTwoTaps(outcome))
  return ended ?? new Promise<never>(() => undefined)
}
