import { formatAmount } from '../../../text/formatAmount'
import { keepWords } from '../../../ui/keepWords'
import { findWords } from '../parts/content'
import { currentRate, equivalentRate } from '../parts/Figures'
import type { CorvaneDrawdownInputHolder, DrawdownInfo } from './CorvaneDrawdownInputHolder'
import css from './InterestRate.module.css'

interface InterestRateProps {
  holder: CorvaneDrawdownInputHolder
  info: DrawdownInfo
}

/** The rate for a month and for a year, and where it comes from when it follows a reference rate. */
export function InterestRate({ holder, info }: InterestRateProps) {
  const { rateDesc = '', baseRate = '', spreadRate = '', ...line } = info.creditLine
  const { monthlyInterestRateWithoutCoin: monthly, yearlyInterestRateWithoutCoin: yearly } = line
  const perMonth = `ร้อยละ ${formatAmount(monthly)} ต่อเดือน`
  if (!holder.product.reference) {
    return (
      <p class={css.rate}>
        <b>{perMonth}</b> *เทียบเท่าร้อยละ {formatAmount(yearly)} ต่อปี
      </p>
    )
  }
  const words = findWords(info.content, 'first', 'INTEREST_REST', rateDesc)
  const reference = {
    name: rateDesc,
    rate: baseRate,
    spread: spreadRate,
    remark: words?.label ?? '',
  }
  const key = 'loan_drawdown.sme_total_installment'
  return (
    <div class={css.rate}>
      <b>{perMonth}</b>
      <p data-key={`${key}_description`}>{keepWords(equivalentRate(yearly, reference))}</p>
      <p class={css.reference} data-key={`${key}_sub_title`}>
        {keepWords(currentRate(reference))}
      </p>
      {words?.remark && (
        <button
          type="button"
          onClick={() => holder.explainInterest()}
          data-key={`${key}_bottom_sheet_button`}
        >
          {words.remark}
        </button>
      )}
    </div>
  )
}
