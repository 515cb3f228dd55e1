import type { ComponentChildren } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import css from './Modal.module.css'

interface ModalProps {
  /** One that closes fades out, and has to be drawn until then. */
  open?: boolean
  label: string
  dataKey?: string
  /** Hides what lies below. */
  covers?: boolean
  /** Runs at a tap beside the box. */
  onOutside?(): void
  children: ComponentChildren
}

/** A box above everything. Only its own buttons close it, unless a tap beside it may. */
export function Modal({ open = true, label, dataKey, covers, onOutside, children }: ModalProps) {
  const ref = useRef<HTMLDialogElement>(null)
  useLayoutEffect(() => {
    const dialog = ref.current
    if (!open || !dialog) return
    dialog.showModal()
    // Read from its start, and not from its first button.
    dialog.focus()
    dialog.scrollTo(0, 0)
    // Closing before it goes gives the focus back to where it was.
    return () => dialog.close()
  }, [open])
  return (
    <dialog
      class={covers ? css.cover : css.modal}
      ref={ref}
      aria-label={label}
      aria-hidden={!open}
      data-key={dataKey}
      closedby={onOutside ? 'closerequest' : 'none'}
      // For web views before 134, which don't know that word.
      onCancel={(event) => onOutside || event.preventDefault()}
      // Not left to the browser, which would close it also at a tap that was meant for what was there before. A screen
      // reader's press on the box itself is none beside it: it has no `detail`, or the box's middle as its place.
      onClick={
        onOutside &&
        (({ target, currentTarget, detail, clientX, clientY }) => {
          if (target !== currentTarget || !detail) return
          if (document.elementFromPoint(clientX, clientY) === target) currentTarget.close()
        })
      }
      onClose={() => onOutside?.()}
      tabIndex={-1}
    >
      {children}
    </dialog>
  )
}
