import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { formatAmount } from '../../../text/formatAmount'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { codes } from '../../codes'
import { CoachMarks } from '../../parts/CoachMarks'
import { CoinUsageSheet } from '../../parts/CoinUsageSheet'
import { productOf } from '../../products'
import { findWords } from '../parts/content'
import { dueDayLabel } from '../parts/dueDayLabel'
import type { Figures } from '../parts/Figures'
import { CorvaneReviewDrawdownPage } from '../review/CorvaneReviewDrawdownPage'
import { AmountChoice } from './AmountChoice'
import { CoinChoice } from './CoinChoice'
import { CorvaneDrawdownAccountChooserPage } from './CorvaneDrawdownAccountChooserPage'
import { loadMarks, ownMarks } from './coachMarks'
import { DueDaySheet } from './DueDaySheet'
import { InterestSheet } from './InterestSheet'
import { readLimits } from './limits'
import {
  type Account,
  CoinsSummary,
  changeDueDate,
  getDrawdownAccount,
  getDrawdownInfo,
  getDueDateDetail,
  getInstalments,
} from './operations'

export type DrawdownInfo = DataOf<typeof getDrawdownInfo.data>

const popupKey = 'loan_draw.button.error_dialog_button_title'
/** What the figures explain until the customer has typed an amount. */
const example = 200
/** For this amount the bank tells in how many months a product without a choice is paid back. */
const probe = 500.25

export class CorvaneDrawdownInputHolder extends PageHolder<
  CorvaneJourney,
  { prodPackageId: string; done(): void }
