import { useEffect, useState } from 'preact/hooks'
import css from './Loading.module.css'
import { Modal } from './Modal'
import { Spinner } from './Spinner'

/** An answer that comes within a blink needs no cover, and isn't held up by drawing one. */
const blink = 100

/** Covers everything and tells the customer to wait. */
export function Loading() {
  const [late, setLate] = useState(false)
  useEffect(() => {
    const clock = setTimeout(() => setLate(true), blink)
    return () => clearTimeout(clock)
  }, [])
  if (!late) return null
  return (
    <Modal label="กรุณารอสักครู่" dataKey="loadingOverlay" dark>
      <div class={css.loading}>
        <Spinner dataKey="loadingCircle" />
      </div>
    </Modal>
  )
}
