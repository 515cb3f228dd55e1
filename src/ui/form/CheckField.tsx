import type { ComponentChildren } from 'preact'
import { CheckBox } from '../CheckBox'
import css from './CheckField.module.css'
import { FieldFrame, type FieldProps } from './FieldFrame'

interface CheckFieldProps extends Omit<FieldProps<boolean>, 'label' | 'hint' | 'labelKey'> {
  /** What the customer says by the tick. Whoever taps the words to read them hasn't said it: only the box ticks. */
  children: ComponentChildren
}

/** Something that the customer confirms, or wants. */
export function CheckField({ dataKey, children, ...props }: CheckFieldProps) {
  const { field } = props
  return (
    <FieldFrame {...props}>
      {(control) => (
        <div class={css.tile}>
          <CheckBox
            control={{ ...control, 'aria-labelledby': `${control.id}-words` }}
            ticked={field.value}
            onToggle={() => {
              field.value = !field.value
            }}
            class={css.box}
            dataKey={dataKey}
          />
          <div id={`${control.id}-words`}>{children}</div>
        </div>
      )}
    </FieldFrame>
  )
}
