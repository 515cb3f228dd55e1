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
  const left = period > 0 ? Math.min(1, remaining / period) : 0
  return (
    <div class={css.countdown}>
      <h2 data-key="circleCountdownTimerKey-header">{header}</h2>
      <div class={css.circle} role="timer">
        <svg viewBox="0 0 248 248" data-key="circleCountdownTimerKey-indicator" aria-hidden="true">
          <circle cx="124" cy="124" r="114" pathLength="1" />
          <circle
            class={css.left}
            cx="124"
            cy="124"
            r="114"
            pathLength="1"
            stroke-dasharray={`${left} 1`}
          />
        </svg>
        <span data-key="circleCountdownTimerKey-timer">{`${hours}:${minutes}`}</span>
      </div>
    </div>
  )
}
