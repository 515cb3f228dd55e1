import { formatAmount } from '../../../text/formatAmount'
import { Slider } from '../../../ui/form/Slider'
import css from './CoinSlider.module.css'
import { useWholeNumber } from './useWholeNumber'

interface CoinSliderProps {
  coins: number
  range: { least: number; most: number }
  onMove(coins: number): void
  /** Runs once the customer has moved it, or has typed another number. */
  onMoved(): void
  /** Runs when they leave the field. */
  onLeave(): void
}

/** How many coins, typed or dragged. */
export function CoinSlider({ coins, range, onMove, onMoved, onLeave }: CoinSliderProps) {
  const { least, most } = range
  const field = useWholeNumber({
    digits: String(coins),
    most,
    onType: (digits) => onMove(Number(digits)),
    onLeave: (typed) => {
      onLeave()
      if (typed) onMoved()
    },
  })
  return (
    <div class={css.slider} data-key="loan_drawdown.minimum.coin.value">
      <label>
        ใช้
        <input {...field} style={{ '--letters': formatAmount(most, 0).length }} />
        เหรียญ
      </label>
      <Slider
        aria-label="จำนวนเหรียญที่ใช้"
        min={least}
        max={most}
        value={coins}
        onMove={(coins) => {
          // Who takes the thumb has left the field, though it keeps its focus.
          field.ref.current?.blur()
          onMove(coins)
        }}
        onLetGo={(chosen) => chosen && onMoved()}
      >
        <span>ขั้นต่ำ {formatAmount(least, 0)} เหรียญ</span>
        <span>สูงสุด {formatAmount(most, 0)} เหรียญ</span>
      </Slider>
    </div>
  )
}
