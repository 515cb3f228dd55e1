import css from './InterestTable.module.css'

interface InterestTableProps {
  title: string | undefined
  /** How the three columns are called. */
  columns: readonly [string, string, string]
  rows: readonly InterestRow[]
  /** The page keys. */
  keys: { title: string; table: string }
}

interface InterestRow {
  installmentType?: unknown
  interestRate?: unknown
  installmentAmount?: unknown
}

/** What a loan costs, period by period. */
export function InterestTable({ title, columns, rows, keys }: InterestTableProps) {
  if (!rows.length) return null
  const cell = (value: unknown) => (typeof value === 'string' ? value : '')
  return (
    <div class={css.interest}>
      <table data-key={keys.table}>
        <caption data-key={keys.title}>{title}</caption>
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
              <th scope="row">{cell(installmentType)}</th>
              <td>{cell(interestRate)}</td>
              <td>{cell(installmentAmount)}</td>
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  )
}
