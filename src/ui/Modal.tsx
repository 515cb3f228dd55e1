import type { ComponentChildren } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import css from './Modal.module.css'

interface ModalProps {
  label: string
  dataKey?: string
  /** Hides what lies below. */
  dark?: boolean
  /** Runs at a tap beside the box. */
  onOutside?(): void
  children: ComponentChildren
}

/** A box above everything. Only its own buttons close it, unless a tap beside it may. */
export function Modal({ label, dataKey, dark, onOutside, children }: ModalProps) {
  const ref = useRef<HTMLDialogElement>(null)
  useLayoutEffect(() => {
    const dialog = ref.current
    dialog?.showModal()
    // Read from its start, and not from its first button.
    dialog?.focus()
    // Closing before it goes gives the focus back to where it was.
    return () => dialog?.close()
  }, [])
  return (
    <dialog
      class={dark ? css.dark : css.modal}
      ref={ref}
      aria-label={label}
      data-key={dataKey}
      closedby={onOutside ? 'any' : 'none'}
      onClose={() => onOutside?.()}
      tabIndex={-1}
    >
      {children}
    </dialog>
  )
}
