import { useLayoutEffect, useRef, useState } from 'preact/hooks'
import { Sheet } from './Sheet'
import css from './WheelSheet.module.css'

interface WheelSheetProps {
  label: string
  options: string[]
  /** The place of the option on which the wheel opens. */
  chosen: number
  /** Stands in front of each option in its page key. */
  prefix?: string
  /** Gets the place of the choice; nothing when the customer leaves without making it. */
  done(place?: number): void
}

/** A wheel that a finger turns to one of many options, such as months. */
export function WheelSheet({ label, options, chosen, prefix, done }: WheelSheetProps) {
  const ref = useRef<HTMLDivElement>(null)
  const [place, setPlace] = useState(chosen)

  const turn = (to: number) => {
    const wheel = ref.current
    if (wheel) wheel.scrollTop = to * stepOf(wheel)
    setPlace(to)
  }
  useLayoutEffect(() => turn(chosen), [])

  /** How far the wheel turns from one option to the next. */
  const stepOf = ({ scrollHeight, clientHeight }: Element) =>
    (scrollHeight - clientHeight) / Math.max(1, options.length - 1)

  return (
    <Sheet label={label} done={() => done()}>
      <div class={css.bar}>
        <button
          type="button"
          class={css.done}
          lang="en"
          onClick={() => done(place)}
          data-key="titleActionDoneGestureKey"
        >
          Done
        </button>
      </div>
      <div
        class={css.wheel}
        ref={ref}
        role="radiogroup"
        aria-label={label}
        onScroll={({ currentTarget: wheel }) =>
          setPlace(Math.round(wheel.scrollTop / (stepOf(wheel) || 1)))
        }
      >
        {options.map((option, row) => (
          <label data-key={prefix && prefix + option}>
            <input type="radio" name={label} checked={row === place} onChange={() => turn(row)} />
            {option}
          </label>
        ))}
      </div>
    </Sheet>
  )
}
