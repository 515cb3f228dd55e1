import { useId } from 'preact/hooks'
import { keepWords } from '../keepWords'
import { Radio } from '../Radio'
import { FieldFrame, FieldLabel, type FieldProps } from './FieldFrame'
import type { Option } from './options'
import css from './RadioField.module.css'

interface RadioFieldProps<Value> extends FieldProps<Value> {
  options: readonly (Option<Value> & { disabled?: boolean; boxKey?: string; labelKey?: string })[]
  /** Each option has a line of its own, however short it is. */
  list?: boolean
}

/** A choice between a few options that all stay in sight. */
export function RadioField<Value>({ options, list, ...props }: RadioFieldProps<Value>) {
  const { field, label, silent, hint, dataKey } = props
  const name = useId()
  return (
    <FieldFrame {...props}>
      {(control) => (
        <>
          {!silent && (
            <p class={css.question}>
              <FieldLabel {...props} />
            </p>
          )}
          {hint && <p class={css.hint}>{hint}</p>}
          <div
            {...control}
            class={list ? css.list : css.options}
            role="radiogroup"
            aria-label={label}
            data-key={dataKey}
          >
            {options.map(({ value, label, disabled, dataKey, boxKey, labelKey }) => (
              <div data-key={boxKey}>
                <Radio
                  name={name}
                  chosen={value === field.value}
                  onChoose={() => {
                    field.value = value
                  }}
                  disabled={disabled}
                  class={css.option}
                  dataKey={dataKey}
                >
                  <span data-key={labelKey}>{keepWords(label)}</span>
                </Radio>
              </div>
            ))}
          </div>
        </>
      )}
    </FieldFrame>
  )
}
