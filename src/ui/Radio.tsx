import type { ComponentChildren } from 'preact'
import css from './Radio.module.css'

interface RadioProps {
  /** The same for all options of one question. */
  name: string
  chosen: boolean
  onChoose(): void
  disabled?: boolean
  class?: string
  dataKey?: string
  /** The label, which chooses the option too. */
  children: ComponentChildren
}

/** One of several options. */
export function Radio({ name, chosen, onChoose, disabled, dataKey, ...label }: RadioProps) {
  return (
    <label class={`${css.label} ${label.class ?? ''}`}>
      <input
        type="radio"
        name={name}
        checked={chosen}
        disabled={disabled}
        onChange={onChoose}
        data-key={dataKey}
      />
      {label.children}
    </label>
  )
}
