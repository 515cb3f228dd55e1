import { formatAmount } from '../../../text/formatAmount'
import { shortThaiDate } from '../../../text/shortThaiDate'
import { Button } from '../../../ui/Button'
import { Icon } from '../../../ui/Icon'
import { Amount } from '../../parts/Amount'
import { picture } from '../../pictures'
import css from './BillCard.module.css'
import type { CorvaneLoanSummaryHolder, LoanSummary } from './CorvaneLoanSummaryHolder'

interface BillCardProps {
  holder: CorvaneLoanSummaryHolder
  summary: LoanSummary
}

/** What is due now, and how it gets paid. */
export function BillCard({ holder, summary }: BillCardProps) {
  const { billInfo: bill, autoDebit } = summary
  return (
    <article class={css.card}>
      <div class={css.due}>
        <p>
          ที่ต้องจ่ายงวดนี้
          <b>
            <Amount
              value={bill?.outstandingTotal ?? 0}
              dataKey="loan_summary.text.out_standing_bill"
            />
          </b>
          {bill?.isOverdue && (
            <>
              <strong data-key="loan_summary.text.over_due_amount">
                {`เป็นยอดเกินกำหนด ${formatAmount(bill.overdueAmt ?? 0)}`}
              </strong>
              {bill.overdueDay !== undefined && (
                <small data-key="loan_summary.text.over_due_days">
                  {`เกินกำหนด ${bill.overdueDay} วัน`}
                </small>
              )}
            </>
          )}
          {bill?.isOverdue === false && bill.dueDate && (
            <span data-key="loan_summary.text.due_date">
              {`กำหนดจ่าย ${shortThaiDate(bill.dueDate)}`}
            </span>
          )}
        </p>
        <div class={css.pay}>
          <Button
            label="จ่ายเลย"
            disabled={!holder.payable.value}
            onClick={() => holder.pay()}
            dataKey="loan_summary.button.pay_now"
          />
        </div>
      </div>
      {autoDebit?.isAutoDebit && (
        <button
          type="button"
          class={css.autoDebit}
          onClick={() => holder.explainAutoDebit()}
          data-key="loan_summary.button.auto_debit"
        >
          <Icon src={picture('ic_info')} size={16} dataKey="loan_summary.image.auto_debit" />
          <span data-key="loan_summary.text.auto_debit">{autoDebit.description}</span>
        </button>
      )}
    </article>
  )
}
