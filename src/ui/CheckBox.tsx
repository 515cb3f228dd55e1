import type { ComponentChildren } from 'preact'
import css from './CheckBox.module.css'

interface CheckBoxProps {
  ticked: boolean
  disabled?: boolean
  onToggle(): void
  class?: string
  dataKey?: string
  /** The label, which ticks the box too. */
  children: ComponentChildren
}

export function CheckBox({ ticked, disabled, onToggle, dataKey, ...label }: CheckBoxProps) {
  return (
    <label class={`${css.label} ${label.class ?? ''}`}>
      <input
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
