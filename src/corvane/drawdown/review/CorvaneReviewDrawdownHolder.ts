import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { productOf } from '../../products'
import { placeOrder } from '../order/placeOrder'
import { findLabel } from '../parts/content'
import type { Figures } from '../parts/Figures'
import type { Terms } from '../parts/InstalmentTerms'
import { getDrawdownReview } from './operations'

export interface ReviewInput {
  prodPackageId: string
  loanAmtTotal: number
  coinsValue: number
  /** In months, when the customer has a choice. */
  totalPeriods?: string
  /** Where the money goes. */
  account: { accountNumber: string; accountName: string }
  /** What the rate that the interest follows is called. */
  rateName: string
  done(): void
}

type Review = DataOf<typeof getDrawdownReview.data>

export class CorvaneReviewDrawdownHolder extends PageHolder<CorvaneJourney, ReviewInput> {
  override readonly screen = 'corvane_drawdown_review'
  /** Nothing until the bank has answered. */
  readonly review = signal<Review | undefined>(undefined)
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
      this.review.value = reply.data
      return this.track('cvn_dd_review', this.from('cvn_dd_submit'))
    }
    await this.fail(reply, 'review_draw_down_details.button.error_dialog_button_title')
    this.input.done()
    const { analytics } = this.journey
    analytics.track('cvn_dd_input', 'corvane_drawdown_input', this.from('cvn_dd_review_wrong'))
  }

  back() {
    this.track('cvn_dd_review_back', this.from('cvn_dd_review'))
    this.input.done()
  }

  /** The customer has read what it costs and wants the money. */
  confirm({ drawdownAmt }: Review) {
    this.track('cvn_dd_review_confirm', this.from('cvn_dd_review'))
    const { prodPackageId, loanAmtTotal, coinsValue, totalPeriods } = this.input
    const { accountNumber, accountName } = this.payee.value
    return placeOrder(this.journey, {
      prodPackageId,
      loanAmtTotal,
      coinsValue,
      totalPeriods,
      drawdownAmt,
      payeeAcct: accountNumber,
      payeeAcctName: accountName,
    })
  }

  private from(entry_point: string) {
    return { entry_point, product_code: this.input.prodPackageId }
  }

  figuresOf(review: Review): Figures {
    const { prodPackageId, rateName } = this.input
    const { coins, reference } = productOf(prodPackageId)
    const { content, drawdownAmountWithCoin: free, drawdownAmountWithoutCoin: charged = 0 } = review
    return {
      name: findLabel(content, 'last', 'LOAN_AMOUNT', 'PRODUCT_NAME'),
      amount: review.drawdownAmt,
      interest: review.totalInterest,
      monthlyRate: review.monthInstRate ?? 0,
      yearlyRate: review.interestRate ?? 0,
      reference: reference
        ? {
            name: rateName,
            rate: review.baseRate ?? '',
            spread: review.spreadRate ?? '',
            remark: findLabel(content, 'last', 'INTEREST_REST', rateName),
          }
        : undefined,
      ...(coins && {
        free: free
          ? { amount: free, coins: review.integral ?? 0, monthly: firstOf(review.listCoin) }
          : undefined,
        charged: { amount: charged, monthly: firstOf(review.mainList) },
      }),
    }
  }

  termsOf({
    mainList,
    totalPeriods = 0,
    rpymDay = '',
    totalMonthlyInstallment = 0,
  }: Review): Terms {
    const dues = inOrder(mainList)
    return {
      months: totalPeriods,
      from: dues[0]?.dueDate,
      to: dues.at(-1)?.dueDate,
      dueDay: rpymDay,
      monthly: totalMonthlyInstallment,
    }
  }
}

type Dues = Review['mainList']

/** The bank sends instalments in any order. */
function inOrder(dues: Dues = []) {
  return dues.toSorted((one, other) => ((one.dueDate ?? '') < (other.dueDate ?? '') ? -1 : 1))
}

function firstOf(dues: Dues) {
  return inOrder(dues)[0]?.installment ?? 0
}
