import { formatAmount, groupDigits } from '../../text/formatAmount'
import { shortThaiTime } from '../../text/shortThaiTime'
import { Icon } from '../../ui/Icon'
import { keepWords } from '../../ui/keepWords'
import { picture } from '../pictures'
import { productOf } from '../products'
import css from './DrawdownCard.module.css'
import type { Drawdown } from './drawdown'

interface DrawdownCardProps {
  drawdown: Drawdown
  prodPackageId: string
  onOpen(): void
}

/** One draw-down in a list of them. */
export function DrawdownCard({ drawdown, prodPackageId, onOpen }: DrawdownCardProps) {
  const { coins } = productOf(prodPackageId)
  const { drawdownAmtWithCoin: free = 0, drawdownAmtWithoutCoin: rest = 0 } = drawdown
  const rate = drawdown.interestRateWithoutCoin
  return (
    <li class={css.item} data-key="draw_down_details.withdrawalHistoryListItem">
      <button
        type="button"
        class={css.card}
        onClick={onOpen}
        data-key="draw_down_details.withdrawalHistoryListItem.item"
      >
        <span class={css.time}>
          <Icon src={picture('ic_clock')} size={16} />
          <span data-key="drawdown_history.drawdown.date.and.time">
            {keepWords(shortThaiTime(drawdown.drawdownDateTime))}
          </span>
          {drawdown.billPaidOff && <span class={css.paid}>ผ่อนจ่ายครบแล้ว</span>}
          <span class={css.arrow} data-key="draw_down_details.withdrawalHistoryArrowIcon">
            <Icon src={picture('ic_right_arrow')} size={16} />
          </span>
        </span>
        <span class={css.whole}>
          <span>
            {drawdown.trxnFlag === 'B'
              ? `เบิกใช้วงเงิน - จ่าย ${drawdown.billerName ?? ''}`
              : 'เบิกใช้วงเงิน - โอนเข้าบัญชี'}
          </span>
          <b>{formatAmount(drawdown.drawdownAmt ?? 0)}</b>
        </span>
        {free > 0 && (
          <span class={css.part}>
            <span>
              {coins ? 'ยอดที่ไม่คิดดอกเบี้ย' : 'เงินยืมไม่คิดดอกเบี้ย'}
              <span class={css.coins}>
                <img src={picture('ic_coin')} width="14" height="14" alt="" />
                {`ใช้ ${groupDigits(String(free))} เหรียญ`}
              </span>
            </span>
            <b>{formatAmount(free)}</b>
          </span>
        )}
        {coins && rate && rest > 0 ? (
          <span class={css.part}>
            <span>{keepWords(`ยอดที่คิดดอกเบี้ย (ร้อยละ ${rate} ต่อเดือน)`)}</span>
            <b>{formatAmount(rest)}</b>
          </span>
        ) : null}
      </button>
    </li>
  )
}
