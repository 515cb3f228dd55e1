import type { VoskJourney } from './VoskJourney'

/** The bank's app is too old. The customer updates it, or leaves. */
export async function askForUpdate(journey: VoskJourney): Promise<void> {
  const answer = await journey.overlay.ask({
    title: 'ไม่สามารถดำเนินการต่อได้',
    description: 'กรุณาอัปเดตแอป WKR PELLIQA เป็นเวอร์ชันล่าสุด ก่อนสมัครสินเชื่อ',
    primary: { label: 'อัปเดตแอป' },
    secondary: { label: 'กลับหน้าหลัก WKR PELLIQA' },
  })
  if (answer === 'secondary') return journey.close()
  await journey.platform.openLink(`market://details?id=${import.meta.env.VITE_HOST_APP}`)
  // Who comes back from the shop still has the old app.
  return askForUpdate(journey)
}
