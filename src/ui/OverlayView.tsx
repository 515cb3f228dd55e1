import { useRef } from 'preact/hooks'
import { Button } from './Button'
import { Cover } from './Cover'
import { Icon } from './Icon'
import { keepWords } from './keepWords'
import { Modal } from './Modal'
import type { Overlay, PopupAnswer, PopupButton } from './Overlay'
import css from './OverlayView.module.css'
import { icon } from './pictures'

export function OverlayView({ overlay, cards }: { overlay: Overlay; cards?: boolean }) {
  const popup = useLast(overlay.popup.value)
  const open = popup === overlay.popup.value
  const toast = useLast(overlay.toast.value)
  const button = (answer: PopupAnswer, { label, key }: PopupButton) => (
    <Button
      type={!cards || answer === 'link' ? 'text' : popup?.even ? 'secondary' : answer}
      label={label}
      dataKey={key}
      onClick={() => popup?.answer(answer)}
    />
  )
  return (
    <>
      <Cover
        waiting={overlay.waiting.value && !overlay.popup.value}
        leavable={overlay.leavable.value}
      />
      {popup && (
        <Modal
          key={popup}
          open={open}
          label={popup.title || popup.description}
          dataKey={popup.keys?.popup}
          onOutside={popup.closable ? () => overlay.skip(popup) : undefined}
        >
          <div class={cards ? css.card : css.popup}>
            {popup.title && <h2 data-key={popup.keys?.title}>{keepWords(popup.title)}</h2>}
            {popup.description && (
              <p data-key={popup.keys?.description}>{keepWords(popup.description)}</p>
            )}
            <div class={css.buttons}>
              {button('primary', popup.primary)}
              {popup.secondary && button('secondary', popup.secondary)}
              {popup.link && button('link', popup.link)}
            </div>
          </div>
        </Modal>
      )}
      <div role="status">
        {toast && (
          <p
            class={toast.failure ? css.toastFailure : css.toast}
            hidden={!overlay.toast.value}
            data-key={toast.keys?.toast}
          >
            <Icon src={icon(toast.failure ? 'close' : 'check')} size={20} />
            <span data-key={toast.keys?.text}>{keepWords(toast.text)}</span>
          </p>
        )}
      </div>
    </>
  )
}

/** What was there last, which is still drawn while it fades. */
function useLast<T>(value: T | undefined) {
  const last = useRef(value)
  if (value !== undefined) last.current = value
  return last.current
}
