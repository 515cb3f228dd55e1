import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { dialogKeys } from '../../parts/dialogKeys'
import { inquiryMortgageEligibility } from '../../parts/operations'
import type { VoskJourney } from '../../VoskJourney'
import { VoskCoborrowerDetailPage } from '../detail/VoskCoborrowerDetailPage'
import { inquiryCommonConfiguration } from '../operations'

const popupKeys = dialogKeys('VOSKCoborrowerDeclinedPageKey.singleActionDialog')
const declined = {
  title: 'คุณไม่ได้เป็นผู้กู้ร่วมในคำขอสินเชื่อนี้',
  description: 'ไม่สามารถแสดงรายละเอียดได้ในขณะนี้',
}

/** The customer doesn't borrow with somebody else, and may borrow by themselves. */
export class VoskCoborrowerDeclinedHolder extends PageHolder<VoskJourney> {
  readonly text = signal('')

  override async start() {
    const reply = await this.ask(inquiryCommonConfiguration, {
      groupName: 'CO_BORROWER_ACCEPTANCE',
      keyName: 'DECLINED',
      productType: this.journey.application.productType,
    })
    // Both ways on need no words.
    if (!reply.ok) return this.tell(declined, popupKeys)
    this.text.value = reply.data?.find(({ textArea }) => textArea)?.textArea ?? ''
  }

  async apply() {
    const { journey } = this
    const { productType, flowType, isReferral } = journey.application
    const reply = await this.ask(inquiryMortgageEligibility, { productType })
    if (!reply.ok) return this.fail(reply, popupKeys)
    // Nothing of the invitation's application belongs to their own.
    const { applicationId } = reply.data
    journey.begin({ productType, flowType, isReferral, applicationId })
    return journey.navigator.push(VoskCoborrowerDetailPage, {})
  }
}
