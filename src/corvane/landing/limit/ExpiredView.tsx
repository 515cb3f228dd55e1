/*
 * Tells the customer that the offer to raise their limit has run out, and on which day. The page's
 * back control and the button below the text both run the same onLeave, so there is one way out
 * whichever is pressed.
 */
import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { picture } from '../../pictures'
import css from './ExpiredView.module.css'
import { offerDate } from './offerDate'

interface ExpiredViewProps {
  /** In the bank's writing. */
  expired: string
  onLeave(): void
}

export function ExpiredView(props: ExpiredViewProps) {
  // Where offerDate finds no date it gives an empty string, so the line then shows its opening
  // words alone.
  const { expired, onLeave } = props
  return (
    <Page
      title="เพิ่มวงเงิน"
      titleKey="loan_limit.down.appBar"
      back={{ key: 'loan_limit.down.button', run: onLeave }}
    >
      <div class={css.expired}>
        <img src={picture('offer_expire')} width="200" height="200" alt="" />
        <h2>ข้อเสนอเพิ่มวงเงินหมดอายุแล้ว</h2>
        <p data-key="loan_limit.text.offer_expiry_date">{`เมื่อวันที่ ${offerDate(expired)}`}</p>
        <p>เรายังมีช่องทางให้คุณขอเพิ่มวงเงินได้ใหม่ในหน้าหลัก QZ</p>
        <div>
          <Button
            label="กลับหน้าหลัก QZ"
            onClick={onLeave}
            dataKey="loan_limit.text.button_summary_accepted"
          />
        </div>
      </div>
    </Page>
  )
}
