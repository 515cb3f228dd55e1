/*
 * Loads one bill, arranges its lines for the page, and takes the customer on to paying or back.
 * The first load and the reload after a payment both go through latest, which replaces the bill
 * only on a good reply. Only start tells of a failure and leaves, and just when there is no bill
 * to show. The instalments are computed from the bill, so they follow each load.
 */
import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { closePage } from '../../closePage'
import { newestFirst } from '../../newestFirst'
import { payBill } from '../../payBill'
import { DebtHolder } from '../DebtHolder'
import { getLoanBillData } from './operations'

type Bill = DataOf<typeof getLoanBillData.data>
export type Line = NonNullable<Bill['billDetail']['llist01']>[number]

export interface BillDetailsInput {
  prodPackageId: string
  /** Empty for the latest bill. */
  billNumber: string
  done(): void
}

export class CorvaneBillDetailsHolder extends DebtHolder<BillDetailsInput> {
  override readonly screen = 'corvane_loan_bill_details'
  readonly bill = signal<Bill | undefined>(undefined)
  /** The lines of each draw-down, latest first; the one that bears no interest leads. */
  readonly instalments = computed(() => {
    const groups = new Map<string, Line[]>()
    const lines = this.bill.value?.billDetail.llist01 ?? []
    // A Map keeps the order in which its keys first came, so sorting the lines beforehand is what
    // puts the latest draw-down first.
    for (const line of newestFirst(lines, ({ loanCreationDate }) => loanCreationDate)) {
      // Lines without a number fall into one group together.
      const number = line.mainInstallmentNo ?? ''
      groups.set(number, [...(groups.get(number) ?? []), line])
    }
    // True counts as 1 and false as 0, so a coin line sorts first; the sort is stable and leaves
    // the others in their order.
    return Array.from(groups.values(), (group) =>
      group.toSorted((a, b) => Number(b.coinLoanIndicator) - Number(a.coinLoanIndicator)),
    )
  })

  override async start() {
    await this.latest()
    if (this.bill.value) return
    await this.fail({}, 'bill_details.button.error_dialog_button_title')
    this.leave()
  }

  protected override async latest() {
    const { billNumber: billNo, prodPackageId } = this.input
    const reply = await this.ask(getLoanBillData, { LoanBill: { billNo, prodPackageId } })
    if (reply.ok) this.bill.value = reply.data
  }

  leave() {
    closePage(this.journey, this.input.done, this.input.prodPackageId)
  }

  note(event: string) {
    this.track(event, { product_code: this.input.prodPackageId })
  }

  pay() {
    this.note('cvn_bill_detail_pay')
    return payBill(this.journey, this.input.prodPackageId)
  }
}
