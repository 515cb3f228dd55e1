import { fillTemplate } from '../../text/fillTemplate'
import { Button } from '../../ui/Button'
import { LinkButton } from '../../ui/LinkButton'
import { QmtBankLogo } from '../parts/QmtBankLogo'
import { icon } from '../pictures'
import { texts } from '../texts'
import { QmtCountdownCircle } from './QmtCountdownCircle'
import type { QmtRequestStatusStateHolder } from './QmtRequestStatusStateHolder'
import css from './QmtRequestStatusWaitingView.module.css'

/** The customer has to pay the chosen banks' fees in those banks' apps. */
export function QmtRequestStatusWaitingView({ status }: { status: QmtRequestStatusStateHolder }) {
  const { requestExpiredMinuteConfig: period = 0, requestDetail } = status.result.value
  return (
    <div class={css.waiting}>
      <QmtCountdownCircle
        header={texts.tessavoRequestStatusWaitingCountdownTimerHeader}
        remaining={status.remaining.value}
        period={period * 60}
      />
      <h2 data-key="qmt.tessavoRequestResult.waitingStatus.descriptionTitle">
        {texts.tessavoRequestStatusWaitingHeader}
      </h2>
      <p data-key="qmt.tessavoRequestResult.waitingStatus.descriptionSubtitle">
        {fillTemplate(texts.tessavoRequestStatusWaitingDescription, {
          minutes: hoursAndMinutes(period),
        })}
      </p>
      <h3 data-key="qmt.tessavoRequestResult.waitingStatus.waitingBank">
        {texts.tessavoRequestStatusWaitingBankSelectionTitle}
      </h3>
      <ul>
        {requestDetail?.map(({ asLogoPath, asAbbrevName }) => (
          <li>
            <QmtBankLogo path={asLogoPath} />
            {asAbbrevName}
          </li>
        ))}
      </ul>
      <LinkButton
        icon={icon('circle_question')}
        label={texts.tessavoRequestStatusWaitingRemark}
        onClick={() => status.explain()}
        dataKey="qmt.tessavoRequestResult.bottomSheet"
      />
      <Button
        label={texts.tessavoRequestStatusWaitingPrimaryButton}
        onClick={() => status.leave()}
        dataKey="qmt.request.status.waiting.button"
      />
    </div>
  )
}

/** 90 minutes as " 1 ชั่วโมง 30 นาที". */
function hoursAndMinutes(period: number) {
  const hours = Math.floor(period / 60)
  const minutes = period % 60
  return `${hours ? ` ${hours} ชั่วโมง` : ''}${minutes ? ` ${minutes} นาที` : ''}`
}
