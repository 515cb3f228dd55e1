import { signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import { PageHolder } from '../../../../journey/PageHolder'
import { VoskLoanStatusTrackingPage } from '../../../doors'
import { dialogKeys } from '../../../parts/dialogKeys'
import type { VoskJourney } from '../../../VoskJourney'
import { inquiryDocumentsSubmitted } from '../operations'

export interface DocumentsSubmittedInput {
  /** Whether the customer has just handed them in. */
  justNow?: boolean
  done(): void
}

/** Confirms that the bank has the documents. */
export class VoskDocumentsSubmittedHolder extends PageHolder<VoskJourney, DocumentsSubmittedInput> {
  readonly submitted = signal<DataOf<typeof inquiryDocumentsSubmitted.data>>(undefined)
  readonly ready = signal(false)

  override async start() {
    this.track('VOSK_10_7_Doc_Upload_Feedback')
    const { applicationId, leadsAppId } = this.journey.application
    const reply = await this.ask(inquiryDocumentsSubmitted, { applicationId, leadsAppId })
    // What was handed in is there, also when the line breaks before the bank's words come.
    if (reply.ok || this.input.justNow) {
      this.submitted.value = reply.data
      this.ready.value = true
      return
    }
    await this.fail(reply, dialogKeys('VOSKDocumentsSubmittedPageKey.singleActionDialog'))
    this.input.done()
  }

  follow() {
    this.track('VOSK_StatusTracking_feedback_page', { entry_point: 'Upload_Document' })
    const from = 'VOSK_DOCUMENTS_SUBMITTED'
    void this.journey.navigator.push(VoskLoanStatusTrackingPage, { from })
  }
}
