import { useLayoutEffect, useRef, useState } from 'preact/hooks'
import { Sheet } from './Sheet'
import css from './WheelsSheet.module.css'

interface Wheel {
  label: string
  options: readonly string[]
  /** The place of the option on which the wheel opens. */
  chosen: number
  /** Stands in front of each option in its page key. */
  prefix?: string
}

interface WheelsSheetProps {
  label: string
  /** Side by side. */
  wheels: readonly Wheel[]
  /** What the button says. */
  button?: string
  buttonKey?: string
  /** The page key of the wheels together. */
  pickerKey?: string
  /** Where the wheels belong once one of them has been turned, for those that depend on each other. */
  settle?(places: readonly number[], turned: number): readonly number[]
  /** Gets the place of the choice on each wheel; nothing when the customer leaves without making it. */
  done(places?: readonly number[]): void
}

/** Wheels that a finger turns to one of many options, such as months. */
export function WheelsSheet(props: WheelsSheetProps) {
  const { label, wheels, button, buttonKey = 'titleActionDoneGestureKey' } = props
  const { pickerKey, settle, done } = props
  const ref = useRef<HTMLDivElement>(null)
  const [places, setPlaces] = useState<readonly number[]>(wheels.map(({ chosen }) => chosen))
  /** The wheels that turn by themselves, whose places are known already. */
  const led = useRef(new Set<number>())
  /** Whether they are turned by hand. Otherwise it's a screen reader that brings into sight what it reads. */
  const byHand = useRef(false)

  const turn = (column: number, place: number, behavior: ScrollBehavior) => {
    const wheel = ref.current?.children[column]
    wheel?.scrollTo({ top: place * stepOf(wheel), behavior })
  }
  useLayoutEffect(() => {
    for (const [column, { chosen }] of wheels.entries()) {
      const wheel = ref.current?.children[column] as HTMLElement
      // All are as high as the longest one, which may take two lines.
      const heights = Array.from(wheel.children, ({ clientHeight }) => clientHeight)
      if (heights.length) wheel.style.setProperty('--row', `${Math.max(...heights)}px`)
      turn(column, chosen, 'instant')
    }
    const listening = new AbortController()
    const hear = (sign: Event) => {
      // A mouse or a pen may only pass over them.
      if (sign.type !== 'pointermove' || (sign as PointerEvent).buttons) byHand.current = true
    }
    // A finger may have come down before the sheet did, on what lay there. Its touches end with that, its pointer doesn't.
    for (const sign of ['pointermove', 'wheel', 'keydown'])
      document.addEventListener(sign, hear, { passive: true, signal: listening.signal })
    return () => listening.abort()
  }, [])

  const onScroll = (column: number, wheel: Element) => {
    if (led.current.has(column) || !byHand.current) return
    setPlaces((places) => places.with(column, placeOf(wheel)))
  }
  const onRest = (column: number, wheel: Element) => {
    led.current.delete(column)
    // A finger may have stopped one that was led.
    if (byHand.current) choose(column, placeOf(wheel))
  }
  const choose = (column: number, row: number) => {
    const turned = places.with(column, row)
    const settled = settle?.(turned, column) ?? turned
    for (const [other, place] of settled.entries()) {
      if (place === turned[other]) continue
      led.current.add(other)
      turn(other, place, 'smooth')
    }
    setPlaces(settled)
  }

  return (
    <Sheet label={label} done={() => done()}>
      <div class={css.bar}>
        <button
          type="button"
          class={css.done}
          lang={button ? undefined : 'en'}
          onClick={() => done(places)}
          data-key={buttonKey}
        >
          {button ?? 'Done'}
        </button>
      </div>
      <div class={css.wheels} ref={ref} data-key={pickerKey}>
        {wheels.map(({ label, options, prefix }, column) => (
          <div
            class={css.wheel}
            role="radiogroup"
            aria-label={label}
            onScroll={({ currentTarget }) => onScroll(column, currentTarget)}
            onScrollEnd={({ currentTarget }) => onRest(column, currentTarget)}
          >
            {!options.length && 'ไม่พบข้อมูล'}
            {options.map((option, row) => (
              <label data-key={prefix && prefix + option}>
                <input
                  type="radio"
                  name={label}
                  checked={row === places[column]}
                  onChange={() => {
                    turn(column, row, led.current.has(column) ? 'smooth' : 'instant')
                    choose(column, row)
                  }}
                />
                {option}
              </label>
            ))}
          </div>
        ))}
      </div>
    </Sheet>
  )
}

/** How far a wheel turns from one option to the next. */
function stepOf({ scrollHeight, clientHeight, childElementCount }: Element) {
  return (scrollHeight - clientHeight) / Math.max(1, childElementCount - 1) || 1
}

/** The place of the option that a wheel shows. */
function placeOf(wheel: Element) {
  return Math.round(wheel.scrollTop / stepOf(wheel))
}
