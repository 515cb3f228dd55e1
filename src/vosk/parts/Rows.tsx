import css from './Rows.module.css'

interface RowsProps {
  rows: { text: string; key?: string; textKey?: string; open(): unknown }[]
}

/** Lines that each lead on. */
export function Rows({ rows }: RowsProps) {
  return (
    <ul class={css.rows}>
      {rows.map(({ text, key, textKey, open }) => (
        <li>
          <button type="button" onClick={() => void open()} data-key={key}>
            <span data-key={textKey}>{text}</span>
          </button>
        </li>
      ))}
    </ul>
  )
}
