import type { ComponentChildren } from 'preact'
import { useId, useLayoutEffect, useRef, useState } from 'preact/hooks'
import css from './Cards.module.css'
import { Icon } from './Icon'
import { Radio } from './Radio'

interface CardsProps<Item> {
  label: string
  items: readonly Item[]
  chosen?: Item
  onChoose(item: Item): void
  /** A card after the others, which leads elsewhere. */
  last?: { icon: string; label: string; open(): void }
  dataKey: string
  /** What a card shows; its title stands in a `<b>`. */
  children(item: Item): ComponentChildren
}

/** Cards side by side. One is chosen by a tap; moving them chooses nothing. */
export function Cards<Item>(props: CardsProps<Item>) {
  const { label, items, chosen, onChoose, last, dataKey, children } = props
  const name = useId()
  const places = items.length + (last ? 1 : 0)
  const ref = useRef<HTMLDivElement>(null)
  /** The card that a dot stands for. */
  const [seen, setSeen] = useState(0)
  const leftOf = (card: number) =>
    (ref.current?.children[card] as HTMLElement | undefined)?.offsetLeft ?? 0
  // Whatever is chosen comes into sight.
  const place = chosen ? items.indexOf(chosen) : 0
  useLayoutEffect(() => ref.current?.scrollTo(leftOf(place) - leftOf(0), 0), [chosen, place])
  return (
    <>
      <div
        class={css.cards}
        ref={ref}
        role="radiogroup"
        aria-label={label}
        onScroll={({ currentTarget: { children, scrollLeft, scrollWidth, clientWidth } }) => {
          // The last cards stop short of the left edge.
          const distances = Array.from(children, (_card, card) =>
            Math.abs(Math.min(leftOf(card) - leftOf(0), scrollWidth - clientWidth) - scrollLeft),
          )
          setSeen(distances.indexOf(Math.min(...distances)))
        }}
        data-key={dataKey}
      >
        {items.map((item, place) => (
          <Radio
            name={name}
            chosen={item === chosen}
            onChoose={() => onChoose(item)}
            class={css.card}
            dataKey={`${dataKey}-${place}`}
          >
            {children(item)}
          </Radio>
        ))}
        {last && (
          <button type="button" class={css.last} onClick={last.open}>
            <Icon src={last.icon} />
            {last.label}
          </button>
        )}
      </div>
      {places > 1 && (
        <div class={css.dots} aria-hidden="true">
          {Array.from({ length: places }, (_dot, place) => (
            <span class={place === seen ? css.seen : ''} />
          ))}
        </div>
      )}
    </>
  )
}
