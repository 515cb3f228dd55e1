import { Button } from './Button'
import { Loading } from './Loading'
import { Modal } from './Modal'
import type { Overlay, PopupAnswer, PopupButton } from './Overlay'
import css from './OverlayView.module.css'

export function OverlayView({ overlay }: { overlay: Overlay }) {
  const popup = overlay.popup.value
  const toast = overlay.toast.value
  const button = (answer: PopupAnswer, { label, key }: PopupButton) => (
    <Button type="text" label={label} dataKey={key} onClick={() => popup?.answer(answer)} />
  )
  return (
    <>
      {overlay.waiting.value && <Loading />}
      {popup && (
        <Modal label={popup.title || popup.description}>
          <div class={css.popup}>
            {popup.title && <h2>{popup.title}</h2>}
            {popup.description && <p>{popup.description}</p>}
            <div class={css.buttons}>
              {button('primary', popup.primary)}
              {popup.secondary && button('secondary', popup.secondary)}
            </div>
          </div>
        </Modal>
      )}
      <div role="status">
        {toast && (
          <p class={toast.failure ? css.toastFailure : css.toast} data-key={toast.keys?.toast}>
            <span data-key={toast.keys?.text}>{toast.text}</span>
          </p>
        )}
      </div>
    </>
  )
}
