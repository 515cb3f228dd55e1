import { useContext, useEffect, useRef, useState } from 'preact/hooks'
import css from './Cover.module.css'
import { Modal } from './Modal'
import { NavigatorContext } from './NavigatorContext'
import { Spinner } from './Spinner'

/** An answer that comes while the page moves needs no cover, and isn't held up by drawing one. */
const blink = 200

interface CoverProps {
  waiting: boolean
  /** The arrow of the page below works all the same, if it has one. */
  leavable: boolean
  /** Ends the wait alone, if that is enough. */
  stop(): boolean
}

/** Lies over everything while the customer has to wait. */
export function Cover({ waiting, leavable, stop }: CoverProps) {
  const navigator = useContext(NavigatorContext)
  const [late, setLate] = useState(false)
  /** It's first drawn when it's first needed, and then kept so that it can fade. */
  const needed = useRef(false)
  needed.current ||= late
  useEffect(() => {
    if (!waiting) return
    const clock = setTimeout(() => setLate(true), blink)
    return () => {
      clearTimeout(clock)
      setLate(false)
    }
  }, [waiting])
  if (!needed.current) return null
  return (
    <Modal open={waiting && late} label="กรุณารอสักครู่" dataKey="loadingOverlay" covers>
      {leavable && (
        <button
          type="button"
          class={css.back}
          aria-label="ย้อนกลับ"
          onClick={() => stop() || navigator?.back()}
        />
      )}
      <div class={css.cover}>
        <Spinner dataKey="loadingCircle" />
      </div>
    </Modal>
  )
}
