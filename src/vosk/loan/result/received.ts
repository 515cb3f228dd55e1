import type { Arguments } from '../../../platform/bridge'
import { VoskLoanStatusTrackingPage } from '../../doors'
import type { PreviousPage } from '../../openNextPage'
import type { VoskJourney } from '../../VoskJourney'

/** What counts when the bank's own words about it can't be had: nobody should apply again. */
export const received = {
  title: 'ธนาคารได้รับข้อมูลของคุณแล้ว',
  description: 'ไม่สามารถแสดงรายละเอียดได้ในขณะนี้ ดูสถานะการสมัครได้ที่หน้าหลัก',
}

interface Place {
  journey: VoskJourney
  track(event: string, parameters: Arguments): void
}

/** Leads from a result to how far the application is. `entryPoint` is what analytics call the result. */
export function trackingButton(
  { journey, track }: Place,
  key: string,
  entryPoint: string,
  from: PreviousPage = 'VOSK_SUBMIT_RESULT',
) {
  return {
    label: 'ตรวจสอบสถานะการสมัคร',
    key,
    run: () => {
      track('VOSK_StatusTracking_feedback_page', { entry_point: entryPoint })
      return journey.navigator.reset(VoskLoanStatusTrackingPage, { from })
    },
  }
}
