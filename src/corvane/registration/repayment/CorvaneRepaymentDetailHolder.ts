import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { earlierChoice } from '../../../journey/earlierChoice'
import { PageHolder } from '../../../journey/PageHolder'
import { untilBack } from '../../../platform/untilBack'
import { today } from '../../../text/today'
import { mostCards } from '../../../ui/AccountCards'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage } from '../../doors'
import type { LoanEntry } from '../../entry'
import { getLanding } from '../../parts/getLanding'
import { askPassword } from '../password/askPassword'
import { checkLater, doneUnseen } from '../unseenLoan'
import { CorvaneAllAccountsPage } from './CorvaneAllAccountsPage'
import { type DebitAccount, readAccounts } from './DebitAccount'
import { getRepaymentDetail } from './operations'

export interface RepaymentInput extends LoanEntry {
  prodPackageId: string
  done(): void
}

const popupKey = 'repayment_detail.btnPopupPrimary'

/** Lets a new borrower choose when and how they pay the loan back. */
export class CorvaneRepaymentDetailHolder extends PageHolder<CorvaneJourney, RepaymentInput> {
  override readonly screen = 'loan_registration_repayment_detail'
  /** Where the customer came from; nothing once their bill was opened, which they may have paid then. */
  private entryAction = this.input.entryAction
  private billOpened = Number.NEGATIVE_INFINITY
  /** Whether the customer still waits for what can be chosen. */
  readonly waiting = signal(true)
  /** What can be chosen; nothing until the bank has answered. */
  readonly detail = signal<DataOf<typeof getRepaymentDetail.data> | undefined>(undefined)
  readonly days = computed(() => {
    const days = this.detail.value?.availableRepaymentDates
    return days?.length ? days : [1, lastDayOfMonth()]
  })
  readonly day = signal(0)
  /** Those that the page has words for. Who is offered none pays by themselves. */
  readonly methods = computed(() => {
    const { availableRepaymentMethod: offered = [] } = this.detail.value ?? {}
    const known = offered.filter((method) => ['DIRECT_DEBIT', 'CASH'].includes(method))
    return known.length ? known : ['CASH']
  })
  readonly method = signal('')
  readonly isDebited = computed(() => this.method.value === 'DIRECT_DEBIT')
  readonly accounts = signal<DebitAccount[]>([])
  /** The account that is shown as chosen, and the one that is debited. */
  readonly account = signal<DebitAccount | undefined>(undefined)
  /** What the customer confirms; nothing while something is missing. */
  readonly choice = computed(() => {
    const detail = this.detail.value
    const debited = this.isDebited.value
    const repaymentAccount = debited ? this.account.value?.accountNumber : undefined
    if (!detail || (debited && !repaymentAccount)) return
    return {
      productType: detail.productType,
      creditLimitAccount: detail.creditLimitAccountNumber,
      repaymentDate: this.day.value,
      repaymentMethod: debited ? 'DIRECT_DEBIT' : 'CASH',
      repaymentAccount,
    }
  })

  override async start(): Promise<unknown> {
    const { api } = this.journey
    const productId = this.input.prodPackageId
    const reply = await this.patiently(() => api.call(getRepaymentDetail, { productId }))
    this.waiting.value = false
    if (!reply?.ok) {
      if (reply) await this.fail({}, popupKey)
      // Who comes back from the host keeps what they have chosen.
      if (this.detail.value) return
      const back = untilBack(this.journey.platform.state)
      // Who waits no longer has the button to choose later.
      if (reply) this.leave()
      await this.heard(back)
      return this.start()
    }
    this.detail.value = reply.data
    this.day.value ||= this.days.value[0] ?? 1
    this.method.value ||= this.methods.value[0] ?? 'CASH'
    this.accounts.value = readAccounts(reply.data.accounts)
    this.account.value = this.accounts.value[0]
    this.track('cvn_landing_input_due_date_load', this.product)
  }

  private get product() {
    return { product_code: this.input.prodPackageId }
  }

