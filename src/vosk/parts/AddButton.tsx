import { Button } from '../../ui/Button'
import { Icon } from '../../ui/Icon'
import css from './AddButton.module.css'
import { picture } from './pictures'

interface AddButtonProps {
  label: string
  disabled: boolean
  onClick(): unknown
  dataKey?: string
}

/** Leads to one more entry of a list. */
export function AddButton({ disabled, onClick, ...button }: AddButtonProps) {
  return (
    <div class={`${css.add} ${disabled ? css.disabled : ''}`}>
      <Icon src={picture('add_icon')} />
      <Button {...button} type="secondary" disabled={disabled} onClick={() => void onClick()} />
    </div>
  )
}
