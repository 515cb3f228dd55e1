import { formatAmount } from '../../text/formatAmount'
import css from './Amount.module.css'

interface AmountProps {
  value: number
  /** How much of the fraction is shown. The rest is left out: nobody reads of more than there is. */
  digits?: number
  dataKey?: string
}

/** An amount of money: the whole large, as the text around it, and the rest small. */
export function Amount({ value, digits = 2, dataKey }: AmountProps) {
  const [whole, fraction = ''] = formatAmount(value).split('.')
  return (
    <span class={css.amount} data-key={dataKey}>
      {whole}
      <small>.{fraction.slice(0, digits)}</small>
    </span>
  )
}
