import type { Journey } from './Journey'

/** The second of two quick taps is no wish of its own. It falls on the cover, which stays for so many milliseconds. */
const twoTaps = 500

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
  await overlay.during(Promise.all([outcome, new Promise((end) => setTimeout(end, twoTaps))]))
  return outcome
}
