import { Icon } from '../../ui/Icon'
import { picture } from './pictures'
import css from './RemovableRow.module.css'

interface RemovableRowProps {
  name: string
  nameKey?: string
  /** Each with its page key. A line without a text isn't drawn. */
  lines: [text: string | false | undefined, key: string][]
  onRemove(): unknown
}

/** A person in a list that the customer has put together. */
export function RemovableRow({ name, nameKey, lines, onRemove }: RemovableRowProps) {
  return (
    <li class={css.row}>
      <div>
        <b data-key={nameKey}>{name}</b>
        {lines.map(([text, key]) => text && <p data-key={key}>{text}</p>)}
      </div>
      <button type="button" aria-label={`ลบ ${name}`} onClick={() => void onRemove()}>
        <Icon src={picture('delete_icon')} />
      </button>
    </li>
  )
}
