import { Icon } from '../../ui/Icon'
import { picture } from './pictures'
import css from './RemovableRow.module.css'

interface RemovableRowProps {
  name: string
  /** Each with its page key. A line without a text isn't drawn. */
  lines: [text: string | false | undefined, key: string][]
  /** Without it the row stays. */
  onRemove?: (() => unknown) | false
  keys: { row?: string; name: string; remove?: string }
}

/** A person in a list that the customer has put together. */
export function RemovableRow({ name, lines, onRemove, keys }: RemovableRowProps) {
  return (
    <li class={css.row} data-key={keys.row}>
      <div>
        <b data-key={keys.name}>{name}</b>
        {lines.map(([text, key]) => text && <p data-key={key}>{text}</p>)}
      </div>
      {onRemove && (
        <button
          type="button"
          aria-label={`ลบ ${name}`}
          onClick={() => void onRemove()}
          data-key={keys.remove}
        >
          <Icon src={picture('delete_icon')} />
        </button>
      )}
    </li>
  )
}
