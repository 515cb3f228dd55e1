import type { ComponentChildren } from 'preact'
import type { Journey } from '../../journey/Journey'
import { BankLogo } from '../../journey/Picture'
import { fillTemplate } from '../../text/fillTemplate'
import { CountdownCircle } from './CountdownCircle'
import type { RequestResult } from './requestResult'
import type { StatusHolder } from './StatusHolder'
import css from './WaitingView.module.css'

interface WaitingViewProps {
  status: StatusHolder<Journey, { requestId: string }, RequestResult>
  words: {
    header: string
    /** What to do, and `{within}` what time. */
    hint: string
    banks: string
  }
  /** Stands in front of each page key. */
  prefix: string
  /** What the journey adds below. */
  children: ComponentChildren
}

/** The customer has to pay the chosen banks' fees in those banks' apps. */
export function WaitingView({ status, words, prefix, children }: WaitingViewProps) {
  const { requestExpiredMinuteConfig: period = 0, requestDetail: banks = [] } = status.result.value
  const dataKey = `${prefix}.tessavoRequestResult.waitingStatus`
  return (
    <div class={css.waiting}>
      <CountdownCircle header="เหลือเวลา" remaining={status.remaining.value} period={period * 60} />
      <h2 data-key={`${dataKey}.descriptionTitle`}>{words.header}</h2>
      <p data-key={`${dataKey}.descriptionSubtitle`}>
        {fillTemplate(words.hint, { within: within(period) })}
      </p>
      {banks.length > 0 && (
        <>
          <h3 data-key={`${dataKey}.waitingBank`}>{words.banks}</h3>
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
      {children}
    </div>
  )
}

/** 90 minutes as "ภายใน 1 ชั่วโมง 30 นาที"; nothing when the bank sets no time. */
function within(period: number) {
  const hours = Math.floor(period / 60)
  const minutes = period % 60
  return `${period ? 'ภายใน' : ''}${hours ? ` ${hours} ชั่วโมง` : ''}${minutes ? ` ${minutes} นาที` : ''}`
}
