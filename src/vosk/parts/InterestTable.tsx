import css from './InterestTable.module.css'

interface InterestTableProps {
  title: string | undefined
  /** How the three columns are called. */
  columns: readonly string[]
  rows: readonly InterestRow[]
  /** The page keys of the whole, of its title, and of the table. */
  keys: { line?: string; label?: string; value?: string }
}

export interface InterestRow {
  installmentType?: unknown
  interestRate?: unknown
  installmentAmount?: unknown
}

/** What a loan costs, period by period. */
export function InterestTable({ title, columns, rows, keys }: InterestTableProps) {
  return (
    <div class={css.interest} data-key={keys.line}>
      <table data-key={keys.value}>
        <caption data-key={keys.label}>{title}</caption>
        <thead>
          <tr>
            {columns.map((column) => (
              <th scope="col">{column}</th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rows.map(({ installmentType, interestRate, installmentAmount }) => (
            <tr>
              <th scope="row">{String(installmentType ?? '')}</th>
              <td>{String(interestRate ?? '')}</td>
              <td>{String(installmentAmount ?? '')}</td>
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  )
}
