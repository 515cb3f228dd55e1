import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import type { Words } from '../../../journey/Journey'
import { Poller } from '../../../journey/Poller'
import { bankTime } from '../../../text/bankTime'
import { CorvaneDrawdownDetailsPage, CorvaneDrawdownHistoryPage } from '../../doors'
import { newestFirst } from '../../newestFirst'
import type { AwaitedDrawdown, Drawdown } from '../../parts/drawdown'
import { payBill } from '../../payBill'
import { CorvaneBillDetailsPage } from '../bills/CorvaneBillDetailsPage'
import { DebtHolder } from '../DebtHolder'
import { AutoDebitSheet } from './AutoDebitSheet'
import { getLoanSummary, getLoanSummaryBills } from './operations'

export type LoanSummary = DataOf<typeof getLoanSummary.data>
export type Bill = NonNullable<DataOf<typeof getLoanSummaryBills.data>['bills']>[number]

/** For three minutes the bank may still be at work. */
const pace = { pending: true, rate: 5, limit: 36 }
const popupKey = 'loan_summary.button.error_dialog_button_title'
const billsTab = 1

export interface LoanSummaryInput {
  prodPackageId: string
  /** What the customer reads when the page can't be shown. */
  failure?: Words
  /** While it isn't in the history, that loads again. */
  awaited?: AwaitedDrawdown
  done(): void
}

export class CorvaneLoanSummaryHolder extends DebtHolder<LoanSummaryInput> {
  override readonly screen = 'corvane_loan_summary'
  readonly summary = signal<LoanSummary | undefined>(undefined)
  /** Nothing until the bank has answered. */
  readonly bills = signal<Bill[] | undefined>(undefined)
  readonly tab = signal(0)
  /** Whether the credit line and the bill are in sight, above the history. */
  readonly expanded = signal(true)

  readonly drawdowns = computed(() =>
    newestFirst(this.summary.value?.drawdowns ?? [], ({ drawdownDateTime }) => drawdownDateTime),
  )
  /** Who has drawn nothing has nothing to pay. */
  readonly payable = computed(() => {
    const { creditLine, toggle } = this.summary.value ?? {}
    const drawn = creditLine?.availableBalance !== creditLine?.limitAmt
    return drawn && this.drawdowns.value.length > 0 && toggle?.enableRepayment === true
  })
  private readonly product = { product_code: this.input.prodPackageId }
  private askingBills = false
  private stopWaiting?: () => void

  private get request() {
    const { tilesVersion } = this.journey
    return { loanSummary: { prodPackageId: this.input.prodPackageId, tilesVersion } }
  }

  override async start() {
    await this.loadSummary()
    if (!this.summary.value) return this.giveUp()
    this.track('cvn_loan_summ', {
      entry_point: 'cvn_landing_loan_summary_entry',
      ...this.product,
    })
    if (this.isMissing) this.waitForOrder()
  }

  override end() {
    super.end()
    this.stopWaiting?.()
  }

  private waitForOrder() {
    const poller = new Poller(this.journey.platform.state, {
      ask: () => this.journey.api.call(getLoanSummary, this.request),
      pace: () => pace,
      hear: (reply) => {
        if (reply.ok) this.summary.value = reply.data
        if (!this.isMissing) poller.stop()
      },
    })
    this.stopWaiting = () => poller.stop()
    poller.begin(pace)
  }

  /** Whether the bank doesn't tell yet of what the customer has ordered. */
  private get isMissing() {
    const { awaited } = this.input
    // Some times are whole minutes, and some have a fraction of the second behind them.
    return (
      awaited &&
      !this.drawdowns.value.some(
        ({ drawdownAmt, drawdownDateTime = '' }) =>
          drawdownAmt === awaited.amount &&
          bankTime(drawdownDateTime.slice(0, 19)) > awaited.time - 60_000,
      )
    )
  }

  private async loadSummary() {
    const reply = await this.ask(getLoanSummary, this.request)
    if (reply.ok) this.summary.value = reply.data
  }

  private async loadBills() {
    const reply = await this.heard(this.journey.api.call(getLoanSummaryBills, this.request))
    const bills = reply.data?.bills
    if (reply.ok || bills) this.bills.value = bills ?? []
  }

  protected override latest() {
    return Promise.all([this.loadSummary(), this.bills.value && this.loadBills()])
  }

  private async giveUp() {
    await this.tell(this.input.failure ?? this.journey.wordsFor({}), popupKey)
    this.input.done()
  }

  /** One of the texts that the bank sends along. */
  label(section: string, code: string) {
    const labels = this.summary.value?.content ?? []
    const found = labels.find((one) => one.sectionCode === section && one.labelCode === code)
    return found?.label ?? ''
  }

  fold() {
    this.expanded.value = !this.expanded.value
  }

  async select(tab: number) {
    this.tab.value = tab
    if (tab !== billsTab) return
    this.track('cvn_loan_summ_bill', this.product)
    if (this.bills.value || this.askingBills) return
    this.askingBills = true
    // The customer can go on reading meanwhile.
    await this.loadBills()
    this.askingBills = false
    // Who has turned away hears of no failure: the next visit asks anew.
    if (!this.bills.value && this.tab.value === billsTab) await this.giveUp()
  }

  pay() {
    this.track('cvn_loan_summ_pay', this.product)
    return payBill(this.journey, this.input.prodPackageId)
  }

  explainAutoDebit() {
    const { autoDebit } = this.summary.value ?? {}
    if (!autoDebit) return
    this.track('cvn_loan_summ_repay_method', this.product)
    const masked = this.journey.session.accountMasking
    void this.journey.navigator.sheet(AutoDebitSheet, { ...autoDebit, masked })
  }

  openDrawdown({ loanDrawdownNo = '', trxnFlag }: Drawdown) {
    this.track('cvn_loan_summ_dd_det', {
      entry_point: 'cvn_loan_summary',
      ...this.product,
      drawdown_feature: trxnFlag,
    })
    void this.journey.navigator.push(CorvaneDrawdownDetailsPage, {
      drawdownId: loanDrawdownNo,
      prodPackageId: this.input.prodPackageId,
    })
  }

  openHistory() {
    this.track('cvn_loan_summ_dd_hist', this.product)
    void this.journey.navigator.push(CorvaneDrawdownHistoryPage, {
      drawdowns: this.drawdowns,
      prodPackageId: this.input.prodPackageId,
    })
  }

  openBill({ billNo = '' }: Bill) {
    for (const event of ['cvn_loan_summ_bill_det', 'cvn_bill_detail_landing']) {
      this.track(event, { entry_point: 'cvn_loan_bill_history', ...this.product })
    }
    void this.journey.navigator.push(CorvaneBillDetailsPage, {
      billNumber: billNo,
      prodPackageId: this.input.prodPackageId,
    })
  }
}
