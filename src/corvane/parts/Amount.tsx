import { formatAmount } from '../../text/formatAmount'
import css from './Amount.module.css'

/** An amount that stands out, in the size of the text around it: the part behind the point is smaller. */
export function Amount({ of: amount, dataKey }: { of: number; dataKey?: string }) {
  const [whole, fraction] = formatAmount(amount).split('.')
  return (
    <span class={css.amount} data-key={dataKey}>
      {whole}
      <small>.{fraction}</small>
    </span>
  )
}
