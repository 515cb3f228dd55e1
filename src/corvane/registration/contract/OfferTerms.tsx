import type * as v from 'valibot'
import { Amount } from '../../parts/Amount'
import css from './OfferTerms.module.css'
import type { offerLines } from './offerLines'

interface OfferTermsProps {
  label: string
  amount: number
  /** In a month, in per cent. */
  interest: number
  lines: v.InferOutput<typeof offerLines>
  /** The page key of a part. */
  dataKey?(part: string): string
}

/** The lines that are shown, by their sequence: what their page key ends with, and their look. */
const kinds: Record<number, [part: string, look?: string]> = {
  1: ['tenor_label'],
  2: ['text_interest_rate', css.interest],
  3: ['txtMinimumRetailRate'],
  4: ['txtRemark', css.remark],
}

/** How much money an offer brings, and what it costs. */
export function OfferTerms({ label, amount, interest, lines, dataKey }: OfferTermsProps) {
  return (
    <div class={css.terms}>
      <p data-key={dataKey?.('offer_amount_label')}>{label}</p>
      <p class={css.amount}>
        <Amount value={amount} dataKey={dataKey?.('offer_amount_value')} />
      </p>
      {lines.map(({ sortSequence, description }) => {
        const [part, look] = kinds[sortSequence] ?? []
        if (!part || !description) return null
        const [before, after] = description.split('{monthlyInterestRate}')
        return (
          <p class={look} data-key={dataKey?.(part)}>
            {before}
            {sortSequence === 2 && <b>{interest}</b>}
            {after}
          </p>
        )
      })}
    </div>
  )
}
