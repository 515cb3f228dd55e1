import { Icon } from './Icon'
import { keepWords } from './keepWords'
import css from './LinkButton.module.css'

interface LinkButtonProps {
  icon: string
  label: string
  onClick(): void
  dataKey?: string
  labelKey?: string
}

/** A line of text that leads on, behind an icon. */
export function LinkButton({ icon, label, onClick, dataKey, labelKey }: LinkButtonProps) {
  return (
    <button type="button" class={css.link} onClick={onClick} data-key={dataKey}>
      <Icon src={icon} size={16} />
      <span data-key={labelKey}>{keepWords(label)}</span>
    </button>
  )
}
