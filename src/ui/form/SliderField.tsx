import { useSignal } from '@preact/signals'
import { formatAmount } from '../../text/formatAmount'
import { FieldFrame, type FieldProps } from './FieldFrame'
import { Slider } from './Slider'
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
  /** Where the thumb is before it's let go. */
  const dragged = useSignal<number | undefined>(undefined)
  const value = dragged.value ?? field.value
  const within = (amount: number) => Math.min(max, Math.max(min, amount))
  const lead = (to: number) => {
    field.value = within(to)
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
          <Slider
            id={control.id}
            aria-label={label}
            aria-describedby={control['aria-describedby']}
            aria-valuetext={formatAmount(value)}
            min={min}
            // The browser stops at whole steps, and the last one may be shorter.
            max={min + Math.ceil((max - min) / step) * step}
            step={step}
            value={value}
            onMove={(amount) => {
              dragged.value = within(amount)
            }}
            onLetGo={(chosen) => {
              if (chosen) field.value = dragged.value ?? value
              dragged.value = undefined
            }}
            data-key={dataKey}
          >
            <span data-key={minKey}>{formatAmount(min)}</span>
            <span data-key={maxKey}>{formatAmount(max)}</span>
          </Slider>
        </div>
      )}
    </FieldFrame>
  )
}
