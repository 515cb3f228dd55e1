/*
 * Shows one month of days at a time in a strip that scrolls sideways, or a list of years in its
 * place. The strip's scroll position leads: the arrows only scroll it, and its scroll handler
 * works out which month is in view. Choosing a year goes the other way, setting the month first
 * and scrolling once the strip is there again. Months are plain counts, so steps and limits are
 * simple sums, while days stay ISO text. The chosen day belongs to the caller.
 */
import { useId, useLayoutEffect, useRef, useState } from 'preact/hooks'
import { thaiDate } from '../../text/thaiDate'
import { today } from '../../text/today'
import { Icon } from '../Icon'
import { icon } from '../pictures'
import css from './Calendar.module.css'

interface CalendarProps {
  /** The chosen day, such as "2026-12-30". */
  day: string
  /** The days that may be chosen lie between these two, both included. */
  first: string
  last: string
  /** Those between that can't be chosen all the same. */
  closed?(day: string): boolean
  /**
   * The calendar doesn't keep the choice, so the caller has to pass it back as `day` for it to
   * show as checked.
   */
  onChoose(day: string): void
}

/** A month as one number, so that months can be counted. */
const monthOf = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7)) - 1

/** Day 0 is the last one of the month before. */
const dateOf = (month: number, day: number) => new Date(Date.UTC(2000, month - 24_000, day))
/**
 * Made and read in UTC, so the phone's time zone can't shift the day. "2026-12-30" is month 2026 *
 * 12 + 11 = 24323, and 323 months after January 2000 is December 2026 again.
 */
const dayOf = (month: number, day: number) => dateOf(month, day).toISOString().slice(0, 10)

/**
 * Both ends are included: 3 and 5 give 3, 4, 5.
 */
const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, place) => first + place)

/** Months side by side that a finger moves, and the way to another year. */
export function Calendar(props: CalendarProps) {
  const [start, end] = [monthOf(props.first), monthOf(props.last)]
  // Taken from the day only at first: a day chosen later doesn't turn the strip.
  const [month, setMonth] = useState(monthOf(props.day))
  const [choosesYear, setChoosesYear] = useState(false)
  const ref = useRef<HTMLDivElement>(null)
  // One name for the radio buttons of all months, so that they are a single group.
  const name = useId()

  // Doesn't set the month, which follows from the scrolling. While the years are shown there is no
  // strip, and nothing happens.
  const turn = (to: number, behavior: ScrollBehavior) => {
    const months = ref.current
    months?.scrollTo({ left: (to - start) * months.clientWidth, behavior })
  }
  const years = useRef<HTMLDivElement>(null)
  // The strip is built anew after the years and would stand at the first month. Before anything is
  // painted it's put at the current one; in the list of years, the chosen year is brought to the
  // middle.
  useLayoutEffect(() => {
    turn(month, 'instant')
    const chosen = years.current?.querySelector<HTMLElement>('[aria-pressed="true"]')
    years.current?.scrollTo(0, (chosen?.offsetTop ?? 0) - years.current.clientHeight / 2)
  }, [choosesYear])

  const openYear = (year: number) => {
    // Keeps the month of the year, within the limits: from December 2025 to 2026, with March 2026
    // as the last month, it becomes March.
    setMonth(Math.min(end, Math.max(start, year * 12 + (month % 12))))
    setChoosesYear(false)
  }

  // Each month needs its own element, even an empty one, since places in the strip are counted
  // from `start`. The years are written in the Buddhist era, 543 ahead.
  return (
    <>
      <div class={css.bar}>
        <button
          type="button"
          class={css.title}
          aria-expanded={choosesYear}
          onClick={() => setChoosesYear(!choosesYear)}
        >
          <span aria-live="polite">{thaiDate(dayOf(month, 1), 'MMMM yyyy')}</span>
          <Icon src={icon('angle_down')} size={16} />
        </button>
        {!choosesYear && (
          <>
            <button
              type="button"
              class={css.before}
              aria-label="เดือนก่อนหน้า"
              disabled={month === start}
              onClick={() => turn(month - 1, 'smooth')}
            >
              <Icon src={icon('angle_right')} />
            </button>
            <button
              type="button"
              aria-label="เดือนถัดไป"
              disabled={month === end}
              onClick={() => turn(month + 1, 'smooth')}
            >
              <Icon src={icon('angle_right')} />
            </button>
          </>
        )}
      </div>
      {choosesYear ? (
        <div class={css.years} ref={years}>
          {range(Math.floor(start / 12), Math.floor(end / 12)).map((year) => (
            <button
              type="button"
              aria-pressed={year === Math.floor(month / 12)}
              onClick={() => openYear(year)}
            >
              {year + 543}
            </button>
          ))}
        </div>
      ) : (
        <div
          class={css.months}
          ref={ref}
          onScroll={({ currentTarget: { scrollLeft, clientWidth } }) =>
            setMonth(start + Math.round(scrollLeft / clientWidth))
          }
        >
          {range(start, end).map((shown) => (
            <div inert={shown !== month}>
              {/* A century of days is more than a phone draws at once. */}
              {Math.abs(shown - month) < 2 && <Days {...props} month={shown} name={name} />}
            </div>
          ))}
        </div>
      )}
    </>
  )
}

/**
 * Day 0 of the next month tells how many days there are. Only the first day is given a column, and
 * the others follow it: 1 December 2026 is a Tuesday, 2 counted from Sunday, so it takes column 3.
 */
function Days({
  month,
  name,
  day,
  first,
  last,
  closed,
  onChoose,
}: CalendarProps & { month: number; name: string }) {
  const now = today()
  return (
    <div class={css.days} role="radiogroup" aria-label={thaiDate(dayOf(month, 1), 'MMMM yyyy')}>
      {['อา', 'จ', 'อ', 'พ', 'พฤ', 'ศ', 'ส'].map((weekday) => (
        <span aria-hidden="true">{weekday}</span>
      ))}
      {range(1, dateOf(month + 1, 0).getUTCDate()).map((number) => {
        // ISO days sort as text in the order of time, so they can be compared with the limits as
        // they are.
        const one = dayOf(month, number)
        return (
          <label
            class={one === now ? css.today : ''}
            style={number === 1 ? { gridColumnStart: dateOf(month, 1).getUTCDay() + 1 } : {}}
          >
            <input
              type="radio"
              name={name}
              aria-label={thaiDate(one, 'EEEE d MMMM yyyy')}
              checked={one === day}
              disabled={one < first || one > last || closed?.(one)}
              onChange={() => onChoose(one)}
            />
            {number}
          </label>
        )
      })}
    </div>
  )
}
