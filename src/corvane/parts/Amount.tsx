import { formatAmount } from '../../text/formatAmount'
import css from './Amount.module.css'

interface AmountProps {
  value: number
  digits?: number
  dataKey?: string
}

/** An amount of money: the whole large, as the text around it, and the rest small. */
export function Amount({ value, digits = 2, dataKey }: AmountProps) {
  const [whole, fraction] = formatAmount(value, digits).split('.')
  return (
    <span class={css.amount} data-key={dataKey}>
      {whole}
      <small>.{fraction}</small>
    </span>
  )
}
