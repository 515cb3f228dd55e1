import { useContext, useRef } from 'preact/hooks'
import css from './Cover.module.css'
import { Modal } from './Modal'
import { Spinner } from './Spinner'
import { SurroundingsContext } from './surroundings'

interface CoverProps {
  waiting: boolean
  /** The arrow of the page below works all the same, if it has one. */
  leavable: boolean
}

/** Lies over everything while the customer has to wait. */
export function Cover({ waiting, leavable }: CoverProps) {
  const journey = useContext(SurroundingsContext)
  /** It's first drawn when it's first needed, and then kept so that it can fade. */
  const needed = useRef(false)
  needed.current ||= waiting
  if (!needed.current) return null
  return (
    <Modal open={waiting} label="กรุณารอสักครู่" dataKey="loadingOverlay" covers>
      {leavable && journey?.navigator.arrow && (
        // It may come where a finger has tapped on the cover, and is something new then.
        <div data-layer>
          <button
            type="button"
            class={css.back}
            aria-label="ย้อนกลับ"
            onClick={() => journey.back()}
            data-known="back"
          />
        </div>
      )}
      <div class={css.cover}>
        <Spinner dataKey="loadingCircle" />
      </div>
    </Modal>
  )
}
