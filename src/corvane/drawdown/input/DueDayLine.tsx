import { FigureLine } from '../parts/FigureLine'
import type { CorvaneDrawdownInputHolder } from './CorvaneDrawdownInputHolder'
import css from './DueDayLine.module.css'

/** On which day of the month the customer pays, which the bank may let them change. */
export function DueDayLine({ holder }: { holder: CorvaneDrawdownInputHolder }) {
  return (
    <FigureLine
      label="กำหนดจ่าย"
      value={
        <button
          type="button"
          class={css.day}
          disabled={!holder.dueDayMayChange.value}
          onClick={() => holder.changeDueDay()}
          data-key="loan_drawdown.dueDate"
        >
          <span data-key="loan_drawdown.inputPageDueDateText">{holder.dueDay}</span>
        </button>
      }
    />
  )
}
