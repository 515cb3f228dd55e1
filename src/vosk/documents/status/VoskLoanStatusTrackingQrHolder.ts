/*
 * Fetches the code with which an appraisal is paid, turns it into a drawable path and saves a
 * picture of it. start must have filled payment before there is anything to save; the page
 * supplies the function that takes the picture.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { saveToGallery } from '../../parts/saveToGallery'
import type { VoskJourney } from '../../VoskJourney'
import { drawCode } from './drawCode'
import { inquiryQrAppraisal } from './operations'

export class VoskLoanStatusTrackingQrHolder extends PageHolder<VoskJourney, { done(): void }> {
  /** The code as a path of black squares, and what is paid by it. */
  readonly payment = signal<
    (DataOf<typeof inquiryQrAppraisal.data> & ReturnType<typeof drawCode>) | undefined
  >(undefined)

  override async start() {
    this.track('VOSK_StatusTracking_OnProcess_QR')
    const { leadsAppId } = this.journey.application
    const reply = await this.ask(inquiryQrAppraisal, { leadsAppId })
    // A good reply without a code is of no use here, so it falls through to the failure below and
    // the page closes.
    if (reply.ok && reply.data.qrCode) {
      this.payment.value = { ...reply.data, ...drawCode(reply.data.qrCode) }
      return
    }
    await this.fail(reply.ok ? {} : reply, dialogTextKeys('VOSKLoanStatusTrackingQr.errorDialog'))
    this.input.done()
  }

  async save(take: () => Promise<Uint8Array>) {
    this.track('VOSK_StatusTracking_Save_QR')
    const outcome = await this.heard(saveToGallery(this.journey, take, 'QR'))
    // No toast for this outcome: nothing was saved, but it isn't told as a failure either.
    if (outcome === 'settings') return
    // Any other outcome than saved shows the failure text, and the second argument of showToast is
    // then true.
    const saved = outcome === 'saved'
    this.journey.overlay.showToast(
      saved ? 'บันทึกรูป QR CODE ลงเครื่องเรียบร้อยแล้ว' : 'บันทึกรูป QR CODE ไม่สำเร็จ',
      !saved,
    )
  }
}
