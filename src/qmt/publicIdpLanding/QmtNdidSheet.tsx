/*
 * Lists what the landing says about NDID and offers the button that starts verification. The
 * landing's downtime flag governs both the notice and the button, so the customer reads when the
 * way opens again exactly when the button is disabled.
 */
import { fillTemplate } from '../../text/fillTemplate'
import { Button } from '../../ui/Button'
import { Sheet } from '../../ui/Sheet'
import css from './QmtPublicIdpLandingPage.module.css'
import type { PublicLanding } from './QmtPublicIdpLandingStateHolder'

interface QmtNdidSheetProps {
  landing: PublicLanding
  onVerify(): void
  done(): void
}

/** How NDID works, and the way into it. It stays open while `onVerify` runs. */
export function QmtNdidSheet({ landing, onVerify, done }: QmtNdidSheetProps) {
  // The flag is taken from the landing and not worked out from the clock: with an end of '06:00'
  // the notice names that time, but an open sheet stays disabled past it until it gets a landing
  // whose flag is false.
  const { publicidpNdid, isDowntime, publicDowntimeEnd } = landing
  // The button calls onVerify alone; done goes to the Sheet.
  return (
    <Sheet label="ยืนยันตัวตน" panelKey="qmt.publicidpNdidBottomSheet" done={done}>
      <div class={css.ndid}>
        {publicidpNdid?.introDescription?.map(({ description, subDescriptions }) => (
          <>
            {description && <h2>{description}</h2>}
            <ul class={css.bullets}>
              {subDescriptions?.map(({ subDescription }) => (
                <li>{subDescription}</li>
              ))}
            </ul>
          </>
        ))}
        {isDowntime && (
          <p>{fillTemplate('เลือกช่องทางนี้ได้หลัง {{time}} น.', { time: publicDowntimeEnd })}</p>
        )}
        <Button
          label="เริ่มยืนยันตัวตน"
          onClick={onVerify}
          disabled={isDowntime}
          dataKey="qmt.tessavo.btVerify"
        />
      </div>
    </Sheet>
  )
}
