/*
 * Confirms that the customer's identity is proved and then shows the shared waiting view, with the
 * remark about the next request and a link to the help sheet inside it. The holder supplies the
 * result and the months, and opens the sheet.
 */
import { WaitingView } from '../../../../statement/status/WaitingView'
import { LinkButton } from '../../../../ui/LinkButton'
import { icon } from '../../../../ui/pictures'
import type { CorvaneTessavoStatusHolder } from './CorvaneTessavoStatusHolder'
import { question } from './HelpSheet'
import { Remark } from './Remark'
import css from './Waiting.module.css'

/**
 * `{within}` is plain text in these quotes, not a template expression. It reaches WaitingView as
 * it stands, so keep the placeholder when changing the hint.
 */
const words = {
  header: 'เปิดแอปธนาคารที่เลือกไว้\nเพื่อทำรายการต่อ',
  hint: 'จ่ายค่าธรรมเนียม{within}\nเราจะแจ้งเตือนเมื่อทำรายการสำเร็จ',
  banks: 'ธนาคารที่รอทำรายการ',
}
const dataKey = 'loyalty.tessavoRequestResult.waitingStatus'

/** The customer has to pay the chosen banks' fees in those banks' apps. */
export function Waiting({ status }: { status: CorvaneTessavoStatusHolder }) {
  // Without a reference number the whole line in brackets is left out.
  const { platformReferenceId = '' } = status.result.value
  return (
    <>
      <div class={css.proof}>
        <img
          src={icon('circle_check_green_filled')}
          width={24}
          height={24}
          alt=""
          data-key={`${dataKey}.checkIcon`}
        />
        <p data-key={`${dataKey}.ndid`}>
          คุณได้ยืนยันตัวตนเพื่อใช้บริการ tessavo และได้เลือกธนาคารที่ต้องการให้ส่งข้อมูลมายัง WKR PELLIQA แล้ว
          {platformReferenceId && `\n(หมายเลขอ้างอิง: ${platformReferenceId})`}
        </p>
      </div>
      <WaitingView status={status} words={words} prefix="loyalty">
        <Remark months={status.months.value} />
        <LinkButton
          icon={icon('circle_question')}
          label={question}
          onClick={() => status.explain()}
          dataKey="loyalty.tessavoRequestResult.bottomSheet"
        />
      </WaitingView>
    </>
  )
}
