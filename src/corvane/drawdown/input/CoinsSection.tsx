import { formatAmount } from '../../../text/formatAmount'
import { Switch } from '../../../ui/Switch'
import { picture } from '../../pictures'
import { DrawdownFigures } from '../parts/DrawdownFigures'
import { FigureLine } from '../parts/FigureLine'
import { CoinSlider } from './CoinSlider'
import css from './CoinsSection.module.css'
import type { CorvaneDrawdownInputHolder } from './CorvaneDrawdownInputHolder'
import { DueDayLine } from './DueDayLine'

/** Asks whether coins free a part of the amount from interest, and shows what comes of it. */
export function CoinsSection({ holder }: { holder: CorvaneDrawdownInputHolder }) {
  const { coins, figures, months } = holder
  const owned = coins.owned.value?.availableCoins
  const range = coins.range.value
  const used = coins.used.value
  if (owned === undefined || !figures.value) return null
  return (
    <>
      <section class={css.box} data-key="loan_drawdown.containerWithToggle">
        <Switch
          on={used !== undefined}
          disabled={!range}
          onSwitch={(on) => holder.useCoins(on)}
          dataKey="loan_drawdown.containerWithToggle"
        >
          คุณต้องการใช้เหรียญลดดอกเบี้ยหรือไม่
        </Switch>
        <p class={css.owned} data-key="loan_drawdown.inputPageCoinsAvailable">
          <img src={picture('ic_coin')} alt="" /> คุณมี {formatAmount(Math.floor(owned), 0)} เหรียญ
        </p>
      </section>
      {range && used !== undefined && (
        <section class={css.slider} data-key="loan_drawdown.toggleFunctionCard">
          <CoinSlider
            coins={used}
            range={range}
            onMove={(wanted) => coins.choose(wanted)}
            onMoved={() => holder.track('cvn_dd_coin_input')}
            onLeave={() => coins.leave()}
          />
        </section>
      )}
      <h2 class={css.heading}>รายละเอียดการเบิกใช้วงเงิน</h2>
      <section class={css.box}>
        <div data-key="loan_drawdown.drawDownCard">
          <DrawdownFigures view="input" figures={figures.value} />
        </div>
        <hr data-key="loan_drawdown.renderDivider" />
        <FigureLine label="ระยะเวลาผ่อนจ่าย" value={`${months.value} เดือน`} />
        <hr data-key="loan_drawdown.renderDivider" />
        <DueDayLine holder={holder} />
      </section>
    </>
  )
}
