import { useLayoutEffect, useRef } from 'preact/hooks'
import { useStateHolder } from '../../../journey/PageHolder'
import { Page } from '../../../ui/Page'
import { WheelButton } from '../../../ui/WheelButton'
import { DrawdownCard } from '../../parts/DrawdownCard'
import { picture } from '../../pictures'
import {
  CorvaneDrawdownHistoryHolder,
  type DrawdownHistoryInput,
} from './CorvaneDrawdownHistoryHolder'
import css from './CorvaneDrawdownHistoryPage.module.css'

/** Every draw-down of a product, or those of one month. */
export function CorvaneDrawdownHistoryPage(input: DrawdownHistoryInput) {
  const holder = useStateHolder(CorvaneDrawdownHistoryHolder, input)
  const groups = holder.groups.value
  const month = useRef<HTMLDivElement>(null)
  // Another month is read from its beginning.
  useLayoutEffect(() => month.current?.closest('main')?.scrollTo(0, 0), [holder.month.value])
  return (
    <Page
      title="ประวัติการใช้ QZ"
      titleKey="drawdown_history.appBar.app_bar"
      back={{ key: 'loan_summary.button.back', run: () => input.done() }}
      grey
    >
      <div class={css.month} ref={month}>
        <WheelButton
          label="เดือน"
          value={holder.month.value}
          onClick={() => holder.chooseMonth()}
          dataKey="drawdown_history.monthDropDown"
        />
      </div>
      {groups.length > 0 ? (
        <div class={css.list} data-key="drawdown_history.listView.withdrawal_history">
          {groups.map(({ month, drawdowns }) => (
            <section>
              {month && <h2>{month}</h2>}
              <ul>
                {drawdowns.map((drawdown) => (
                  <DrawdownCard
                    drawdown={drawdown}
                    prodPackageId={input.prodPackageId}
                    onOpen={() => holder.open(drawdown)}
                  />
                ))}
              </ul>
            </section>
          ))}
        </div>
      ) : (
        <div class={css.empty}>
          <img src={picture('img_mascot')} width="120" height="120" alt="" />
          <p>คุณไม่มีประวัติยืมเงินเดือนนี้</p>
        </div>
      )}
    </Page>
  )
}
