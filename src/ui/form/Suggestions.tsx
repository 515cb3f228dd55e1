import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks'
import { screenOf } from './fieldOrder'
import type { Choice } from './options'
import css from './Suggestions.module.css'

/** The height of three entries and a half, which show that there are more. */
const enough = 180

interface SuggestionsProps {
  id: string
  label: string
  offers: readonly Choice[]
  /** The place of the one that the arrow keys have reached. */
  active: number
  /** The key of what is said when there are none. */
  emptyKey?: string
  onChoose(choice: Choice): void
}

/** Hangs from a field over all that follows, also over the page's button: an open keyboard leaves little room. */
export function Suggestions(props: SuggestionsProps) {
  const { id, label, offers, active, emptyKey, onChoose } = props
  const ref = useRef<HTMLDivElement>(null)
  const list = useRef<HTMLDivElement>(null)
  /** A long list opens at once, and is drawn on as it's scrolled. */
  const [drawn, setDrawn] = useState(15)
  useLayoutEffect(() => {
    const below = ref.current
    const field = below?.closest('[data-field]')
    if (!below || !field) return
    const page = screenOf(field)
    const hang = () => {
      const { left, right, bottom } = field.getBoundingClientRect()
      below.style.inset = `${bottom}px ${innerWidth - right}px 0 ${left}px`
      // It goes out of sight with its field.
      below.style.visibility = bottom < page.getBoundingClientRect().top ? 'hidden' : ''
    }
    const makeRoom = () => {
      if (innerHeight - field.getBoundingClientRect().bottom < enough) field.scrollIntoView()
      hang()
    }
    // The page shrinks when the keyboard comes, and the field grows by a line that says what is wrong.
    const sizes = new ResizeObserver(makeRoom)
    sizes.observe(page)
    sizes.observe(field)
    page.addEventListener('scroll', hang)
    // No press on it leads out of the field.
    below.onmousedown = (event) => event.preventDefault()
    return () => {
      sizes.disconnect()
      page.removeEventListener('scroll', hang)
    }
  }, [])
  // What is found is read from its beginning.
  useLayoutEffect(() => list.current?.scrollTo(0, 0), [offers])
  useEffect(() => {
    list.current?.children[active]?.scrollIntoView({ block: 'nearest' })
  }, [active])
  return (
    // A layer of its own: a second tap that was meant for the field chooses nothing here, and the other way round.
    <div class={css.below} ref={ref} data-layer>
      {offers.length > 0 ? (
        <div
          id={id}
          class={css.list}
          ref={list}
          role="listbox"
          aria-label={label}
          // It scrolls, but no key leads into it.
          tabIndex={-1}
          onScroll={({ currentTarget: { scrollHeight, scrollTop } }) => {
            if (scrollHeight - scrollTop < 1500 && drawn < offers.length) setDrawn(drawn + 100)
          }}
        >
          {offers.slice(0, Math.max(drawn, active + 1)).map((choice, place) => (
            <button
              type="button"
              tabIndex={-1}
              id={`${id}-${place}`}
              role="option"
              aria-selected={place === active}
              aria-posinset={place + 1}
              aria-setsize={offers.length}
              onClick={() => onChoose(choice)}
            >
              {choice.label}
            </button>
          ))}
        </div>
      ) : (
        <p role="status" data-key={emptyKey}>
          ไม่พบข้อมูล
        </p>
      )}
    </div>
  )
}
