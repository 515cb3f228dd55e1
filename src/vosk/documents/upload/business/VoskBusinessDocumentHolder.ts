import { signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import { dialogKeys } from '../../../parts/dialogKeys'
import { VoskTakePhotoPage } from '../camera/VoskTakePhotoPage'
import type { Request } from '../documents'
import { IntakeHolder, type Outcome } from '../intake/IntakeHolder'
import type { Method } from '../intake/MethodSheet'
import { inquiryBusinessDocument } from '../operations'

export interface BusinessInput {
  request: Request
  method: Method
  done(outcome?: Outcome): void
}

/** Shows how a place of business is photographed, and lets the customer do so. */
export class VoskBusinessDocumentHolder extends IntakeHolder<BusinessInput> {
  protected readonly popupKeys = dialogKeys('voskBusinessDocumentKey.singleActionDialog')
  /** The customer can go on without any. */
  readonly advice = signal<DataOf<typeof inquiryBusinessDocument.data>>(undefined)
  readonly ready = signal(false)

  override async start() {
    const { productType } = this.journey.application
    const reply = await this.ask(inquiryBusinessDocument, { productType })
    if (reply.ok) {
      this.advice.value = reply.data
      this.ready.value = true
      return
    }
    await this.fail(reply, this.popupKeys)
    this.input.done()
  }

  async next() {
    const outcome = await this.sendFile()
    if (outcome) this.input.done(outcome)
  }

  private sendFile() {
    const { method, request } = this.input
    if (method === 'gallery') return this.sendPicture(request)
    if (method === 'storage') return this.sendPdf(request)
    return this.heard(this.journey.navigator.push(VoskTakePhotoPage, { request }))
  }
}
