import { formatAmount } from '../../text/formatAmount'
import { FieldFrame, type FieldProps } from './FieldFrame'
import css from './SliderField.module.css'

interface SliderFieldProps extends FieldProps<number> {
  min: number
  max: number
  /** How far a press on one of the buttons leads. */
  step: number
  /** The keys of the buttons, and of the ends of the range. */
  lessKey?: string
  moreKey?: string
  minKey?: string
  maxKey?: string
}

/** An amount within a range, which is dragged, or raised and lowered in steps. */
export function SliderField(props: SliderFieldProps) {
  const { min, max, step, lessKey, moreKey, minKey, maxKey, dataKey, ...others } = props
  const { field, label } = others
  const { value } = field
  const lead = (to: number) => {
    field.value = Math.min(max, Math.max(min, to))
  }
  return (
    <FieldFrame {...others}>
      {(control) => (
        <div class={css.slider}>
          <div class={css.amount}>
            <button
              type="button"
              aria-label="ลด"
              disabled={value <= min}
              onClick={() => lead(value - step)}
              data-key={lessKey}
            />
            <output for={control.id}>{formatAmount(value)}</output>
            <button
              type="button"
              aria-label="เพิ่ม"
              disabled={value >= max}
              onClick={() => lead(value + step)}
              data-key={moreKey}
            />
          </div>
          <input
            id={control.id}
            type="range"
            aria-label={label}
            aria-describedby={control['aria-describedby']}
            aria-valuetext={formatAmount(value)}
            min={min}
            max={max}
            step={step}
            value={value}
            onInput={({ currentTarget }) => lead(currentTarget.valueAsNumber)}
            data-key={dataKey}
          />
          <div class={css.ends}>
            <span data-key={minKey}>{formatAmount(min)}</span>
            <span data-key={maxKey}>{formatAmount(max)}</span>
          </div>
        </div>
      )}
    </FieldFrame>
  )
}
