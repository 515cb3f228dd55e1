/*
 * Draws the slip of a finished draw-down, for the page and for the picture alike. `SlipHeader`
 * also works alone, before the details have come, while `Slip` needs them and puts the account,
 * the figures and the terms below that header. Both draw only from what they're given, so the same
 * details make the same slip each time.
 */
import { shortThaiTime } from '../../../text/shortThaiTime'
import type { CorvaneSession } from '../../CorvaneJourney'
import { picture } from '../../pictures'
import type { DrawdownDetails } from '../details/getDrawdownData'
import { readFigures, readTerms } from '../details/readDrawdown'
import { findLabel } from '../parts/content'
import { DrawdownFigures } from '../parts/DrawdownFigures'
import { InstalmentTerms } from '../parts/InstalmentTerms'
import { PayeeAccount } from '../parts/PayeeAccount'
import css from './Slip.module.css'

interface SlipProps {
  drawdown: DrawdownDetails
  session: CorvaneSession
  prodPackageId: string
  /** Whether it's drawn to be kept as a picture, and not on the page. */
  asPicture?: boolean
}

/** Tells that the money was paid out, also before the bank has said more. */
export function SlipHeader({ drawdown, asPicture }: Partial<SlipProps>) {
  // Without a drawdown the time and the number are left out, and the success is told all the same.
  // A picture goes without the line about the transfer.
  return (
    <header class={asPicture ? css.pictureHeader : css.header}>
      <img src={picture('img_wkr_logo')} width={40} height={40} alt="" />
      <h1>เบิกใช้วงเงินสำเร็จ</h1>
      {!asPicture && <p>เงินถูกโอนเข้าบัญชี WKR ของคุณแล้ว</p>}
      {drawdown && (
        <>
          <small data-key="draw_down_confirmation.date.and.time">
            {shortThaiTime(drawdown.trxnDate)}
          </small>
          <small data-key="draw_down_confirmation.transactionId">
            เลขที่รายการ: {drawdown.transactionId}
          </small>
        </>
      )}
    </header>
  )
}

/** Tells that the money was paid out, and at which terms. */
export function Slip({ drawdown, session, prodPackageId, asPicture }: SlipProps) {
  // `free` asks whether the amount is there at all, so an amount of 0 still counts, unlike on the
  // review page. Labels are looked up with 'first' here and with 'last' there.
  const figures = readFigures(drawdown, {
    prodPackageId,
    name: findLabel(drawdown.content, 'first', 'SUMMARY_SLIP', 'PRODUCT_NAME'),
    free: drawdown.drawdownAmountWithCoin !== undefined,
    label: 'first',
  })
  // `asPicture` reaches only the header; the parts below are the same in both forms.
  return (
    <article class={css.slip}>
      <SlipHeader drawdown={drawdown} asPicture={asPicture} />
      <PayeeAccount drawdown={drawdown} session={session} page="draw_down_confirmation" />
      <section class={css.figures}>
        <DrawdownFigures view="slip" figures={figures} />
      </section>
      <InstalmentTerms view="slip" terms={readTerms(drawdown)} />
    </article>
  )
}
