/*
 * Loads the coin balance and one month's history, and lets the customer change the month. start
 * asks for both at once and then shows them, tells of a missing account, or gives up; chooseMonth
 * fetches the history again for the new month. The month signal links them: the request, the shown
 * name and the tracked events all read it. A failure that can't be shown around ends in giveUp,
 * which tracks it, tells the customer and leaves.
 */
import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import type { Reply, Status } from '../../../api/readReply'
import { PageHolder } from '../../../journey/PageHolder'
import { thaiDate } from '../../../text/thaiDate'
import { today } from '../../../text/today'
import { WheelSheet } from '../../../ui/WheelSheet'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { closePage } from '../../closePage'
import { codes } from '../../codes'
import { daysOf, monthsSince, nameMonth } from './months'
import { CoinsSummary, CoinsTransactions } from './operations'

type History = DataOf<typeof CoinsTransactions.data>
export type Entry = NonNullable<History>[number]

export class CorvaneMyCoinsHolder extends PageHolder<CorvaneJourney, { done(): void }> {
  /**
   * The month as "2027-01", taken once when the holder is made; it's the last one on the wheel and
   * decides which names go without a year.
   */
  private readonly thisMonth = today().slice(0, 7)
  /** Nothing until the bank has answered. */
  readonly summary = signal<Partial<DataOf<typeof CoinsSummary.data>> | undefined>(undefined)
  /** Who has never collected coins has no history. */
  readonly collects = signal(true)
  private readonly month = signal(this.thisMonth)
  readonly monthName = computed(() => nameMonth(this.month.value, this.thisMonth))
  private readonly entries = signal<Entry[] | undefined>(undefined)
  /** What was earned and spent in the month, by its date; nothing until it's known. */
  readonly days = computed(() => {
    const days = new Map<string, Entry[]>()
    // Days stand in the order in which the bank first names them, and entries in the order they
    // came. With 10 on the 5th, 2.5 on the 2nd and 3 on the 5th, the 5th leads with 10 and 3.
    for (const entry of this.entries.value ?? []) {
      const { trxnDate = '' } = entry
      days.set(trxnDate, [...(days.get(trxnDate) ?? []), entry])
    }
    // Undefined while loading and an empty list for a month without entries; the page tells the
    // two apart.
    return this.entries.value && [...days]
  })

  override async start() {
    const [summary, history] = await this.during(() =>
      Promise.all([this.journey.api.call(CoinsSummary, {}), this.fetchHistory()]),
    )
    if (summary.ok) {
      this.summary.value = summary.data
      return this.show(history)
    }
    // Of all failures, only the one that says there is no coin account isn't an error. The
    // history's reply is then ignored, whatever it is.
    if (summary.refused?.code !== codes.noCoins) return this.giveUp(summary, this.customer)
    this.track('cvn_no_account_coin_summary_account', this.customer)
    // An empty summary lets the page appear, with a balance of 0.
    this.summary.value = {}
    this.collects.value = false
  }

  async chooseMonth() {
    // Without an opening date the wheel offers just this month.
    const months = monthsSince(this.summary.value?.openAcctDate ?? '', this.thisMonth)
    const place = await this.heard(
      this.journey.navigator.sheet(WheelSheet, {
        label: 'เดือน',
        options: months.map((month) => nameMonth(month, this.thisMonth)),
        chosen: months.indexOf(this.month.value),
      }),
    )
    // A wheel closed without a choice gives no place; -1 then finds no month, and all stays as it
    // was.
    const month = months[place ?? -1]
    if (!month) return
    this.month.value = month
    // Cleared before loading, or the old month's entries would stand under the new month's name.
    this.entries.value = undefined
    this.track('cvn_coin_summary_month', {
      month_name: thaiDate(`${month}-01`, 'MMM,yyyy'),
      ...this.customer,
    })
    // The month must be set by now, as the request takes its dates from it.
    return this.show(await this.during(() => this.fetchHistory()))
  }

  /** Takes a second at least, so that no month just flickers past. */
  private async fetchHistory() {
    // Both run at the same time, so a slow answer isn't delayed by a further second.
    const [history] = await Promise.all([
      this.journey.api.call(CoinsTransactions, daysOf(this.month.value)),
      new Promise((resolve) => setTimeout(resolve, 1000)),
    ])
    return history
  }

  /** A list that came is shown, whatever the bank says about it. */
  private show(history: Reply<History>) {
    // Only a failed reply without a list gives up. A good reply whose list is null counts as an
    // empty month.
    if (!history.ok && !history.data) return this.giveUp(history)
    this.entries.value = history.data ?? []
  }

  /**
   * Without a refusal from the bank, the event gets a general message and code 1. The customer's
   * id is handed in for a failed balance only.
   */
  private async giveUp({ refused }: { refused?: Status }, customer = {}) {
    this.track('cvn_coin_summary_api_error', {
      ...customer,
      month_name: thaiDate(`${this.month.value}-01`, 'MMM'),
      error_message: refused ? refused.message : 'Error in loading Coins summary data',
      error_code: String(refused?.code ?? 1),
    })
    // Leaving waits until the failure has been told.
    await this.fail({ refused }, 'coinsTransactionFailedState')
    this.leave()
  }

  /** Back to the landing, which shows what earns coins. */
  leave() {
    closePage(this.journey, this.input.done)
  }

  private get customer() {
    return { customer_id: this.journey.session.userId }
  }
}
