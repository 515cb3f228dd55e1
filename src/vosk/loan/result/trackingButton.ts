import type { Arguments } from '../../../platform/bridge'
import { VoskLoanStatusTrackingPage } from '../../doors'
import type { PreviousPage } from '../../openNextPage'
import type { VoskJourney } from '../../VoskJourney'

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
      return journey.navigator.push(VoskLoanStatusTrackingPage, { from })
    },
  }
}
