/*
 * Groups a product's past draw-downs by month and lets the customer pick a single one. The list
 * comes from whoever opened the page as a signal, and the months and groups are computed from it,
 * so a late entry shows up by itself. `chooseMonth` changes only `month`, and `groups` follows.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { shortThaiDate } from '../../../text/shortThaiDate'
import { WheelSheet } from '../../../ui/WheelSheet'
import type { CorvaneJourney } from '../../CorvaneJourney'
import type { Drawdown } from '../../parts/drawdown'
import { CorvaneDrawdownDetailsPage } from '../details/CorvaneDrawdownDetailsPage'

export interface DrawdownHistoryInput {
  prodPackageId: string
  /** Newest first. One that was just ordered may still come. */
  drawdowns: ReadonlySignal<Drawdown[]>
  done(): void
}

const allMonths = 'ทุกเดือน'

export class CorvaneDrawdownHistoryHolder extends PageHolder<CorvaneJourney, DrawdownHistoryInput> {
  override readonly screen = 'corvane_loan_draw_down_history'
  /** What the customer can choose from. */
  readonly months = computed(() =>
    [...new Set([allMonths, ...this.input.drawdowns.value.map(monthOf)])].filter(Boolean),
  )
  /**
   * Holds the month's label and not its place, so the choice survives when a new month joins the
   * list.
   */
  readonly month = signal(allMonths)
  /** What is shown, month by month. */
  readonly groups = computed(() => {
    const groups: { month: string; drawdowns: Drawdown[] }[] = []
    for (const drawdown of this.input.drawdowns.value) {
      const month = monthOf(drawdown)
      if (![allMonths, month].includes(this.month.value)) continue
      // Only the latest group is compared, so the order of the list matters: a month that came
      // back after another would get a second group.
      const last = groups.at(-1)
      if (last?.month === month) last.drawdowns.push(drawdown)
      else groups.push({ month, drawdowns: [drawdown] })
    }
    return groups
  })

  async chooseMonth() {
    // Kept for the whole choice, so that the place is looked up in the same list the sheet showed.
    const months = this.months.value
    const place = await this.heard(
      this.journey.navigator.sheet(WheelSheet, {
        label: 'เลือกเดือน',
        options: months,
        chosen: months.indexOf(this.month.value),
        prefix: 'drawdown_history.month_',
      }),
    )
    // Compared with undefined because place 0, all months, is a valid choice.
    if (place === undefined) return
    this.track('cvn_loan_summ_dd_hist_month', { product_code: this.input.prodPackageId })
    this.month.value = months[place] ?? allMonths
  }

  open({ loanDrawdownNo = '', trxnFlag }: Drawdown) {
    const { prodPackageId } = this.input
    this.track('cvn_loan_summ_dd_det', {
      entry_point: 'cvn_drawdown_history',
      product_code: prodPackageId,
      drawdown_feature: trxnFlag,
    })
    void this.journey.navigator.push(CorvaneDrawdownDetailsPage, {
      prodPackageId,
      drawdownId: loanDrawdownNo,
    })
  }
}

/** The year is named unless it's the present one. What has no date belongs to no month. */
function monthOf({ drawdownDateTime }: Drawdown) {
  // '2026-12-31 23:50:00' is cut to its date, told as '31 ธ.ค. 69' and, without the day, becomes
  // 'ธ.ค. 69'. A missing date gives an empty text, which `months` filters out.
  return shortThaiDate(drawdownDateTime?.split(' ')[0]).replace(/^\d+ /, '')
}
