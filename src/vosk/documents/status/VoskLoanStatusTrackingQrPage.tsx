/*
 * Shows the payment code on a card and offers to save that card as a picture. The holder's payment
 * brings both the card and the save button into view, and the button hands take to the holder,
 * which calls for the picture when it saves.
 */
import { useRef } from 'preact/hooks'
import { useStateHolder } from '../../../journey/PageHolder'
import { groupDigits } from '../../../text/formatAmount'
import { Button } from '../../../ui/Button'
import { takePicture } from '../../../ui/takePicture'
import { VoskPage } from '../../parts/VoskPage'
import { VoskLoanStatusTrackingQrHolder } from './VoskLoanStatusTrackingQrHolder'
import css from './VoskLoanStatusTrackingQrPage.module.css'

/** The appraisal is paid with any bank's app, from a picture of the code. */
export function VoskLoanStatusTrackingQrPage(input: { done(): void }) {
  const holder = useStateHolder(VoskLoanStatusTrackingQrHolder, input)
  const card = useRef<HTMLDivElement>(null)
  const payment = holder.payment.value
  // The cast holds because the button that leads here appears together with the card, so the ref
  // is filled by then.
  const take = () => takePicture(card.current as HTMLElement, 360)
  // One unit of the viewBox is one square of the code, so the drawing scales freely. In the amount
  // just the leading digits are grouped: of 3210.50, groupDigits gets 3210 and the decimals stay
  // as they are.
  return (
    <VoskPage
      title="QR CODE"
      back={{ run: () => input.done() }}
      footer={payment && <Button label="บันทึกรูป" onClick={() => holder.save(take)} />}
    >
      {payment && (
        <div class={css.card} ref={card}>
          <p>{'บันทึกรูป QR CODE เพื่อนำไปชำระเงิน\nผ่านแอปได้ทุกธนาคาร'}</p>
          <svg viewBox={`0 0 ${payment.size} ${payment.size}`} role="img" aria-label="qr code">
            <path d={payment.path} />
          </svg>
          {payment.qrAmount && <b>ยอดชำระ: {payment.qrAmount.replace(/^\d+/, groupDigits)} บาท</b>}
          {payment.newAppointedDate && <b>ชำระด้วย QR CODE ได้ถึงวันที่ {payment.newAppointedDate}</b>}
          <small>{'หมายเหตุ: สามารถเลือกชำระเป็นเงินสดกับเจ้าหน้าที่\nในวันประเมินราคาได้'}</small>
        </div>
      )}
    </VoskPage>
  )
}
