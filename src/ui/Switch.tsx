import type { ComponentChildren } from 'preact'
import css from './Switch.module.css'

interface SwitchProps {
  on: boolean
  disabled?: boolean
  onSwitch(on: boolean): void
  dataKey?: string
  /** Says what is switched. */
  children: ComponentChildren
}

export function Switch({ on, disabled, onSwitch, dataKey, children }: SwitchProps) {
  return (
    <label class={css.switch}>
      {children}
      <input
        type="checkbox"
        // biome-ignore lint/a11y/useAriaPropsForRole: the box itself tells how it stands.
        role="switch"
        checked={on}
        disabled={disabled}
        onChange={(event) => onSwitch(event.currentTarget.checked)}
        data-key={dataKey}
      />
    </label>
  )
}
