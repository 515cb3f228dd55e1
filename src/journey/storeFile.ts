import type { Journey } from './Journey'
import { outlastTwoTaps } from './outlastTwoTaps'

/** Puts a file where the customer finds it on their phone. It's made once they allow that. */
export async function storeFile(
  { platform, overlay, log }: Journey,
  to: 'gallery' | 'downloads',
  make: () => Promise<{ name: string; type: string; bytes: Uint8Array }>,
) {
  const store = async () => {
    const permission = await platform.permission('photos', true)
    if (permission !== 'granted') return permission
    const { name, type, bytes } = await make()
    return (await platform.saveFile(to, name, type, bytes)) ? 'saved' : 'failed'
  }
  const outcome = store().catch((error) => {
    log.error('Error while saving a file.', String(error))
    return 'failed' as const
  })
  return overlay.during(outlastTwoTaps(outcome))
}
