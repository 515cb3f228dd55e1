/*
 * Sets an icon beside a secondary button. `disabled` reaches both the row's style and the button,
 * and `iconKey` is kept from the button's props because it marks the icon alone.
 */
import { Button } from '../../ui/Button'
import { Icon } from '../../ui/Icon'
import css from './AddButton.module.css'
import { picture } from './pictures'

interface AddButtonProps {
  label: string
  disabled: boolean
  onClick(): void
  dataKey?: string
  iconKey?: string
}

/** Leads to one more entry of a list. */
export function AddButton({ iconKey, ...props }: AddButtonProps) {
  return (
    <div class={`${css.add} ${props.disabled ? css.disabled : ''}`}>
      <span data-key={iconKey}>
        <Icon src={picture('add_icon')} />
      </span>
      <Button {...props} type="secondary" />
    </div>
  )
}
