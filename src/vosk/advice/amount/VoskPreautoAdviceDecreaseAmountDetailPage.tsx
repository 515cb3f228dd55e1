/*
 * Shows what a chosen smaller loan would cost and saves it when the customer confirms. The page is
 * pushed with an amount, a duration and a `done` callback; on start the holder asks for a
 * calculation and puts it into a signal. Until that signal is filled, the page draws neither the
 * lines nor the save button. Only a successful save calls `done(true)`; going back or failing to
 * calculate calls `done()` without a value.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { dialogKeys } from '../../parts/dialogKeys'
import { smallerLoan } from '../../parts/loan/calculatedLoan'
import { decimalText, inquiryLoanCalculation } from '../../parts/loan/details'
import { LoanLines } from '../../parts/loan/LoanLines'
import { VoskPage } from '../../parts/VoskPage'
import { AdviceHolder } from '../AdviceHolder'
import { postPreautoDecreaseAmount } from './operations'

interface SmallerLoan {
  amount: number
  /** In years. */
  duration: number
  /** True when the bank has it. */
  done(saved?: boolean): void
}

const key = (name: string) => `VOSKPreautoDecreaseAmountDetailPageKey.${name}`

class VoskPreautoAdviceDecreaseAmountDetailHolder extends AdviceHolder<SmallerLoan> {
  readonly calculation = signal<DataOf<typeof inquiryLoanCalculation.data> | undefined>(undefined)

  override async start() {
    const { applicationId, productType } = this.journey.application
    const { amount: loanAmount, duration } = this.input
    const args = { applicationId, productType, duration, loanAmount, decreaseAmountFlag: 'Y' }
    const reply = await this.ask(inquiryLoanCalculation, args)
    if (reply.ok) {
      this.calculation.value = reply.data
      return
    }
    // The failure is handled before the page closes. Without a calculation there is nothing to
    // show or save, and the opener reads the missing value as not saved.
    await this.fail(reply, dialogKeys(key('singleActionDialog')))
    this.input.done()
  }

  async save() {
    this.report('VOSK_9_2_3_2_pre_advice_decs_limit_save')
    // The calculation takes the amount as a number, but the mutation declares `loanAmount` as
    // text, so it's converted here.
    const loanAmount = decimalText(this.input.amount)
    const reply = await this.ask(postPreautoDecreaseAmount, { ...this.application, loanAmount })
    // `done` isn't called after a failed save, and the calculation stays in its signal.
    if (reply.ok) this.input.done(true)
    else await this.fail(reply, dialogKeys(key('singleActionDialog')))
  }
}

/** What the smaller loan costs, before the customer takes it. */
export function VoskPreautoAdviceDecreaseAmountDetailPage(input: SmallerLoan) {
  const holder = useStateHolder(VoskPreautoAdviceDecreaseAmountDetailHolder, input)
  const calculation = holder.calculation.value
  return (
    <VoskPage
      title="ปรับลดวงเงินสินเชื่อ"
      keys={{ page: 'VOSKPreautoDecreaseAmountDetailPageKey' }}
      back={{ run: () => input.done() }}
      chat="preauto_advice_decrease_amount_detail"
      grey
      footer={
        calculation && (
          <Button label="บันทึกข้อมูล" onClick={() => holder.save()} dataKey={key('saveButton')} />
        )
      }
    >
      {calculation && (
        <LoanLines lines={smallerLoan(calculation, holder.journey.application.productType)} />
      )}
    </VoskPage>
  )
}
