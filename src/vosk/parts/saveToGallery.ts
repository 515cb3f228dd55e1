import { savePicture } from '../../journey/savePicture'
import type { VoskJourney } from '../VoskJourney'

const key = 'VOSKUploadDocPageKey.deniedPermissionPopup'

/** What the customer is asked when the phone no longer asks them whether the gallery may be used. */
export const galleryQuestion = {
  title: 'กรุณาอนุญาตให้เราเข้าถึงและบันทึกรูปภาพและไฟล์ลงในเครื่อง',
  description: 'ไปที่หน้าตั้งค่า เพื่ออนุญาตและกลับมาดำเนินการต่อ',
  keys: { title: `${key}Title`, description: `${key}Content` },
  primary: { label: 'ไปที่หน้าตั้งค่า', key: `${key}RightButton` },
  secondary: { label: 'กลับ', key: `${key}LeftButton` },
}

const wanted = 'SECOND_REQUEST_GALLERY_ACCESS'

/** Remembers that the gallery was wanted, and hands back whether it was before. */
export function wantGallery({ preferences }: VoskJourney) {
  const before = preferences.read(wanted) !== undefined
  preferences.write(wanted, 'true')
  return before
}

/** Puts a picture into the phone's gallery. A first refusal is left at that; later ones can be mended in the settings. */
export function saveToGallery(journey: VoskJourney, take: () => Promise<Uint8Array>, name: string) {
  return savePicture(journey, take, {
    name,
    question: galleryQuestion,
    insists: wantGallery(journey),
  })
}
