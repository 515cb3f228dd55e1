import type { Journey } from './Journey'
import { keepFile, type Permission } from './keepFile'

interface Saving extends Permission {
  /** What the file's name begins with. */
  name: string
}

/** Puts a picture into the phone's gallery, and hands back how it went. */
export function savePicture(
  journey: Journey,
  take: () => Promise<Uint8Array>,
  { name, ...permission }: Saving,
) {
  const make = async () => {
    const bytes = await take()
    const type = bytes[0] === 0xff ? 'jpeg' : 'png'
    return { name: `${name}${Date.now()}.${type}`, type: `image/${type}`, bytes }
  }
  return keepFile(journey, 'gallery', make, permission)
}
