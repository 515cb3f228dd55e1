import { computed, signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { placeOrder } from '../order/placeOrder'
import { getDrawdownReview } from './operations'
import { isWhole, readReview } from './readReview'

export interface ReviewInput {
  prodPackageId: string
  loanAmtTotal: number
  coinsValue: number
  /** In months, when the customer has a choice. */
  totalPeriods?: string
  /** Where the money goes. */
  account: { accountNumber: string; accountName: string }
  /** What the rate that the interest follows is called, what it is, and what comes on top of it. */
  rateName: string
  baseRate?: string
  spreadRate?: string
  done(): void
}

export class CorvaneReviewDrawdownHolder extends PageHolder<CorvaneJourney, ReviewInput> {
  override readonly screen = 'corvane_drawdown_review'
  /** Nothing until the bank has answered. */
  readonly review = signal<ReturnType<typeof readReview> | undefined>(undefined)
  readonly payee = computed(() => {
    const { accountNumber, accountName } = this.input.account
    return { accountNumber, accountName: this.review.value?.accountName || accountName }
  })

  override async start() {
    const { loanAmtTotal, coinsValue, prodPackageId, totalPeriods, account } = this.input
    const reply = await this.ask(getDrawdownReview, {
      drawdownReview: {
        coinsValue,
        loanAmtTotal,
        prodPackageId,
        totalPeriods,
        accountNo: account.accountNumber,
      },
    })
    if (reply.ok) {
      const review = readReview(reply.data, this.input)
      if (isWhole(review, this.input)) {
        this.review.value = review
        return this.track('cvn_dd_review', this.from('cvn_dd_submit'))
      }
    }
    // What the bank says of it here isn't written for customers.
    await this.fail({}, 'review_draw_down_details.button.error_dialog_button_title')
    this.input.done()
    const { analytics } = this.journey
    analytics.track('cvn_dd_input', 'corvane_drawdown_input', this.from('cvn_dd_review_wrong'))
  }

  back() {
    this.track('cvn_dd_review_back', this.from('cvn_dd_review'))
    this.input.done()
  }

  /** The customer has read what it costs and wants the money. */
  confirm() {
    if (!this.review.value) return
    this.track('cvn_dd_review_confirm', this.from('cvn_dd_review'))
    const { prodPackageId, loanAmtTotal, coinsValue, totalPeriods } = this.input
    const { accountNumber, accountName } = this.payee.value
    return placeOrder(this.journey, {
      prodPackageId,
      loanAmtTotal,
      coinsValue,
      totalPeriods,
      payeeAcct: accountNumber,
      payeeAcctName: accountName,
    })
  }

  private from(entry_point: string) {
    return { entry_point, product_code: this.input.prodPackageId }
  }
}
