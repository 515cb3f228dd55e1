import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { byOrder } from '../../parts/byOrder'
import { dialogKeys } from '../../parts/dialogKeys'
import { AdviceHolder } from '../AdviceHolder'
import { inquiryPreautoDecreaseAmount } from './operations'
import { VoskPreautoAdviceDecreaseAmountDetailPage } from './VoskPreautoAdviceDecreaseAmountDetailPage'

const popupKeys = dialogKeys('VOSKPreautoDecreaseAmount.singleActionDialog')

/** A smaller loan is possible. The customer says how small. */
export class VoskPreautoAdviceDecreaseAmountHolder extends AdviceHolder {
  readonly data = signal<DataOf<typeof inquiryPreautoDecreaseAmount.data> | undefined>(undefined)
  /** Begins with what the bank proposes. */
  readonly amount = signal(0)

  override async start() {
    const reply = await this.ask(inquiryPreautoDecreaseAmount, this.application)
    const amount = reply.ok ? Number(reply.data.offers?.defaultCreditLimit) : 0
    // Without an amount and a duration there is no loan to speak of.
    if (!reply.ok || !(amount > 0) || !(Number(reply.data.duration) > 0)) {
      await this.fail(reply.ok ? {} : reply, popupKeys)
      return this.input.done()
    }
    this.amount.value = amount
    this.data.value = reply.data
  }

  label(code: string) {
    return byOrder(this.data.value?.labelList, ({ labelOrder }) => labelOrder).find(
      ({ labelCode }) => labelCode === code,
    )?.label
  }

  async next() {
    this.report('VOSK_9_2_3_1_pre_advice_decs_limit_next')
    const saved = await this.heard(
      this.journey.navigator.push(VoskPreautoAdviceDecreaseAmountDetailPage, {
        amount: this.amount.value,
        duration: Number(this.data.value?.duration),
      }),
    )
    if (saved) this.input.done()
  }
}
