/*
 * Draws lines that were prepared beforehand, in the order given. Each becomes one element, chosen
 * first by whether it has a table and then by `as`.
 */
import { Heading } from '../Heading'
import { InterestTable } from '../InterestTable'
import { Remark } from '../Remark'
import { Row } from '../Row'
import css from './LoanLines.module.css'
import type { Line } from './lines'

/** What a page says of a loan. */
export function LoanLines({ lines }: { lines: readonly Line[] }) {
  return <div class={css.lines}>{lines.map(draw)}</div>
}

function draw({ as, label, value, look, table, keys = {} }: Line) {
  // A table wins over `as` and `value`, so this check has to come before the switch.
  if (table) return <InterestTable title={label} {...table} keys={keys} />
  switch (as) {
    case 'heading':
      // Without a label nothing is drawn, so a section that the bank hasn't named has no heading.
      return label && <Heading text={label} dataKey={keys.label} />
    case 'title':
      return label && <h3 data-key={keys.label}>{label}</h3>
    case 'remark':
      return <Remark title={label} text={value} keys={{ title: keys.label, text: keys.value }} />
    case 'band':
      return <hr />
    default:
      return <Row label={label} value={value} look={look} keys={{ ...keys, row: keys.line }} />
  }
}
