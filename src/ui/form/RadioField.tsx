import { useId } from 'preact/hooks'
import { Radio } from '../Radio'
import type { Option } from './ChoiceField'
import css from './RadioField.module.css'

interface RadioFieldProps<Value> {
  /** A form's field, or a signal. */
  field: { value: Value }
  label: string
  options: readonly (Option<Value> & { boxKey?: string; labelKey?: string })[]
}

/** A choice between a few options that all stay in sight. */
export function RadioField<Value>({ field, label, options }: RadioFieldProps<Value>) {
  const name = useId()
  return (
    <fieldset class={css.options} aria-label={label}>
      {options.map(({ value, label, dataKey, boxKey, labelKey }) => (
        <div data-key={boxKey}>
          <Radio
            name={name}
            chosen={value === field.value}
            onChoose={() => {
              field.value = value
            }}
            class={css.option}
            dataKey={dataKey}
          >
            <span data-key={labelKey}>{label}</span>
          </Radio>
        </div>
      ))}
    </fieldset>
  )
}
