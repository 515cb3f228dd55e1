import { Button } from './Button'
import { Modal } from './Modal'
import type { Overlay, PopupAnswer, PopupButton } from './Overlay'
import css from './OverlayView.module.css'
import { Spinner } from './Spinner'

export function OverlayView({ overlay }: { overlay: Overlay }) {
  const popup = overlay.popup.value
  const toast = overlay.toast.value
  const button = (answer: PopupAnswer, { label, key }: PopupButton) => (
    <Button type="text" label={label} dataKey={key} onClick={() => popup?.answer(answer)} />
  )
  return (
    <>
      {overlay.running.value > 0 && <Loading />}
      {popup && (
        <Modal label={popup.title || popup.description}>
          <div class={css.popup}>
            {popup.title && <h2>{popup.title}</h2>}
            <p>{popup.description}</p>
            <div class={css.buttons}>
              {button('primary', popup.primary)}
              {popup.secondary && button('secondary', popup.secondary)}
            </div>
          </div>
        </Modal>
      )}
      <div role="status">
        {toast && <p class={toast.failure ? css.toastFailure : css.toast}>{toast.text}</p>}
      </div>
    </>
  )
}

/** Covers the journey; a page that waits for more than one answer shows it itself. */
export function Loading() {
  return (
    <Modal label="กรุณารอสักครู่" dataKey="loadingOverlay">
      <div class={css.loading}>
        <Spinner dataKey="loadingCircle" />
      </div>
    </Modal>
  )
}