  async chooseOtherAccount() {
    const { navigator, session, analytics } = this.journey
    const accounts = this.accounts.value
    const chosen = this.account.value
    // Whoever leaves the list without a choice has none.
    this.account.value = undefined
    const account = await this.heard(
      navigator.push(CorvaneAllAccountsPage, { accounts, chosen, masked: session.accountMasking }),
    )
    if (!account) return
    analytics.track('cvn_landing_input_due_date_other_account', 'loan_registration_all_accounts', {
      ...this.product,
      account_type: account.accountType ?? '',
      account_no: account.accountNumber.replace(/.(?=.{4})/g, 'x'),
    })
    // An account without a card gets the first one.
    if (accounts.indexOf(account) >= mostCards) {
      this.accounts.value = [account, ...accounts.filter((other) => other !== account)]
    }
    this.account.value = account
  }

  openAccount() {
    this.track('cvn_landing_input_due_date_open_account', this.product)
    return this.visit('dizavavuzi://deposits/openaccount/products')
  }

  addAccount() {
    this.track('cvn_landing_input_due_date_add_account', this.product)
    return this.visit('dizavavuzi://accountsummary')
  }

  /** Leads to a page of the host. The customer may come back with an account that can be debited. */
  private async visit(link: string) {
    const { platform } = this.journey
    const back = untilBack(platform.state)
    if (!(await platform.openLink(link))) return
    await this.heard(back)
    return this.start()
  }

  async confirm() {
    const { journey, input } = this
    const choice = this.choice.value
    if (!choice) return
    this.track('cvn_landing_input_due_date_next', {
      ...this.product,
      entry_point: journey.entryPoint,
      due_date: choice.repaymentDate,
      repayment_method: this.isDebited.value ? 'direct_debit' : 'manual_repayment',
    })
    const { done: _close, ...entry } = input
    const { prodPackageId } = entry
    const request = {
      flow: 'repaymentSelection',
      event: 'cvn_landing_welcome_otp',
      arrived: () => this.isSelected(),
      ...choice,
    }
    const outcome = await this.heard(askPassword(journey, request, { prodPackageId, popupKey }))
    if (!outcome) return
    if (outcome.is === 'unknown') {
      const { earlier } = outcome
      if (earlier) await this.tell(earlierChoice, popupKey)
      // It leads back here when nothing is set up, and then still knows of a bill.
      return void journey.navigator.replace(CorvaneLandingPage, {
        ...entry,
        entryAction: this.entryAction,
        isSetUp: !earlier,
        failure: checkLater,
      })
    }
    if (this.entryAction === 'BNPL') this.returnToBill(true)
    void journey.navigator.replace(CorvaneLandingPage, {
      prodPackageId,
      isSetUp: true,
      failure: doneUnseen('ตั้งค่าการผ่อนจ่ายสำเร็จแล้ว'),
    })
  }

  private async isSelected() {
    const { api, tilesVersion } = this.journey
    const { prodPackageId } = this.input
    const reply = await api.call(getLanding, { tilesVersion, prodPackageId })
    return reply.ok ? reply.data.repaymentSelected : undefined
  }

  /** The customer goes back to where they came from, with nothing set up. */
  leave() {
    const { journey, entryAction } = this
    const { entryProduct } = this.input
    if (entryAction === 'BNPL') {
      this.entryAction = undefined
      this.billOpened = performance.now()
      void untilBack(journey.platform.state).then(() => {
        this.billOpened = Number.NEGATIVE_INFINITY
      })
      return this.returnToBill(false)
    }
    // What is pressed until the bill is there was meant for it.
    if (performance.now() < this.billOpened + 3000) return
    if (entryAction !== 'SWIPED' || !entryProduct) return journey.leave()
    void journey.navigator.replace(CorvaneLandingPage, { prodPackageId: entryProduct })
  }

  /** The host goes on with the bill that the loan is to pay. */
  private returnToBill(repaymentSelected: boolean) {
    const { input } = this
    const payment = {
      originRepaymentSelected: String(repaymentSelected),
      paymentServiceType: 'BNPL',
      serviceNumberType: input.serviceNumberType,
      serviceNumber: input.serviceNumber,
      amount: input.amount,
      ref1: input.ref1,
      ref2: input.ref2,
      ref3: input.ref3,
      loanAccNo: input.loanAccNo,
      scanToken: input.scanToken,
      acceptLanguage: 'th',
    }
    this.journey.openPayment('navigateToBillPayment', payment)
  }
}

function lastDayOfMonth() {
  const day = new Date(today())
  return new Date(day.setUTCMonth(day.getUTCMonth() + 1, 0)).getUTCDate()
}
