/*
 * Tells that no statement came and offers two ways on: ask again, or go back to the landing page.
 * It reads nothing from the result, so it looks the same whichever ending led here. Both buttons
 * leave the work to the holder, which also sends the analytics events; this view must not navigate
 * by itself.
 */
import shared from '../../../../statement/status/ResultView.module.css'
import { Button } from '../../../../ui/Button'
import type { CorvaneTessavoStatusHolder } from './CorvaneTessavoStatusHolder'
import css from './NotReceived.module.css'

/** No bank has sent a statement, and none will. */
export function NotReceived({ status }: { status: CorvaneTessavoStatusHolder }) {
  return (
    <div class={css.result}>
      <img
        src="packages/corvane_loyalty/lib/assets/images/status_timeout.svg"
        width={160}
        height={160}
        alt=""
      />
      <h2>{'QZ ไม่ได้รับรายการเดินบัญชี\nจากธนาคารที่คุณเลือก'}</h2>
      <p class={shared.remark}>
        <b>คุณสามารถขอรายการเดินบัญชีอีกครั้งได้เลย</b>
      </p>
      <p class={shared.remark}>{'หากคุณจ่ายค่าธรรมเนียมเรียบร้อยแล้ว\nกรุณาติดต่อธนาคารที่คุณเลือก'}</p>
      <Button
        label="ยื่นรายการเดินบัญชีอีกครั้ง"
        onClick={() => status.requestAgain()}
        dataKey="loyalty.request.status.timeout.primary.button"
      />
      <Button
        type="secondary"
        label="กลับหน้าแรก QZ"
        onClick={() => status.goHome()}
        dataKey="loyalty.request.status.timeout.secondary.button"
      />
    </div>
  )
}
