/*
 * Shows the overdue total in a head that unfolds into the overdue instalments, the penalty
 * interest and the collection fee. The total is the bank's own figure and isn't summed from the
 * parts here.
 */
import type { DataOf } from '../../../api/operation'
import { formatAmount } from '../../../text/formatAmount'
import css from './OverdueCard.module.css'
import type { getLoanBillData } from './operations'
import { Unfolding } from './Unfolding'

interface OverdueCardProps {
  bill: DataOf<typeof getLoanBillData.data>['billDetail']
  onOpen(): void
}

/** What should have been paid by now. */
export function OverdueCard({ bill, onOpen }: OverdueCardProps) {
  // Field and label in the order they're shown. Being constant, the names are checked against the
  // bill's fields; each also ends up in a data key, so renaming one changes that key too.
  const parts = [
    ['oughtOverdueAmt', 'ยอดผ่อนที่เกินกำหนด'],
    ['oughtPenaltyInst', 'ดอกเบี้ยผิดนัด'],
    ['oughtFee', 'ค่าทวงถามหนี้'],
  ] as const
  return (
    <div class={css.overdue}>
      <Unfolding
        head={
          <span class={css.head}>
            <b data-key="bill_details.card.totalOverdueAmt">ยอดที่ต้องจ่ายทันที</b>
            <strong>{formatAmount(bill.totalOverdueAmt ?? 0)}</strong>
          </span>
        }
        onOpen={onOpen}
        dataKey="bill_details.overdue_card"
        headKey="overdueCard.inkWell"
        iconKey="overdueCard.iconExpand"
      >
        <dl class={css.parts}>
          {parts.map(([part, label]) => (
            <div class={css.part}>
              <dt>{label}</dt>
              <dd data-key={`bill_details.card.${part}`}>{formatAmount(bill[part] ?? 0)}</dd>
            </div>
          ))}
        </dl>
      </Unfolding>
    </div>
  )
}
