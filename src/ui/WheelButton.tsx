import { Icon } from './Icon'
import { icon } from './pictures'
import css from './WheelButton.module.css'

interface WheelButtonProps {
  label: string
  /** What is chosen. */
  value: string
  disabled?: boolean
  onClick(): void
  dataKey?: string
}

/** Shows one of many options, and leads to the wheel with the others. */
export function WheelButton({ label, value, disabled, onClick, dataKey }: WheelButtonProps) {
  return (
    <button
      type="button"
      class={css.field}
      aria-label={`${label} ${value}`}
      aria-haspopup="dialog"
      disabled={disabled}
      onClick={onClick}
      data-key={dataKey}
    >
      {value}
      <Icon src={icon('angle_right')} />
    </button>
  )
}
