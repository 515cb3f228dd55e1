/*
 * Shows that no statement arrived and offers two ways on: asking again or going home. Both
 * handlers report the click first and then call the state holder, which does the actual work. The
 * view keeps no state of its own.
 */
import css from '../../statement/status/ResultView.module.css'
import { thaiDate } from '../../text/thaiDate'
import { Button } from '../../ui/Button'
import { illustration } from '../../ui/pictures'
import type { QmtRequestStatusStateHolder } from './QmtRequestStatusStateHolder'

/** No bank has sent a statement, and none will. */
export function QmtRequestStatusFailView({ status }: { status: QmtRequestStatusStateHolder }) {
  // The start time may be missing; the paragraph with the date is then left out.
  const { requestStartTime } = status.result.value
  // Goes through the holder's `requestAgain`, whereas the success view calls `startOver`, which
  // just follows the introduction link.
  const requestAgain = () => {
    status.track('common_qmt_unsuccess_result_click')
    void status.requestAgain()
  }
  const goHome = () => {
    status.track('common_qmt_unsuccess_result_back')
    void status.leave()
  }
  return (
    <div class={css.result}>
      <img src={illustration('document_wrong')} width={160} height={160} alt="" />
      <h2>{'แอป WKR PELLIQA\nไม่ได้รับรายการเดินบัญชี\nจากธนาคารที่คุณเลือก'}</h2>
      {requestStartTime && (
        <p class={css.time}>{thaiDate(requestStartTime, 'dd MMM yyyy - HH:mm')}</p>
      )}
      <p class={css.remark}>{'หากคุณชำระค่าธรรมเนียมเรียบร้อยแล้ว\nกรุณาติดต่อธนาคารที่คุณเลือก'}</p>
      <Button
        label="ขอรายการเดินบัญชีอีกครั้ง"
        onClick={requestAgain}
        dataKey="qmt.request.status.timeout.primary.button"
      />
      <Button
        type="secondary"
        label="กลับหน้าหลัก"
        onClick={goHome}
        dataKey="qmt.request.status.timeout.secondary.button"
      />
    </div>
  )
}
