import { Icon } from '../../../ui/Icon'
import { icon } from '../../../ui/pictures'
import css from './NumberPad.module.css'

interface NumberPadProps {
  /** There is nothing to type. */
  disabled: boolean
  onDigit(digit: string): void
  onErase(): void
  /** Stands in front of each digit's page key. */
  dataKey: string
}

/** Keys for digits, where the phone's own keyboard would hide the page. */
export function NumberPad({ disabled, onDigit, onErase, dataKey }: NumberPadProps) {
  const digit = (name: string) => (
    <button
      type="button"
      disabled={disabled}
      onClick={() => onDigit(name)}
      data-key={`${dataKey}_${name}`}
    >
      {name}
    </button>
  )
  return (
    <div class={css.pad} data-known data-key={dataKey}>
      {Array.from('123456789', digit)}
      <span />
      {digit('0')}
      <button type="button" aria-label="ลบ" disabled={disabled} onClick={onErase}>
        <Icon src={icon('backspace')} />
      </button>
    </div>
  )
}