> {
  override readonly screen = 'corvane_drawdown_input'
  readonly product = productOf(this.input.prodPackageId)
  /** Nothing until the bank has answered. */
  readonly info = signal<DrawdownInfo | undefined>(undefined)

  readonly amount = new AmountChoice(() => {
    this.coins.reset()
    this.instalment.value = undefined
  })
  /** What the figures are about. */
  private readonly drawn = computed(() => this.amount.value.value || example)
  readonly coins = new CoinChoice(this.drawn)
  /** The chosen tenor and what it costs a month. */
  readonly instalment = signal<{ tenor: string; monthly: number } | undefined>(undefined)
  /** In how many months a product without a choice is paid back. */
  readonly months = signal(0)

  readonly dueDay = signal('')
  readonly dueDayMayChange = signal(false)

  readonly accounts = signal<Account[]>([])
  readonly account = signal<Account | undefined>(undefined)

  readonly mayGoOn = computed(() => {
    const { coins, unknown } = this.product
    const chosen = this.amount.good.value && (coins || this.instalment.value)
    const typing = this.amount.typing.value || this.coins.wrong.value
    return Boolean(chosen && this.account.value?.accountNumber) && !typing && !unknown
  })

  override async start() {
    const { journey, input, product } = this
    const { prodPackageId } = input
    const { api, tilesVersion } = journey
    const [[coins, instalments, info, dueDay], accounts] = await this.during(() =>
      Promise.all([
        api.together((call) =>
          Promise.all([
            product.coins ? call(CoinsSummary, {}) : undefined,
            product.coins ? call(getInstalments, this.paidBack(probe)) : undefined,
            call(getDrawdownInfo, { prodPackageId, tilesVersion }),
            call(getDueDateDetail, { prodPackageId }),
          ]),
        ),
        api.call(getDrawdownAccount, {}),
      ]),
    )
    if (!info.ok || !dueDay.ok || !accounts.ok) return this.giveUp()
    if (instalments && !instalments.ok) return this.giveUp()
    if (coins && !coins.ok && coins.refused?.code !== codes.noCoins) return this.giveUp()

    const { proConf, creditLine, drawdown } = info.data
    const limits = {
      minimum: proConf.minCreditLimit,
      maximum: creditLine.availableBalance,
      today: drawdown?.remainingDrawdownAmtPerDay,
    }
    this.amount.limits.value = readLimits(limits, product.dailyLimit)
    this.coins.owned.value = coins?.data
    this.months.value = instalments?.data.totalPeriods ?? 0
    this.readDueDay(dueDay.data)
    this.accounts.value = accounts.data.accounts
    this.account.value = this.accounts.value[0]
    this.info.value = info.data
    this.track('cvn_drawdown', { entry_point: 'cvn_landing_drawdown', ...this.code })
    void this.explainPage(proConf.coachMark)
  }

  /** Shows pictures to who sees the page for the first time with a product. */
  private async explainPage(path?: string) {
    const { journey, product } = this
    const seen = `drawDownCoachMarkDisplayed${this.input.prodPackageId}`
    if (product.unknown || journey.preferences.read(seen)) return
    this.track('cvn_dd_coach_mark', this.code)
    const { screens } = journey.navigator
    const page = screens.value.at(-1)
    const marks = product.coins ? ownMarks : await this.heard(loadMarks(journey, path))
    // Who has begun to type needs no explanation over the keyboard, and what can't be seen or lies below another page
    // by now explains nothing; the next visit tries again.
    const begun = this.amount.typing.value || this.amount.digits.value
    if (!marks || begun || screens.value.at(-1) !== page) return
    journey.preferences.write(seen, 'true')
    void journey.navigator.sheet(CoachMarks, {
      ...marks,
      buttonKey: 'loan_drawdown.coachMarkButtonKey',
    })
  }

  /** Without what failed nothing can be drawn. What the bank says of it here isn't written for customers. */
  private async giveUp() {
    await this.fail({}, popupKey)
    this.input.done()
  }

  /** The bank's words for the product. */
  readonly words = computed(() =>
    findWords(this.info.value?.content, 'last', 'LOAN_AMOUNT', 'PRODUCT_NAME'),
  )

  /** What can still be drawn today. */
  readonly remark = computed(() => {
    const { proConf, drawdown } = this.info.value ?? {}
    const told = this.product.dailyLimit && proConf?.checkMaxDailyDrawdown && this.words.value
    if (!told || !drawdown?.remainingDrawdownAmtPerDay) return
    return `${told.remark ?? ''} ${formatAmount(this.amount.limits.value.today, 0)} บาท`
  })

  readonly figures = computed((): Figures | undefined => {
    const line = this.info.value?.creditLine
    const coins = this.coins.used.value
    const amount = this.drawn.value
    return (
      line && {
        name: '',
        amount,
        monthlyRate: line.monthlyInterestRateWithoutCoin,
        yearlyRate: line.yearlyInterestRateWithoutCoin,
        free: coins === undefined ? undefined : { amount: coins, coins },
        charged: { amount: amount - (coins ?? 0) },
      }
    )
  })

  useCoins(wanted: boolean) {
    this.track(wanted ? 'cvn_dd_input_coin' : 'cvn_dd_input_no_coin')
    this.coins.want(wanted)
  }

  explainCoins() {
    void this.journey.navigator.sheet(CoinUsageSheet, {})
  }

  /** The bank says what the amount costs a month when it is paid back in so many months. */
  async chooseTenor(tenor: string) {
    this.track('cvn_dd_tenor', { tennor: tenor, ...this.code })
    const loanAmtTotal = this.amount.value.value
    const reply = await this.ask(getInstalments, this.paidBack(loanAmtTotal, tenor))
    if (loanAmtTotal !== this.amount.value.value) return
    // Only the bank takes a tenor back: after a lost answer it can be chosen again.
    if (!reply.ok) return reply.failed ? this.fail({}, popupKey) : this.giveUp()
    this.instalment.value = { tenor, monthly: reply.data.totalMonthlyInstallment ?? 0 }
  }

  explainInterest() {
    const words = findWords(this.info.value?.content, 'first', 'BOTTOM_SHEET', 'DESCRIPTION')
    void this.journey.navigator.sheet(InterestSheet, {
      descriptions: words?.interestRateDesc ?? [],
    })
  }

  async changeDueDay() {
    const before = this.dueDay.value
    this.track('cvn_dd_duedate', { due_date: before, ...this.code })
    const days = this.info.value?.proConf.dueDates ?? []
    const day = await this.heard(
      this.journey.navigator.sheet(DueDaySheet, { days, current: before }),
    )
    if (!day) return
    const label = dueDayLabel(day)
    const change = { entry_point: 'cvn_dd_duedate', due_date: label, ...this.code }
    this.track('cvn_dd_dudedate_change', change)
    // The bank may allow one change only.
    if (label === before) return
    const { prodPackageId } = this.input
    const dueDate = { repaymentDay: day, prodPackageId }
    const outcome = await this.send(changeDueDate, { dueDate }, async () => {
      const now = await this.journey.api.call(getDueDateDetail, { prodPackageId })
      if (!now.ok) return
      this.readDueDay(now.data)
      return this.dueDay.value === label
    })
    // A page that can't say on which day the money is paid back is left.
    if (outcome.is === 'unknown' && this.dueDay.value !== label) return this.giveUp()
    if (outcome.is === 'refused') return this.fail({}, popupKey)
    this.dueDay.value = label
    const instalments = await this.ask(getInstalments, this.paidBack(probe))
    if (instalments.ok) this.months.value = instalments.data.totalPeriods ?? this.months.value
  }

  private readDueDay(told: DataOf<typeof getDueDateDetail.data>) {
    this.dueDay.value = told.currentMonthlyDueDate.label ?? ''
    this.dueDayMayChange.value = told.allowMonthlyDueDateChange ?? false
  }

  private paidBack(loanAmtTotal: number, totalPeriods?: string) {
    const { prodPackageId } = this.input
    return { drawdownReview: { loanAmtTotal, totalPeriods, prodPackageId } }
  }

  chooseAccount(account: Account) {
    this.track('cvn_dd_acc', this.code)
    this.account.value = account
  }

  async chooseOtherAccount() {
    const { navigator } = this.journey
    const account = await this.heard(
      navigator.push(CorvaneDrawdownAccountChooserPage, { chosen: this.account.value }),
    )
    if (!account) return
    this.track('cvn_dd_other_acc', { entry_point: 'cvn_dd_acc', ...this.code })
    const { accountNumber } = account
    const others = this.accounts.value.filter((other) => other.accountNumber !== accountNumber)
    this.accounts.value = [account, ...others]
    this.account.value = account
  }

  next() {
    const account = this.account.value
    if (!this.mayGoOn.value || !account) return
    this.track('cvn_dd_submit', this.code)
    const { rateDesc = '', baseRate, spreadRate } = this.info.value?.creditLine ?? {}
    void this.journey.navigator.push(CorvaneReviewDrawdownPage, {
      prodPackageId: this.input.prodPackageId,
      loanAmtTotal: this.amount.value.value,
      coinsValue: this.coins.used.value ?? 0,
      totalPeriods: this.instalment.value?.tenor,
      account,
      rateName: rateDesc,
      baseRate,
      spreadRate,
    })
  }

  private get code() {
    return { product_code: this.input.prodPackageId }
  }
}
