/*
 * Draws the bill that its holder loads: the total, the dates, the overdue part and a card for each
 * draw-down. The page reads the holder's signals while rendering, so a reload after a payment
 * shows by itself. Taps go back to the holder, which tracks them, opens the payment or leaves. The
 * cards keep no amounts of their own; they get them from the bill as it now stands.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { formatAmount } from '../../../text/formatAmount'
import { shortThaiDate } from '../../../text/shortThaiDate'
import { Button } from '../../../ui/Button'
import { Icon } from '../../../ui/Icon'
import { Page } from '../../../ui/Page'
import { picture } from '../../pictures'
import { type BillDetailsInput, CorvaneBillDetailsHolder } from './CorvaneBillDetailsHolder'
import css from './CorvaneBillDetailsPage.module.css'
import { InstalmentCard } from './InstalmentCard'
import { OverdueCard } from './OverdueCard'

/** One bill: what is due, until when, and of which draw-downs. */
export function CorvaneBillDetailsPage(input: BillDetailsInput) {
  const holder = useStateHolder(CorvaneBillDetailsHolder, input)
  // All three are undefined until the bill is there. The page then has its general title, no body
  // and a pay button that can't be pressed. The button also stays disabled when the bill comes
  // without a toggle.
  const { billDetail: bill, content, toggle } = holder.bill.value ?? {}
  // Of several matching entries the last one counts; without any, the heading is left out.
  const title = content?.findLast(
    ({ sectionCode, labelCode }) => sectionCode === 'HEADER' && labelCode === 'TITLE',
  )
  // An overdue total of exactly 0 hides the overdue card. Other amounts that the bank leaves out
  // are shown as 0. The data key of each instalment card ends in its place, so the latest
  // draw-down has 0 whatever its number is.
  return (
    <Page
      title={shortThaiDate(bill?.billDate) || 'ใบแจ้งยอด'}
      titleKey="bill_details.appBar.app_bar"
      back={{ key: 'bill_details.button.back', run: () => holder.leave() }}
      grey
      footer={
        <Button
          label="จ่ายเลย"
          disabled={!toggle?.enableRepayment}
          onClick={() => holder.pay()}
          dataKey="bill_details.pay_now_button"
        />
      }
    >
      {bill && (
        <div class={css.bill}>
          {title && <h2>{title.label}</h2>}
          <section class={css.due} data-key="bill_details.bill_details_section">
            <p>ที่ต้องจ่ายงวดนี้</p>
            <b data-key="bill_details.card.outstandingTotal">
              {formatAmount(bill.historyTotalBillAmt ?? 0)}
            </b>
            <dl>
              <div>
                <dt>สรุปยอดวันที่</dt>
                <dd data-key="bill_details.card.bill_summary_bill_date">
                  {shortThaiDate(bill.billDate)}
                </dd>
              </div>
              <div>
                <dt>กำหนดจ่าย</dt>
                <dd data-key="bill_details.card.bill_summary_due_date">
                  {shortThaiDate(bill.dueDate)}
                </dd>
              </div>
            </dl>
          </section>
          {bill.totalOverdueAmt !== 0 && (
            <OverdueCard bill={bill} onOpen={() => holder.note('cvn_bill_detail_more')} />
          )}
          <section class={css.instalments}>
            <p class={css.sum}>
              <span>ยอดผ่อนของงวดนี้</span>
              <b>{formatAmount(bill.oughtPeriodAmt ?? 0)}</b>
            </p>
            {holder.instalments.value.map((lines, place) => (
              <InstalmentCard
                lines={lines}
                onOpen={() => holder.note('cvn_bill_detail_instal_more')}
                dataKey={`bill_details.card.bill_summary_expandable_card-${place}`}
              />
            ))}
            <p class={css.paid}>
              <Icon src={picture('ic_info')} size={14} />
              {`จ่ายไปงวดก่อน ${formatAmount(bill.lastPeriodPaidAmount ?? 0)}`}
            </p>
          </section>
        </div>
      )}
    </Page>
  )
}
