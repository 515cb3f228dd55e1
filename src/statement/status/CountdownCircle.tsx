import css from './CountdownCircle.module.css'

interface CountdownCircleProps {
  header: string
  /** In seconds. */
  remaining: number
  period: number
}

/** How much of a period is left, as a ring and in hours and minutes. */
export function CountdownCircle({ header, remaining, period }: CountdownCircleProps) {
  const hours = Math.floor(remaining / 3600)
  const minutes = String(Math.floor(remaining / 60) % 60).padStart(2, '0')
  // In whole degrees, so that the page rests between two steps; a full circle has no ends that show.
  const left = period ? Math.min(360, Math.ceil((remaining / period) * 360)) : 360
  return (
    <div class={css.countdown}>
      <h2 data-key="circleCountdownTimerKey-header">{header}</h2>
      <div class={css.circle} role="timer">
        <svg viewBox="0 0 248 248" data-key="circleCountdownTimerKey-indicator" aria-hidden="true">
          <circle cx="124" cy="124" r="114" />
          <circle
            class={css.left}
            cx="124"
            cy="124"
            r="114"
            pathLength="360"
            stroke-dasharray={left < 360 ? `${left} 360` : undefined}
          />
        </svg>
        <span data-key="circleCountdownTimerKey-timer">{`${hours}:${minutes}`}</span>
      </div>
    </div>
  )
}
