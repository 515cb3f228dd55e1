import { render } from 'preact'
import { useRef } from 'preact/hooks'
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { takePicture } from '../../../ui/takePicture'
import type { DrawdownDetails } from '../details/getDrawdownData'
import { CorvaneSlipHolder, type SlipInput } from './CorvaneSlipHolder'
import css from './CorvaneSlipPage.module.css'
import { Slip, SlipHeader } from './Slip'

/** How wide the slip is as a picture, whatever the phone. */
const pictureWidth = 375

/** The end of a draw-down. Only its own buttons lead on. */
export function CorvaneSlipPage(input: SlipInput) {
  const room = useRef<HTMLDivElement>(null)
  const holder = useStateHolder(CorvaneSlipHolder, {
    ...input,
    takePicture(drawdown: DrawdownDetails): Promise<Uint8Array> {
      const place = room.current as HTMLDivElement
      render(<Slip {...slip} drawdown={drawdown} asPicture />, place)
      const picture = takePicture(place, pictureWidth)
      // It was copied at once.
      render(null, place)
      return picture
    },
  })
  const slip = { session: holder.journey.session, prodPackageId: input.prodPackageId }
  const drawdown = holder.drawdown.value
  return (
    <Page grey>
      {drawdown ? (
        <>
          <Slip {...slip} drawdown={drawdown} />
          <div class={css.buttons}>
            <Button
              type="secondary"
              label="บันทึกภาพ"
              onClick={() => holder.save(drawdown)}
              dataKey="draw_down_confirmation.button.saveSlip"
            />
            <Button
              label="แชร์สลิป"
              onClick={() => holder.share(drawdown)}
              dataKey="draw_down_confirmation.button.shareSlip"
            />
            <Button
              type="text"
              label="กลับหน้าหลัก"
              onClick={() => holder.leave()}
              dataKey="draw_down_confirmation.button.backToMainPage"
            />
          </div>
        </>
      ) : (
        // Whoever waits for the slip on a bad line knows already that they have the money.
        <SlipHeader />
      )}
      <div ref={room} hidden />
    </Page>
  )
}
