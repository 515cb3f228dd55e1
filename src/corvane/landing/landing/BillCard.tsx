import { formatAmount } from '../../../text/formatAmount'
import { thaiDate } from '../../../text/thaiDate'
import { Button } from '../../../ui/Button'
import { keepWords } from '../../../ui/keepWords'
import { Amount } from '../../parts/Amount'
import { MoreLink } from '../../parts/MoreLink'
import css from './BillCard.module.css'
import type { CorvaneLandingHolder, Landing } from './CorvaneLandingHolder'

interface BillCardProps {
  holder: CorvaneLandingHolder
  bill: Landing['payment'][number]
  payable: boolean
}

/** What the customer has to pay now. */
export function BillCard({ holder, bill, payable }: BillCardProps) {
  return (
    <section class={css.card}>
      <header>
        <h2>ใบแจ้งยอด</h2>
        {!bill.isDisabledBillCta && (
          <MoreLink
            label="ใบแจ้งยอด"
            onClick={() => holder.openBill()}
            dataKey="landing_bill_summary_card_see_more_button"
          />
        )}
      </header>
      <div class={css.row}>
        <div>
          <p>ที่ต้องจ่ายงวดนี้</p>
          <p class={css.total}>
            <Amount
              value={bill.totalDueAmount}
              dataKey="landing.bill_summary_card.total_due_amount_text"
            />
          </p>
          {bill.isOverdue ? (
            <p class={css.overdue}>
              <b data-key="landing.bill_summary_card.due_date_text">
                {keepWords('เป็นยอดเกินกำหนด')} {formatAmount(bill.overdueAmount ?? 0)}
              </b>
              {bill.overdueDay && (
                <span data-key="landing.bill_summary_card.over_due_day">
                  เกินกำหนด {bill.overdueDay} วัน
                </span>
              )}
            </p>
          ) : (
            bill.dueDate && (
              <p class={css.due} data-key="landing.bill_summary_card.due_date_text">
                กำหนดจ่าย {shortDate(bill.dueDate)}
              </p>
            )
          )}
        </div>
        <div class={css.pay}>
          <Button
            label="จ่ายเลย"
            disabled={!payable}
            onClick={() => holder.pay()}
            dataKey="landing_bill_summary_card_button"
          />
        </div>
      </div>
    </section>
  )
}

/** A date of this year needs no year. */
function shortDate(text: string) {
  const thisYear = thaiDate(text, 'yyyy') === thaiDate(new Date().toISOString(), 'yyyy')
  return thaiDate(text, thisYear ? 'dd MMM' : 'dd MMM yy') ?? text
}
