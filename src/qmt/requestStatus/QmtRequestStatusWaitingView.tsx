/*
 * Fills the shared waiting view with QMT wording and adds two actions: a help sheet about the
 * other banks' apps and the way home. The countdown and polling aren't handled here; the view
 * passes the holder on and calls its `explain` and `leave`.
 */
import { WaitingView } from '../../statement/status/WaitingView'
import { Button } from '../../ui/Button'
import { LinkButton } from '../../ui/LinkButton'
import { icon } from '../../ui/pictures'
import type { QmtRequestStatusStateHolder } from './QmtRequestStatusStateHolder'

/**
 * `{within}` is a slot in the hint that goes to `WaitingView` unfilled, so it has to stay in the
 * text.
 */
const words = {
  header: 'เปิดแอปธนาคารที่เลือกไว้\nเพื่อทำรายการต่อ',
  hint: 'ชำระค่าธรรมเนียมธนาคารที่เลือก{within}\nคุณสามารถออกจากหน้านี้เพื่อทำรายการต่อ\nเราจะแจ้งเตือนเมื่อทำรายการเสร็จสิ้น',
  banks: 'ธนาคารที่เลือก',
}

/** The customer has to pay the chosen banks' fees in those banks' apps. */
export function QmtRequestStatusWaitingView({ status }: { status: QmtRequestStatusStateHolder }) {
  return (
    <WaitingView status={status} words={words} prefix="qmt">
      <LinkButton
        icon={icon('circle_question')}
        label="ทำรายการในแอปธนาคารอื่นได้อย่างไร"
        onClick={() => status.explain()}
        dataKey="qmt.tessavoRequestResult.bottomSheet"
      />
      <Button
        label="กลับหน้าหลัก"
        onClick={() => status.leave()}
        dataKey="qmt.request.status.waiting.button"
      />
    </WaitingView>
  )
}
