import type * as v from 'valibot'
import { Amount } from '../../parts/Amount'
import css from './OfferTerms.module.css'
import type { offerLines } from './offerLines'

interface OfferTermsProps {
  label: string
  amount: number
  /** In a month, in percent. */
  interest: number
  lines: v.InferOutput<typeof offerLines>
  /** The page key of a part. */
  dataKey?(part: string): string
}

/** How much money an offer brings, and what it costs. */
export function OfferTerms({ label, amount, interest, lines, dataKey }: OfferTermsProps) {
  const drawn: Record<number, (text: string) => preact.VNode> = {
    1: (text) => <p data-key={dataKey?.('tenor_label')}>{text}</p>,
    2: (text) => {
      const [before, after] = text.split('{monthlyInterestRate}')
      return (
        <p class={css.interest} data-key={dataKey?.('text_interest_rate')}>
          {before}
          <b>{interest}</b>
          {after}
        </p>
      )
    },
    3: (text) => <p data-key={dataKey?.('txtMinimumRetailRate')}>{text}</p>,
    4: (text) => (
      <p class={css.remark} data-key={dataKey?.('txtRemark')}>
        {text}
      </p>
    ),
  }
  return (
    <div class={css.terms}>
      <p data-key={dataKey?.('offer_amount_label')}>{label}</p>
      <p class={css.amount}>
        <Amount value={amount} dataKey={dataKey?.('offer_amount_value')} />
      </p>
      {lines.map(
        ({ sortSequence, description }) => description && drawn[sortSequence]?.(description),
      )}
    </div>
  )
}
