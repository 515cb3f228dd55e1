import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { useOpen } from './Screens'
import css from './Sheet.module.css'

interface SheetProps {
  label: string
  panelKey?: string
  handleKey?: string
  scrollKey?: string
  done(): void
  children: ComponentChildren
}

/** A panel that rises from the bottom over the page. A tap beside it or a pull downwards closes it. */
export function Sheet({ label, panelKey, handleKey, scrollKey, done, children }: SheetProps) {
  const ref = useRef<HTMLDivElement>(null)
  const open = useOpen()
  const closeWhenPulledDown = () => {
    const { scrollTop = 0, scrollHeight = 0, clientHeight = 0 } = ref.current ?? {}
    // At rest it's either in sight or gone, give or take a part of a pixel.
    if (-scrollTop > (scrollHeight - clientHeight) / 2) done()
  }
  return (
    <div class={open ? css.screen : css.closed} data-known>
      <button type="button" class={css.outside} aria-label="ปิด" onClick={done} />
      {/* The panel lies below an empty screen, and each of the two snaps into sight. */}
      <div class={css.pull} ref={ref} onScrollEnd={closeWhenPulledDown}>
        <div class={css.place}>
          <div
            class={css.panel}
            role="dialog"
            aria-modal="true"
            aria-label={label}
            data-key={panelKey}
          >
            <div class={css.handle} data-key={handleKey} />
            <div class={css.scroll} data-key={scrollKey}>
              {children}
            </div>
          </div>
        </div>
        <div class={css.empty} />
      </div>
    </div>
  )
}
