/*
 * Draws the balance, the month's button and below them the history, or a notice in its place. The
 * body appears once the holder has a summary. Choosing a month goes through the holder, whose
 * signals then redraw the page.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Page } from '../../../ui/Page'
import { WheelButton } from '../../../ui/WheelButton'
import { Balance } from './Balance'
import { CorvaneMyCoinsHolder } from './CorvaneMyCoinsHolder'
import css from './CorvaneMyCoinsPage.module.css'
import { History } from './History'
import { NoHistory } from './NoHistory'
import { useRetreat } from './useRetreat'

/** The customer's coins, and how they came and went month by month. */
export function CorvaneMyCoinsPage(input: { done(): void }) {
  const holder = useStateHolder(CorvaneMyCoinsHolder, input)
  // The ref sits on the balance alone, while the style applies to the block that holds both the
  // balance and the month's button. The scroll handler belongs to the body, so the three have to
  // stay on these elements.
  const { top, style, onScroll } = useRetreat()
  const summary = holder.summary.value
  const collects = holder.collects.value
  // Undefined while a month loads, when neither list nor notice is shown; an empty list brings the
  // notice for that month. Without an account it stays undefined, and the notice with the start
  // button shows instead.
  const days = holder.days.value
  return (
    <Page
      title="เหรียญของฉัน"
      titleKey="loyalty.coinSummary.appBar"
      back={{ key: 'loyalty.coinsummary.backButton', run: () => holder.leave() }}
      scrollKey="loyalty.coinsummary"
    >
      {summary && (
        <div class={css.body} onScroll={onScroll} data-key="loyalty.coinsummarybodyPage">
          <div class={css.top} style={style}>
            <div ref={top}>
              <Balance {...summary} />
            </div>
            <div class={css.month}>
              <WheelButton
                label="เดือน"
                value={holder.monthName.value}
                disabled={!collects}
                onClick={() => holder.chooseMonth()}
                dataKey="loyalty.coinSummary.dropdown"
              />
            </div>
          </div>
          {!collects && (
            <NoHistory
              picture="no_coin_summary_account"
              message="ประวัติการได้และใช้เหรียญจะแสดงที่นี่"
              onStart={() => holder.leave()}
            />
          )}
          {days?.length === 0 && <NoHistory picture="no_trans_icon" message="ไม่มีประวัติเหรียญเดือนนี้" />}
          {days && days.length > 0 && <History days={days} />}
        </div>
      )}
    </Page>
  )
}
