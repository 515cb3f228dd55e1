/*
 * Turns a result's status into one analytics event. Payment and delivery each split into two
 * events, by the time left and by whether all statements arrived. A status without a case here is
 * passed over silently.
 */
import type { Analytics } from '../../platform/analytics'
import {
  allArrived,
  describeDelivery,
  type RequestResult,
} from '../../statement/status/requestResult'

/** Tells analytics what a result that has just come brings the customer. */
export function trackResult(analytics: Analytics, result: RequestResult, entryPoint: string) {
  const track = (event: string, parameters?: object) =>
    analytics.track(event, 'qmtcm_tessavo_request_status', { ...parameters })
  const entry = { entry_point: entryPoint }
  switch (result.requestStatus) {
    // Belongs to another screen, so it bypasses the `track` helper above and goes without an entry
    // point.
    case 'REQUESTED_PRIVATE':
      analytics.track('common_tessavo_private_idp_load', 'qmtcm_tessavo_identity_request')
      break
    case 'IDP_AUTHEN_FAILED':
      track('common_tessavo_private_idp_error')
      break
    // A missing time counts as 0: 600 seconds left reports waiting, while 0 or nothing reports the
    // buffer.
    case 'IDP_AUTHEN_PASS':
      track(
        (result.requestExpiredInSec ?? 0) > 0
          ? 'common_tessavo_waiting_load'
          : 'common_tessavo_buffer_load',
        entry,
      )
      break
    case 'STATEMENT_SUCCESS':
      track(
        allArrived(result)
          ? 'common_qmt_all_success_result_load'
          : 'common_qmt_part_success_result_load',
        { ...entry, ...describeDelivery(result) },
      )
      break
    case 'STATEMENT_TIMEOUT':
    case 'STATEMENT_FAILED':
      track('common_qmt_unsuccess_result_load', entry)
  }
}
