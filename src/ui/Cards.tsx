import type { ComponentChildren, TargetedPointerEvent } from 'preact'
import { useContext, useId, useLayoutEffect, useRef, useState } from 'preact/hooks'
import css from './Cards.module.css'
import { Icon } from './Icon'
import { Radio } from './Radio'
import { SurroundingsContext } from './surroundings'

interface CardsProps<Item> {
  label: string
  items: readonly Item[]
  chosen?: Item
  onChoose(item: Item): void
  /** Whether the card that a finger moves into sight is chosen, as by a tap. */
  bySwipe?: boolean
  /** A card after the others, which leads elsewhere. One that is chosen `bySwipe` too leaves none of the others chosen. */
  last?: { icon: string; label: string; bySwipe?: boolean; open(): void }
  dataKey: string
  /** The key of the dots below, where it isn't the cards' own with "-bullet". */
  dotsKey?: string
  /** What a card shows; its title stands in a `<b>`. */
  children(item: Item): ComponentChildren
}

/** Cards side by side, of which one is chosen. */
export function Cards<Item>(props: CardsProps<Item>) {
  const { label, items, chosen, onChoose, bySwipe, last, dataKey, dotsKey, children } = props
  const { overlay } = useContext(SurroundingsContext) ?? {}
  const name = useId()
  const places = items.length + (last ? 1 : 0)
  const ref = useRef<HTMLDivElement>(null)
  /** The card that a dot stands for. */
  const [seen, setSeen] = useState(0)
  const turn = () => overlay?.turns ?? 0
  /** The turn in which a finger has begun to move them, and where they stood; nothing while it's the page that does. */
  const swiped = useRef<{ turn: number; left: number } | undefined>(undefined)
  const leftOf = (card: number) =>
    (ref.current?.children[card] as HTMLElement | undefined)?.offsetLeft ?? 0

  // Whatever is chosen comes into sight.
  const lastChosen = last?.bySwipe && !chosen
  const place = chosen ? items.indexOf(chosen) : lastChosen ? items.length : 0
  const showChosen = () => ref.current?.scrollTo(leftOf(place) - leftOf(0), 0)
  useLayoutEffect(() => {
    if (swiped.current === undefined) showChosen()
  }, [chosen, place])

  const findSeen = ({ children, scrollLeft, scrollWidth, clientWidth }: Element) => {
    // The last cards stop short of the left edge.
    const distances = Array.from(children, (_card, card) =>
      Math.abs(Math.min(leftOf(card) - leftOf(0), scrollWidth - clientWidth) - scrollLeft),
    )
    return distances.indexOf(Math.min(...distances))
  }
  const onScroll = (cards: Element) => {
    const seen = findSeen(cards)
    setSeen(seen)
    // Beside the last card, the one before it is still in sight.
    const item = items[Math.min(seen, items.length - 1)]
    if (bySwipe && swiped.current?.turn === turn() && item && item !== chosen) onChoose(item)
  }
  const onScrollEnd = (cards: Element) => {
    const began = swiped.current?.turn
    swiped.current = undefined
    if (!bySwipe) return
    if (began === turn()) {
      if (last?.bySwipe && findSeen(cards) === items.length) last.open()
      return
    }
    // They may glide on after a press, and a screen reader moves them, too: what is chosen comes back into sight. Only a
    // keyboard stays where it has led.
    if (!cards.querySelector(':focus-visible:not(:checked)')) showChosen()
  }
  const onTouch = ({ pointerType, currentTarget }: TargetedPointerEvent<HTMLElement>) => {
    // A mouse only passes over them.
    if (pointerType === 'mouse') return
    // What begins under a cover chooses nothing.
    swiped.current = { turn: overlay?.covers ? -1 : turn(), left: currentTarget.scrollLeft }
  }
  const tap = (choose: () => void) => {
    swiped.current = undefined
    choose()
  }
  return (
    <>
      <div
        class={css.cards}
        ref={ref}
        role="radiogroup"
        aria-label={label}
        onPointerMove={onTouch}
        onTouchEnd={({ touches, currentTarget: cards }) => {
          const began = swiped.current
          // Another one may still move them.
          if (touches.length || !began) return
          // A finger that has scrolled the page from here chooses nothing, nor does what a screen reader then reads.
          setTimeout(() => {
            if (began === swiped.current && began.left === cards.scrollLeft)
              swiped.current = undefined
          }, 100)
        }}
        onScroll={({ currentTarget }) => onScroll(currentTarget)}
        onScrollEnd={({ currentTarget }) => onScrollEnd(currentTarget)}
        data-key={dataKey}
      >
        {items.map((item, place) => (
          <Radio
            name={name}
            chosen={item === chosen}
            onChoose={() => tap(() => onChoose(item))}
            class={css.card}
            dataKey={`${dataKey}-${place}`}
          >
            {children(item)}
          </Radio>
        ))}
        {last && (
          <button
            type="button"
            class={lastChosen ? css.lastChosen : css.last}
            onClick={() => tap(last.open)}
            data-key={`${dataKey}-${items.length}`}
          >
            <Icon src={last.icon} />
            {last.label}
          </button>
        )}
      </div>
      {places > 1 && (
        <div class={css.dots} aria-hidden="true" data-key={dotsKey ?? `${dataKey}-bullet`}>
          {Array.from({ length: places }, (_dot, place) => (
            <span class={place === seen ? css.seen : ''} />
          ))}
        </div>
      )}
    </>
  )
}
