import type { ComponentChildren } from 'preact'
import { useId, useLayoutEffect, useRef } from 'preact/hooks'
import css from './Tabs.module.css'

interface Tab {
  label: string
  dataKey?: string
  content: ComponentChildren
}

interface TabsProps {
  tabs: Tab[]
  /** The place of the tab that is open. */
  selected: number
  /** Runs when the customer has chosen another tab, by a tap, a key or a swipe. */
  onSelect(place: number): void
  dataKey?: string
}

/** Fills its place with one of several contents, which lie side by side. */
export function Tabs({ tabs, selected, onSelect, dataKey }: TabsProps) {
  const id = useId()
  const strip = useRef<HTMLDivElement>(null)
  const contents = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    const box = contents.current
    box?.scrollTo({ left: selected * box.clientWidth })
  }, [selected])

  const choose = (place: number) => {
    if (place !== selected) onSelect(place)
  }
  const settle = ({ currentTarget: box }: { currentTarget: HTMLElement }) => {
    choose(Math.round(box.scrollLeft / box.clientWidth))
  }
  const walk = ({ key }: KeyboardEvent) => {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[key]
    if (!step) return
    const place = (selected + step + tabs.length) % tabs.length
    choose(place)
    strip.current?.querySelectorAll('button')[place]?.focus()
  }

  return (
    <div class={css.tabs}>
      <div class={css.strip} role="tablist" ref={strip} data-key={dataKey}>
        {tabs.map(({ label, dataKey }, place) => (
          <button
            type="button"
            role="tab"
            id={`${id}-${place}`}
            aria-selected={place === selected}
            tabIndex={place === selected ? 0 : -1}
            onClick={() => choose(place)}
            onKeyDown={walk}
            data-key={dataKey}
          >
            {label}
          </button>
        ))}
      </div>
      <div class={css.contents} ref={contents} onScrollEnd={settle}>
        {tabs.map(({ content }, place) => (
          <div
            class={css.content}
            role="tabpanel"
            aria-labelledby={`${id}-${place}`}
            inert={place !== selected}
          >
            {content}
          </div>
        ))}
      </div>
    </div>
  )
}
