import css from './Button.module.css'
import { keepWords } from './keepWords'

interface ButtonProps {
  label: string
  onClick(): void
  /** A text button stands in a popup. */
  type?: 'primary' | 'secondary' | 'text'
  disabled?: boolean
  dataKey?: string
}

export function Button({ label, onClick, type = 'primary', disabled, dataKey }: ButtonProps) {
  return (
    <button
      type="button"
      class={`${css.button} ${css[type]}`}
      disabled={disabled}
      onClick={onClick}
      data-key={dataKey}
    >
      {keepWords(label)}
    </button>
  )
}
