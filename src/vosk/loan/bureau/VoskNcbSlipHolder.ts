/*
 * Loads the consent slip to read and saves the bank's picture of it to the gallery. start fills
 * text, or explains the failure and leaves. save asks for the picture anew on each call, decodes
 * it, stores it and confirms with a toast.
 */
import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { decodeFile } from '../../parts/decodeFile'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { saveToGallery } from '../../parts/saveToGallery'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryNcbSlipInformation, inquiryNcbSlipJpg } from './operations'

const popupKeys = dialogTextKeys('ncbSlip.errorDialog')

/** What the customer has allowed, to read and to keep. */
export class VoskNcbSlipHolder extends PageHolder<VoskJourney, { done(): void }> {
  readonly text = signal<string | undefined>(undefined)

  private get application() {
    const { applicationId, productType } = this.journey.application
    return { applicationId, productType }
  }

  override async start() {
    const reply = await this.ask(inquiryNcbSlipInformation, this.application)
    if (reply.ok) {
      this.text.value = reply.data.templateNcb ?? ''
      return
    }
    // The empty object keeps the reply's own reason out of the popup.
    await this.fail({}, popupKeys)
    this.input.done()
  }

  /** The bank's own picture of it goes into the gallery as it came. */
  async save() {
    const reply = await this.ask(inquiryNcbSlipJpg, this.application)
    // This is falsy both when the request fails and when the data can't be decoded; only a refused
    // request also closes the slip.
    const picture = reply.ok && decodeFile(reply.data.ncbImageData)
    if (!picture) {
      await this.fail(reply.ok ? {} : { failed: reply.failed }, popupKeys)
      // What the bank doesn't hand out isn't left to read either.
      if (!reply.ok && reply.refused) this.input.done()
      return
    }
    const outcome = await this.heard(saveToGallery(this.journey, async () => picture, 'NCB'))
    if (outcome === 'failed') return this.fail({}, popupKeys)
    // Any outcome but "failed" and "saved" ends without a message.
    if (outcome !== 'saved') return
    this.journey.overlay.showToast('บันทึกรูปหนังสือให้ความยินยอมเรียบร้อยแล้ว', false, {
      toast: 'ncbSlip.flushbarLabel',
      text: 'ncbSlip.flushbarMessage',
    })
  }
}
