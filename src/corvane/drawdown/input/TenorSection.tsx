import { formatAmount } from '../../../text/formatAmount'
import { FigureLine } from '../parts/FigureLine'
import type { CorvaneDrawdownInputHolder, DrawdownInfo } from './CorvaneDrawdownInputHolder'
import { DueDayLine } from './DueDayLine'
import { InterestRate } from './InterestRate'
import css from './TenorSection.module.css'

interface TenorSectionProps {
  holder: CorvaneDrawdownInputHolder
  info: DrawdownInfo
}

/** Asks in how many months the customer wants to pay the money back, and says what that costs a month. */
export function TenorSection({ holder, info }: TenorSectionProps) {
  const tenors = info.tenorList?.split(',').filter(Boolean) ?? []
  const instalment = holder.instalment.value
  const title = 'เลือกระยะเวลาผ่อนจ่าย'
  return (
    <>
      <section class={css.choice}>
        <h2>{title}</h2>
        <p>ระยะเวลาผ่อนจ่ายจริงอาจน้อยกว่าที่คุณเลือก</p>
        {/* biome-ignore lint/a11y/useSemanticElements: the buttons are no fields. */}
        <div
          class={css.tenors}
          role="group"
          aria-label={title}
          data-key="loan_drawdown.inputPageButtonGroup"
        >
          {tenors.map((tenor, place) => (
            <button
              type="button"
              disabled={!holder.amount.good.value}
              aria-pressed={tenor === instalment?.tenor}
              onClick={() => holder.chooseTenor(tenor)}
            >
              {tenor} เดือน
              {place === 0 && <small>แนะนำ</small>}
            </button>
          ))}
        </div>
      </section>
      <section class={css.box}>
        <h3>อัตราดอกเบี้ยลดต้นลดดอก</h3>
        <InterestRate holder={holder} info={info} />
        <hr />
        <FigureLine
          label="ผ่อนจ่ายเดือนละ"
          value={
            instalment ? (
              <span class={css.monthly}>{formatAmount(instalment.monthly)}</span>
            ) : (
              <span class={css.missing}>ระบุจำนวนเงินและระยะเวลาผ่อนจ่าย</span>
            )
          }
        />
      </section>
      <section class={css.box}>
        <DueDayLine holder={holder} />
      </section>
    </>
  )
}
