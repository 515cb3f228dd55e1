import type { ComponentChildren } from 'preact'
import { CheckBox } from '../CheckBox'
import { FieldFrame, type FieldProps } from './FieldFrame'

interface CheckFieldProps extends Omit<FieldProps<boolean>, 'label' | 'hint' | 'labelKey'> {
  /** What the customer says by the tick. A link inside opens without ticking. */
  children: ComponentChildren
}

/** Something that the customer confirms, or wants. */
export function CheckField({ dataKey, children, ...props }: CheckFieldProps) {
  const { field } = props
  return (
    <FieldFrame {...props}>
      {(control) => (
        <CheckBox
          control={control}
          ticked={field.value}
          onToggle={() => {
            field.value = !field.value
          }}
          dataKey={dataKey}
        >
          {children}
        </CheckBox>
      )}
    </FieldFrame>
  )
}
