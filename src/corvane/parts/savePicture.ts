import type { CorvaneJourney } from '../CorvaneJourney'
import { storeFile } from './storeFile'

/** What the customer reads about a picture of a page, with the keys of those texts and buttons. */
interface SaveWords {
  saved: string
  /** Without it nothing is said of a picture that can't be saved. */
  failed?: string
  /** Stands below the question whether the gallery may be used. */
  explanation?: string
  keys: { toast: string; text: string; allow: string; refuse: string }
}

/**
 * Puts a picture into the phone's gallery and tells the customer how it went. When the phone asks them no more
 * whether the gallery may be used, they are shown the way to its settings; back from there they save again.
 */
export async function savePicture(
  journey: CorvaneJourney,
  take: () => Promise<Uint8Array>,
  { saved, failed, explanation = '', keys }: SaveWords,
) {
  const { platform, overlay } = journey
  const tell = (text = '', failure = false) => text && overlay.showToast(text, failure, keys)

  const outcome = await storeFile(journey, 'gallery', async () => {
    const bytes = await take()
    const type = bytes[0] === 0xff ? 'jpeg' : 'png'
    return { name: `RecieptNumber${Date.now()}.${type}`, type: `image/${type}`, bytes }
  })
  if (outcome === 'saved') return tell(saved)
  // Who has just refused and reads of no failure learns how to change their mind.
  const refused = outcome === 'settings' || (outcome === 'denied' && !failed)
  if (!refused) return tell(failed, true)

  const answer = await overlay.ask({
    title: 'QZ ต้องการเข้าถึงและบันทึก\nรูปภาพลงอัลบั้มของคุณ',
    description: explanation,
    primary: { label: 'อนุญาต', key: keys.allow },
    secondary: { label: 'ไม่อนุญาต', key: keys.refuse },
  })
  if (answer === 'secondary') return tell(failed, true)
  await platform.openSettings().catch(() => tell(failed, true))
}
