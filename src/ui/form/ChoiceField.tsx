/*
 * Puts the browser's own select over a box that shows the label of the chosen option. The select
 * works with places in the list, not with values, because a value may be of any type while an
 * option element holds text. The field's value is turned into a place to be shown, and a picked
 * place back into a value.
 */
import { Chosen, FieldBox } from './FieldBox'
import css from './FieldBox.module.css'
import type { FieldProps } from './FieldFrame'
import { isSame } from './Form'
import type { Option } from './options'

interface ChoiceFieldProps<Value> extends FieldProps<Value> {
  options: readonly Option<Value>[]
  disabled?: boolean
  /**
   * Called after a pick by hand, not when the field's value is set elsewhere.
   */
  onChoose?(): void
  /** The key of the value that it shows. */
  valueKey?: string
}

/** A choice from a short list, in the phone's own way. */
export function ChoiceField<Value>(props: ChoiceFieldProps<Value>) {
  const { options, disabled, onChoose, dataKey, valueKey, ...others } = props
  const { field, hint } = others
  // It's -1 when no option fits, which selects the hidden empty option and leaves the box without
  // text, so that the hint has its place.
  const chosen = options.findIndex(({ value }) => isSame(value, field.value))
  return (
    <FieldBox {...others}>
      {(control) => (
        <>
          <Chosen
            text={options[chosen]?.label}
            hint={hint}
            arrow={disabled ? undefined : 'down'}
            dataKey={valueKey}
          />
          <select
            {...control}
            class={css.control}
            value={chosen}
            disabled={disabled}
            onChange={({ currentTarget }) => {
              // The place comes back as text. The value is set before `onChoose` is called, so
              // that one can already read it.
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
