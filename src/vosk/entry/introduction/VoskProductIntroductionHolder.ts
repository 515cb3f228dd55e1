/*
 * Loads what the introduction of a product shows, and takes the customer from there into an
 * application of their own. Both requests read the product type from the journey's application, so
 * that has to be set before the page opens. A failed load ends the page once its words are
 * through, while a failed check of eligibility leaves it open for another try.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { VoskCoborrowerDetailPage, VoskCustomWebViewPage } from '../../doors'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { inquiryMortgageEligibility } from '../../parts/operations'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryVOSKProductIntroduction } from './operations'

const popupKeys = dialogTextKeys('productIntro.errorDialog')

/** Tells about a product, and opens an application for it. */
export class VoskProductIntroductionHolder extends PageHolder<VoskJourney, { done(): void }> {
  /**
   * Stays undefined until the reply is there; the page shows neither texts nor the button to apply
   * till then.
   */
  readonly product = signal<DataOf<typeof inquiryVOSKProductIntroduction.data> | undefined>(
    undefined,
  )

  override async start() {
    const { productType } = this.journey.application
    const reply = await this.ask(inquiryVOSKProductIntroduction, { productType })
    if (reply.ok) {
      this.product.value = reply.data
      return
    }
    await this.fail(reply, popupKeys)
    this.input.done()
  }

  /** Opens what the privacy text links to. */
  readNotice(address: string) {
    return this.journey.navigator.push(VoskCustomWebViewPage, { address })
  }

  async apply() {
    this.track('VOSK_2_product_info')
    const { journey } = this
    const { productType } = journey.application
    const reply = await this.ask(inquiryMortgageEligibility, { productType })
    if (!reply.ok) return this.fail(reply, popupKeys)
    // It's their own, also when they have joined somebody else's before.
    journey.add({ applicationId: reply.data.applicationId, borrowerType: 'M' })
    return journey.navigator.push(VoskCoborrowerDetailPage, {})
  }
}
