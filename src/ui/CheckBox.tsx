import type { ComponentChildren } from 'preact'
import css from './CheckBox.module.css'
import type { Control } from './form/FieldFrame'

interface CheckBoxProps {
  ticked: boolean
  disabled?: boolean
  onToggle(): void
  class?: string
  dataKey?: string
  /** What a form says of it. */
  control?: Control & { 'aria-labelledby': string }
  /** The label, which ticks the box too. */
  children?: ComponentChildren
}

export function CheckBox({
  ticked,
  disabled,
  onToggle,
  dataKey,
  control,
  ...label
}: CheckBoxProps) {
  return (
    <label class={`${css.label} ${label.class ?? ''}`}>
      <input
        {...control}
        type="checkbox"
        checked={ticked}
        disabled={disabled}
        onChange={onToggle}
        data-key={dataKey}
      />
      {label.children}
    </label>
  )
}
