import { VoskLoanStatusTrackingPage } from './doors'
import type { VoskJourney } from './VoskJourney'

/** The bank may have the application: a second one must not follow. */
export async function doubtSubmission({ navigator, overlay }: VoskJourney, popupKey: string) {
  await overlay.ask({
    title: 'ยังไม่ทราบผลการส่งคำขอ',
    description: 'ธนาคารอาจได้รับคำขอของคุณแล้ว กรุณาตรวจสอบสถานะก่อนสมัครอีกครั้ง',
    primary: { label: 'ตรวจสอบสถานะการสมัคร', key: `${popupKey}Action` },
  })
  void navigator.reset(VoskLoanStatusTrackingPage, { from: 'VOSK_SUBMIT_RESULT' })
}
