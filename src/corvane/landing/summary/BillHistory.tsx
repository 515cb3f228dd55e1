import { formatAmount } from '../../../text/formatAmount'
import { shortThaiDate } from '../../../text/shortThaiDate'
import { Icon } from '../../../ui/Icon'
import { Spinner } from '../../../ui/Spinner'
import { picture } from '../../pictures'
import css from './BillHistory.module.css'
import type { CorvaneLoanSummaryHolder } from './CorvaneLoanSummaryHolder'
import { EmptyHistory } from './EmptyHistory'

export function BillHistory({ holder }: { holder: CorvaneLoanSummaryHolder }) {
  const bills = holder.bills.value
  if (!bills) {
    return (
      <div class={css.waiting}>
        <Spinner />
      </div>
    )
  }
  if (!bills.length) return <EmptyHistory words={holder.label('BILL', 'NO_TRANSACTION')} />
  return (
    <ul class={css.bills} data-key="loan_summary.listView.bill_history">
      {bills.map((bill) => (
        <li>
          <button
            type="button"
            onClick={() => holder.openBill(bill)}
            data-key="loan_summary.listView.bill_history_item"
          >
            {shortThaiDate(bill.billDate)}
            <b>{formatAmount(bill.billTotalAmt ?? 0)}</b>
            <Icon src={picture('ic_right_arrow')} size={16} />
          </button>
        </li>
      ))}
    </ul>
  )
}
