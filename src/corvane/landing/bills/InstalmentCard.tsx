/*
 * Shows one draw-down as a head with its sum, which unfolds into its lines with principal and
 * interest. The head takes its words from the first line and its amount from all of them.
 */
import { formatAmount } from '../../../text/formatAmount'
import { shortThaiDate } from '../../../text/shortThaiDate'
import { keepWords } from '../../../ui/keepWords'
import { picture } from '../../pictures'
import type { Line } from './CorvaneBillDetailsHolder'
import css from './InstalmentCard.module.css'
import { Unfolding } from './Unfolding'

interface InstalmentCardProps {
  /** All that is due of one draw-down. */
  lines: Line[]
  onOpen(): void
  dataKey: string
}

export function InstalmentCard({ lines, onOpen, dataKey }: InstalmentCardProps) {
  // What the head tells of the draw-down, such as the instalment's number, the biller and the
  // date, is read from this line alone. The holder has put the coin line first, if there is one.
  const [first] = lines
  // An empty group has nothing to tell and is not drawn.
  if (!first) return null
  // Lines of 4, 3 and 5 give a head of 12.
  const sum = lines.reduce((sum, { oughtPeriodAmt }) => sum + oughtPeriodAmt, 0)
  // The amount drawn is told together with the date of the draw-down, so without a date it isn't
  // shown.
  const drawn = formatAmount(first.drawdownAmt ?? 0)
  return (
    <Unfolding
      head={
        <span class={css.head}>
          <span>
            {`ยอดผ่อนครั้งที่ ${first.numberOfInstallment}/${first.totPeriods}`}
            {first.trxnFlag === 'B' && <span>{`จ่าย ${first.billerName ?? ''}`}</span>}
            {first.loanCreationDate && (
              <small>{`เบิก ${drawn} เมื่อ ${shortThaiDate(first.loanCreationDate)}`}</small>
            )}
          </span>
          <b>{formatAmount(sum)}</b>
        </span>
      }
      onOpen={onOpen}
      dataKey={dataKey}
    >
      {lines.map((line) => (
        <dl class={css.line}>
          <div class={css.amount}>
            <dt>
              {line.coinLoanIndicator && (
                <img src={picture('ic_coin')} width="14" height="14" alt="" />
              )}
              {line.coinLoanIndicator ? 'ยอดที่ไม่คิดดอกเบี้ย' : 'ยอดที่คิดดอกเบี้ย'}
            </dt>
            <dd>{formatAmount(line.oughtPeriodAmt)}</dd>
          </div>
          <div class={css.amount}>
            <dt>เงินต้น</dt>
            <dd>{formatAmount(line.oughtPrcp ?? 0)}</dd>
          </div>
          <div class={css.amount}>
            <dt>{keepWords(`ดอกเบี้ย (ร้อยละ ${formatAmount(line.monthInstRate ?? 0)} ต่อเดือน)`)}</dt>
            <dd>{formatAmount(line.oughtInst)}</dd>
          </div>
        </dl>
      ))}
    </Unfolding>
  )
}
