import { Button } from '../../../ui/Button'
import { DrawdownCard } from '../../parts/DrawdownCard'
import type { CorvaneLoanSummaryHolder } from './CorvaneLoanSummaryHolder'
import css from './DrawdownHistory.module.css'
import { EmptyHistory } from './EmptyHistory'

/** More than these are on a page of their own. */
const shown = 5

/** The latest draw-downs. */
export function DrawdownHistory({ holder }: { holder: CorvaneLoanSummaryHolder }) {
  const drawdowns = holder.drawdowns.value
  if (!drawdowns.length) {
    return <EmptyHistory words={holder.label('DRAWDOWN', 'NO_TRANSACTION')} />
  }
  return (
    <>
      <ul class={css.drawdowns} data-key="loan_summary.listView.withdrawal_history">
        {drawdowns.slice(0, shown).map((drawdown) => (
          <DrawdownCard
            drawdown={drawdown}
            prodPackageId={holder.input.prodPackageId}
            onOpen={() => holder.openDrawdown(drawdown)}
          />
        ))}
      </ul>
      {drawdowns.length > shown && (
        <div class={css.all}>
          <Button
            type="text"
            label="ดูทั้งหมด"
            onClick={() => holder.openHistory()}
            dataKey="loan_summary.button.withdrawal_history_viewAll"
          />
        </div>
      )}
    </>
  )
}
