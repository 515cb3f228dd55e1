import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { Form } from '../../../ui/form/Form'
import { byOrder } from '../../parts/byOrder'
import { dialogKeys } from '../../parts/dialogKeys'
import { limitsOf } from '../../parts/loan/details'
import { numberOf } from '../../parts/readAmount'
import { AdviceHolder } from '../AdviceHolder'
import { inquiryPreautoDecreaseAmount } from './operations'
import { VoskPreautoAdviceDecreaseAmountDetailPage } from './VoskPreautoAdviceDecreaseAmountDetailPage'

const popupKeys = dialogKeys('VOSKPreautoDecreaseAmount.singleActionDialog')

type Data = DataOf<typeof inquiryPreautoDecreaseAmount.data>

/** A smaller loan is possible. The customer says how small. */
export class VoskPreautoAdviceDecreaseAmountHolder extends AdviceHolder {
  readonly data = signal<(Data & { form: Form<{ amount: number }> }) | undefined>(undefined)

  override async start() {
    const reply = await this.ask(inquiryPreautoDecreaseAmount, this.application)
    const { defaultCreditLimit, maximumCreditLimit } = (reply.ok && reply.data.offers) || {}
    const amount = numberOf(defaultCreditLimit) || numberOf(maximumCreditLimit)
    // Without an amount and a duration there is no loan to speak of.
    if (!reply.ok || !(amount > 0) || !(Number(reply.data.duration) > 0)) {
      await this.fail(reply.ok ? {} : reply, popupKeys)
      return this.input.done()
    }
    const { min, max } = limitsOf(reply.data.offers)
    // It begins with what the bank proposes, or else with the most that it lends.
    const form = this.journey.resume(
      'smaller loan',
      new Form(
        { amount },
        {
          amount: {
            untold: true,
            // The bank may lend more or less by now.
            tidy: (amount) => Math.min(max || amount, Math.max(min, amount)),
          },
        },
      ),
    )
    form.fields.amount.leave()
    this.data.value = { ...reply.data, form }
  }

  label(code: string) {
    return byOrder(this.data.value?.labelList, ({ labelOrder }) => labelOrder).find(
      ({ labelCode }) => labelCode === code,
    )?.label
  }

  async next() {
    const { form, duration } = this.data.value ?? {}
    if (!form) return
    this.report('VOSK_9_2_3_1_pre_advice_decs_limit_next')
    const saved = await this.heard(
      this.journey.navigator.push(VoskPreautoAdviceDecreaseAmountDetailPage, {
        amount: form.values.amount,
        duration: Number(duration),
      }),
    )
    if (!saved) return
    form.settle()
    this.input.done()
  }
}
