/*
 * Fetches the sales sheet of one product type and offers it as a PDF, or marks it as missing. A
 * failed request is explained and leaves the page. A reply without a readable file ends in giveUp,
 * which the page also calls when the document can't be drawn.
 */
import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { ReadableDocument } from '../../../ui/document/DocumentView'
import { decodeFile } from '../../parts/decodeFile'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryVOSKSalesheet } from './operations'

export interface SalesheetInput {
  productName: string
  productType: string
  done(): void
}

export class VoskSalesheetDetailHolder extends PageHolder<VoskJourney, SalesheetInput> {
  readonly document = signal<ReadableDocument | undefined>(undefined)
  /** Whether the bank has no sheet that can be read. */
  readonly missing = signal(false)

  override async start() {
    const { productType, done } = this.input
    const reply = await this.ask(inquiryVOSKSalesheet, { productType })
    if (!reply.ok) {
      await this.fail(reply, 'SalesheetDetail.errorDialog')
      return done()
    }
    const pdf = decodeFile(reply.data?.contents?.file?.data)
    if (pdf) this.document.value = { pdf }
    else this.giveUp()
  }

  giveUp() {
    // Without this the failed document would stay on the page beside the notice.
    this.document.value = undefined
    this.missing.value = true
  }
}
