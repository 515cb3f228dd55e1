import { Icon } from '../Icon'
import { icon } from '../pictures'
import { FieldBox } from './FieldBox'
import css from './FieldBox.module.css'
import type { Field } from './Form'

/** What a customer may choose, and how they read it. */
export interface Option<Value> {
  value: Value
  label: string
  dataKey?: string
}

interface ChoiceFieldProps<Value> {
  field: Field<Value>
  label: string
  options: readonly Option<Value>[]
  note?: string
  disabled?: boolean
  onChoose?(): void
  /** The keys of the whole, of the control, and of the value that it shows. */
  boxKey?: string
  dataKey?: string
  valueKey?: string
}

/** A choice from a short list, in the phone's own way. */
export function ChoiceField<Value>(props: ChoiceFieldProps<Value>) {
  const { field, label, options, note, disabled, onChoose, boxKey, dataKey, valueKey } = props
  const chosen = options.findIndex(({ value }) => value === field.value)
  return (
    <FieldBox field={field} label={label} note={note} boxKey={boxKey}>
      {(control) => (
        <>
          <span class={css.value} aria-hidden="true" data-key={valueKey}>
            {options[chosen]?.label}
          </span>
          {!disabled && (
            <span class={css.arrow}>
              <Icon src={icon('angle_down')} />
            </span>
          )}
          <select
            {...control}
            class={css.control}
            value={chosen}
            disabled={disabled}
            onChange={({ currentTarget }) => {
              const option = options[Number(currentTarget.value)]
              if (!option) return
              field.value = option.value
              onChoose?.()
            }}
            data-key={dataKey}
          >
            <option value={-1} hidden />
            {options.map(({ label, dataKey }, place) => (
              <option value={place} data-key={dataKey}>
                {label}
              </option>
            ))}
          </select>
        </>
      )}
    </FieldBox>
  )
}
