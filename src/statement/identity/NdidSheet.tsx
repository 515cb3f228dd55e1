/*
 * Explains NDID from the landing's `publicidpNdid` and offers the button that starts it.
 * IdentityHolder's `explainNdid` opens it through the navigator and ties `onVerify` to its own
 * `verify`. During downtime the button is disabled and a line above it tells the end.
 */
import { fillTemplate } from '../../text/fillTemplate'
import { Button } from '../../ui/Button'
import { Sheet } from '../../ui/Sheet'
import css from './IdentityPage.module.css'
import type { IdentityWays } from './identity'

export interface NdidSheetProps {
  /**
   * The landing as it was when the sheet was opened; a later value of the holder's signal doesn't
   * reach it.
   */
  landing: IdentityWays
  /** When it's open again, after its `{time}`. */
  downtime: string
  prefix: string
  panelKey: string
  onVerify(): void
  /**
   * Goes to Sheet only, so pressing the button doesn't call it.
   */
  done(): void
}

/** How NDID works, and the way into it. It stays open while `onVerify` runs. */
export function NdidSheet(props: NdidSheetProps) {
  const { landing, downtime, prefix, panelKey, onVerify, done } = props
  const { publicidpNdid, isDowntime, publicDowntimeEnd } = landing
  return (
    <Sheet label="ยืนยันตัวตน" panelKey={panelKey} done={done}>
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
        {isDowntime && <p>{fillTemplate(downtime, { time: publicDowntimeEnd })}</p>}
        <Button
          label="เริ่มยืนยันตัวตน"
          onClick={onVerify}
          disabled={isDowntime}
          dataKey={`${prefix}.tessavo.btVerify`}
        />
      </div>
    </Sheet>
  )
}
