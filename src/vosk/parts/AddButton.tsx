import { Button } from '../../ui/Button'
import { Icon } from '../../ui/Icon'
import css from './AddButton.module.css'
import { picture } from './pictures'

interface AddButtonProps {
  label: string
  disabled: boolean
  onClick(): void
  dataKey?: string
}

/** Leads to one more entry of a list. */
export function AddButton(props: AddButtonProps) {
  return (
    <div class={`${css.add} ${props.disabled ? css.disabled : ''}`}>
      <Icon src={picture('add_icon')} />
      <Button {...props} type="secondary" />
    </div>
  )
}
