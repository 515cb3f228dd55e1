import { keepWords } from '../../ui/keepWords'
import css from './Row.module.css'

interface RowProps {
  label: string | undefined
  /** A row without a value isn't drawn. Its lines stay lines. */
  value: string | undefined
  /** A strong row is what it's about; a soft one belongs to the row above. */
  look?: 'strong' | 'soft'
  /** The page keys. */
  keys?: { row?: string; label?: string; value?: string }
}

/** One thing that is known, behind its name. */
export function Row({ label, value, look, keys }: RowProps) {
  if (!value) return null
  return (
    <dl class={`${css.row} ${look ? css[look] : ''}`} data-key={keys?.row}>
      <dt data-key={keys?.label}>{keepWords(label)}</dt>
      <dd data-key={keys?.value}>{value}</dd>
    </dl>
  )
}
