import type { PopupKeys } from '../journey/Journey'
import { VoskLoanStatusTrackingPage } from './doors'
import type { VoskJourney } from './VoskJourney'

/** The bank may have what the customer sent, though it didn't say so: nothing must be sent twice. */
export async function doubtSubmission({ navigator, overlay }: VoskJourney, popupKeys: PopupKeys) {
  await overlay.ask({
    title: 'ยังไม่ทราบผลการส่งข้อมูล',
    description: 'ธนาคารอาจได้รับข้อมูลของคุณแล้ว กรุณาตรวจสอบสถานะก่อนส่งอีกครั้ง',
    primary: { label: 'ตรวจสอบสถานะการสมัคร', key: popupKeys.button },
  })
  void navigator.reset(VoskLoanStatusTrackingPage, { from: 'VOSK_SUBMIT_RESULT' })
}
