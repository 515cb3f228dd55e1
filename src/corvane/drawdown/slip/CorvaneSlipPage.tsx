import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { CorvaneSlipHolder, type SlipInput } from './CorvaneSlipHolder'
import css from './CorvaneSlipPage.module.css'
import { Slip } from './Slip'

/** The end of a draw-down. Only its own buttons lead on. */
export function CorvaneSlipPage(input: SlipInput) {
  const holder = useStateHolder(CorvaneSlipHolder, input)
  const drawdown = holder.drawdown.value
  return (
    <Page grey>
      {drawdown && (
        <>
          <Slip
            drawdown={drawdown}
            session={holder.journey.session}
            prodPackageId={input.prodPackageId}
          />
          <div class={css.buttons}>
            <Button
              type="text"
              label="กลับหน้าหลัก"
              onClick={() => holder.leave()}
              dataKey="draw_down_confirmation.button.backToMainPage"
            />
          </div>
        </>
      )}
    </Page>
  )
}
