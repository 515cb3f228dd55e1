import { formatAmount } from '../../../text/formatAmount'
import { Icon } from '../../../ui/Icon'
import { Ring } from '../../../ui/Ring'
import { Amount } from '../../parts/Amount'
import { ProductLogo } from '../../parts/ProductLogo'
import { picture } from '../../pictures'
import type { LoanSummary } from './CorvaneLoanSummaryHolder'
import css from './CreditLineCard.module.css'

interface CreditLineCardProps {
  summary: LoanSummary
  /** The product's name. */
  product: string
}

export function CreditLineCard({ summary, product }: CreditLineCardProps) {
  const line = summary.creditLine
  const { usedBalance, limitAmt, limitBalance } = line ?? {}
  const closed = line?.isDisabledAccount
  return (
    <article class={`${css.card} ${closed ? css.closed : ''}`}>
      <ProductLogo path={summary.imagePath} name={product} dataKey="loan_summary.image.header" />
      <div class={css.line}>
        <p class={css.used}>
          ใช้ไป
          {usedBalance !== undefined && (
            <b>
              <Amount value={usedBalance} dataKey="loan_summary.text.used_amount" />
            </b>
          )}
          {limitAmt !== undefined && (
            <span data-key="loan_summary.text.amount">{`วงเงิน ${formatAmount(limitAmt)}`}</span>
          )}
        </p>
        <div class={css.rest}>
          <p class={css.left}>
            คงเหลือ
            {limitBalance !== undefined && (
              <span data-key="loan_summary.text.unused_amount">{formatAmount(limitBalance)}</span>
            )}
          </p>
          <Ring
            share={(limitBalance ?? 0) / (limitAmt ?? 1)}
            dataKey="loan_summary.indicator.circular_indicator"
          />
        </div>
      </div>
      {line?.limitStatus === 'Frozen' && (
        <p class={css.frozen}>
          <Icon src={picture('ic_info')} dataKey="loan_summary.icon.account_frozen" />
          <span data-key="loan_summary.text.account_frozen">{line.frozenStatusDesc}</span>
        </p>
      )}
    </article>
  )
}
