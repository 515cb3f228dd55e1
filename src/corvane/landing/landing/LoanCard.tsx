/*
 * Shows the used, total and remaining limit of an account, and below them what can be done about
 * drawing money. The card is told only whether it is the current one. Landing, account and
 * drawdown come from the holder, whichever place in the pager the card fills. Its buttons hand
 * over to the holder and change nothing themselves.
 */
import { formatAmount } from '../../../text/formatAmount'
import { Button } from '../../../ui/Button'
import { Icon } from '../../../ui/Icon'
import { icon } from '../../../ui/pictures'
import { Ring } from '../../../ui/Ring'
import { Amount } from '../../parts/Amount'
import { MoreLink } from '../../parts/MoreLink'
import { ProductLogo } from '../../parts/ProductLogo'
import type { CorvaneLandingHolder } from './CorvaneLandingHolder'
import css from './LoanCard.module.css'

/** What the customer has borrowed and what they can have. */
export function LoanCard({ holder, current }: { holder: CorvaneLandingHolder; current: boolean }) {
  const landing = holder.landing.value
  const account = holder.account.value
  // Has three states: undefined draws no button, true draws the one for money, and false the one
  // that explains the block. That is why false is compared strictly below: a plain negation would
  // show a block before anything is known.
  const drawdown = holder.drawdown.value
  // Without an account both limits count as 0. The ring divides them only when the total is above
  // 0, as 0 / 0 would give NaN; 5000 left of 20000 gives a share of 0.25.
  const { totalCreditLimit: total = 0, remainingCreditLimit: remaining = 0 } = account ?? {}
  // The entries that don't apply are false or undefined, and have to be filtered out before
  // joining, or those words would end up in the class.
  const looks = [css.card, account?.isDisabledAccount && css.disabled, !current && css.other]
  return (
    <section class={looks.filter(Boolean).join(' ')} aria-hidden={!current}>
      <div class={css.header}>
        <ProductLogo
          path={landing?.productLogo.imagePath ?? ''}
          name={landing?.productName ?? ''}
          dataKey="landing.coin_summary_key_product_logo"
        />
        <MoreLink
          label="รายละเอียดวงเงิน"
          onClick={() => holder.openSummary()}
          dataKey="landing.loan_summary_card.see_more_button"
        />
      </div>
      <div class={css.amounts}>
        <div>
          <p>ใช้ไป</p>
          <p class={css.used}>
            <Amount
              value={account?.usedCreditLimit ?? 0}
              dataKey="landing.loan_summary_card.used_amount_text"
            />
          </p>
          <p data-key="landing.loan_summary_card.amount_text">วงเงิน {formatAmount(total)}</p>
        </div>
        <div class={css.left}>
          <p>
            <small>คงเหลือ</small>
            <span data-key="landing.loan_summary_card.unused_amount_text">
              {formatAmount(remaining)}
            </span>
          </p>
          <Ring
            share={total > 0 ? remaining / total : 0}
            dataKey="landing.loan_summary_card.circular_indicator"
          />
        </div>
      </div>
      {drawdown?.enableDrawdown && (
        <Button
          label="เบิกใช้วงเงิน"
          onClick={() => holder.drawMoney()}
          dataKey="landing_loan_summary_card.button"
        />
      )}
      {drawdown?.enableDrawdown === false && (
        <button
          type="button"
          class={css.block}
          onClick={() => holder.explainBlock()}
          data-key="landing.loan_summary_card.right_chevron_fail_button"
        >
          <Icon src={icon('circle_alert')} />
          <span>
            <b>{drawdown.header}</b>
            {drawdown.description}
          </span>
          <Icon src={icon('angle_right')} />
        </button>
      )}
    </section>
  )
}
