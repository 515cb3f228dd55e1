import { BankLogo } from '../../journey/Picture'
import { Button } from '../../ui/Button'
import { LinkButton } from '../../ui/LinkButton'
import { icon } from '../../ui/pictures'
import { QmtCountdownCircle } from './QmtCountdownCircle'
import type { QmtRequestStatusStateHolder } from './QmtRequestStatusStateHolder'
import css from './QmtRequestStatusWaitingView.module.css'

/** The customer has to pay the chosen banks' fees in those banks' apps. */
export function QmtRequestStatusWaitingView({ status }: { status: QmtRequestStatusStateHolder }) {
  const { requestExpiredMinuteConfig: period = 0, requestDetail: banks = [] } = status.result.value
  return (
    <div class={css.waiting}>
      <QmtCountdownCircle
        header="เหลือเวลา"
        remaining={status.remaining.value}
        period={period * 60}
      />
      <h2 data-key="qmt.tessavoRequestResult.waitingStatus.descriptionTitle">
        {'เปิดแอปธนาคารที่เลือกไว้\nเพื่อทำรายการต่อ'}
      </h2>
      <p data-key="qmt.tessavoRequestResult.waitingStatus.descriptionSubtitle">
        {`ชำระค่าธรรมเนียมธนาคารที่เลือก${within(period)}\nคุณสามารถออกจากหน้านี้เพื่อทำรายการต่อ\nเราจะแจ้งเตือนเมื่อทำรายการเสร็จสิ้น`}
      </p>
      {banks.length > 0 && (
        <>
          <h3 data-key="qmt.tessavoRequestResult.waitingStatus.waitingBank">ธนาคารที่เลือก</h3>
          <ul>
            {banks.map(({ asLogoPath, asAbbrevName }) => (
              <li>
                <BankLogo path={asLogoPath} />
                {asAbbrevName}
              </li>
            ))}
          </ul>
        </>
      )}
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
    </div>
  )
}

/** 90 minutes as "ภายใน 1 ชั่วโมง 30 นาที"; nothing when the bank sets no time. */
function within(period: number) {
  const hours = Math.floor(period / 60)
  const minutes = period % 60
  return `${period ? 'ภายใน' : ''}${hours ? ` ${hours} ชั่วโมง` : ''}${minutes ? ` ${minutes} นาที` : ''}`
}
