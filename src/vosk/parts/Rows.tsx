import type { ComponentChildren } from 'preact'
import css from './Rows.module.css'

interface RowsProps {
  rows: {
    text: ComponentChildren
    /** What became of it. */
    told?: string | false
    /** A line below the text. */
    more?: ComponentChildren
    /** The page keys of the row, and of what it says. */
    key?: string
    textKey?: string
    toldKey?: string
    moreKey?: string
    open(): unknown
  }[]
}

/** Lines that each lead on. */
export function Rows({ rows }: RowsProps) {
  return (
    <ul class={css.rows}>
      {rows.map(({ text, told, more, open, ...keys }) => (
        <li>
          <button type="button" class={css.row} onClick={() => void open()} data-key={keys.key}>
            <span data-key={keys.textKey}>{text}</span>
            {told && (
              <span class={css.told} data-key={keys.toldKey}>
                {told}
              </span>
            )}
            {more && <small data-key={keys.moreKey}>{more}</small>}
          </button>
        </li>
      ))}
    </ul>
  )
}
