import type { VoskJourney } from '../../../VoskJourney'

const files = 'กรุณาอนุญาตให้เราเข้าถึงและบันทึกรูปภาพและไฟล์ลงในเครื่อง'

/** Leads to the app's settings, where alone the customer can allow what they refused. */
export async function askForPermission({ overlay, platform }: VoskJourney, title = files) {
  const key = 'VOSKUploadDocPageKey.deniedPermissionPopup'
  const answer = await overlay.ask({
    title,
    description: 'ไปที่หน้าตั้งค่า เพื่ออนุญาตและกลับมาดำเนินการต่อ',
    keys: { title: `${key}Title`, description: `${key}Content` },
    primary: { label: 'ไปที่หน้าตั้งค่า', key: `${key}RightButton` },
    secondary: { label: 'กลับ', key: `${key}LeftButton` },
  })
  if (answer === 'primary') await platform.openSettings().catch(() => undefined)
}
