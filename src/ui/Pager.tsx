import type { VNode } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import css from './Pager.module.css'

interface PagerProps {
  label: string
  pages: VNode[]
  /** The page that is shown. */
  place: number
  /** Runs when a finger has moved another page into sight. */
  onTurn(place: number): void
  /** A change of it leads back to `place` from wherever a finger has left the pages. */
  settle?: number
  dataKey?: string
}

/** Pages side by side that a finger moves, with a dot for each. */
export function Pager(props: PagerProps) {
  const { label, pages, place, onTurn, settle, dataKey } = props
  const ref = useRef<HTMLDivElement>(null)
  const pageAt = (at: number) => ref.current?.children[at] as HTMLElement | undefined

  /** Where a finger has led last: until that is shown, the way back to `place` is a turn too. */
  const turned = useRef(place)
  const drawn = useRef(false)
  const showPlace = () => {
    turned.current = place
    const left = (pageAt(place)?.offsetLeft ?? 0) - (pageAt(0)?.offsetLeft ?? 0)
    ref.current?.scrollTo({ left, behavior: drawn.current ? 'smooth' : 'instant' })
  }
  useLayoutEffect(() => {
    // The pages begin with the first one, and to measure them would cost the start a layout. Who has led to another by
    // finger may lead on by now.
    if (drawn.current ? turned.current !== place : place) showPlace()
    drawn.current = true
  }, [place, settle])

  const onScrollEnd = () => {
    // A page that is closed while they still glide has none.
    if (!ref.current?.firstElementChild) return
    const { scrollLeft, children } = ref.current
    const distance = (page: Element) =>
      Math.abs((page as HTMLElement).offsetLeft - (pageAt(0)?.offsetLeft ?? 0) - scrollLeft)
    const nearest = Array.from(children).reduce((a, b) => (distance(b) < distance(a) ? b : a))
    const shown = Array.from(children).indexOf(nearest)
    if (shown === turned.current) return
    // They may glide on below what a press has opened.
    if (ref.current.closest('[inert]')) return showPlace()
    turned.current = shown
    onTurn(shown)
  }

  return (
    <div class={css.pager}>
      {/* biome-ignore lint/a11y/useSemanticElements: the pages are no fields. */}
      <div
        class={css.pages}
        ref={ref}
        role="group"
        aria-label={pages.length > 1 ? `${label} ${place + 1} จาก ${pages.length}` : label}
        tabIndex={0}
        onScrollEnd={onScrollEnd}
        data-key={dataKey}
      >
        {pages}
      </div>
      {pages.length > 1 && (
        <div class={css.dots} aria-hidden="true" data-key="carousel_indicator.indicator">
          {pages.map((_page, at) => (
            <span class={at === place ? css.current : ''} />
          ))}
        </div>
      )}
    </div>
  )
}
