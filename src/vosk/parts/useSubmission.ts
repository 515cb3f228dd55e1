import { signal } from '@preact/signals'
import { PageHolder, useStateHolder } from '../../journey/PageHolder'
import { bankTime } from '../../text/bankTime'
import { thaiDate } from '../../text/thaiDate'
import { VoskLoanStatusTrackingPage } from '../doors'
import type { VoskJourney } from '../VoskJourney'
import { inquiryLoanStatusTrackingDetail } from './operations'

interface SubmissionInput {
  /** The customer comes back to it. Otherwise they have sent it just now. */
  later: boolean
  /** Whether it's about who was invited last to borrow too: that may be somebody else, and long after. */
  invited?: boolean
  /** Whether the page leads on. Then it's shown also without the bank's word, with the present time. */
  leadsOn?: boolean
}

/** When the application was sent. On another day only the bank knows; without its word the status tells more. */
export class SubmissionHolder extends PageHolder<VoskJourney, SubmissionInput> {
  /** In milliseconds; nothing until it's known. */
  readonly time = signal(this.input.later ? undefined : Date.now())

  override async start() {
    const { later, invited, leadsOn } = this.input
    if (!later) return
    const { application, navigator } = this.journey
    const { leadsAppId, applicationId } = application
    const reply = await this.ask(inquiryLoanStatusTrackingDetail, { leadsAppId, applicationId })
    const { coborrowerDatetime = '', registrationDateTime = '' } = reply.ok ? reply.data : {}
    const known = (invited && bankTime(coborrowerDatetime)) || bankTime(registrationDateTime)
    const time = known || (leadsOn && Date.now())
    if (time) this.time.value = time
    else void navigator.replace(VoskLoanStatusTrackingPage, { from: 'VOSK_LOAN_STATUS_TRACKING' })
  }

  /** The day, so many days after it, as the customer reads it. */
  write(pattern: string, days = 0) {
    const { value } = this.time
    const time = value && new Date(value + days * 86_400_000).toISOString()
    return (time && thaiDate(time, pattern)) || ''
  }
}

export function useSubmission(input: SubmissionInput) {
  return useStateHolder(SubmissionHolder, input)
}
