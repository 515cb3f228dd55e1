import css from './Ring.module.css'

interface RingProps {
  part: number
  whole: number
  /** For an amount that can't be used. */
  faded?: boolean
  dataKey?: string
}

/** How much of a whole there is. */
export function Ring({ part, whole, faded, dataKey }: RingProps) {
  const share = part < whole ? Math.max(0, part / whole) : 1
  return (
    <svg
      class={`${css.ring} ${faded ? css.faded : ''}`}
      viewBox="0 0 72 72"
      aria-hidden="true"
      data-key={dataKey}
    >
      <circle cx="36" cy="36" r="30" />
      {share > 0 && (
        <circle
          class={css.part}
          cx="36"
          cy="36"
          r="30"
          pathLength="1"
          stroke-dasharray={`${share} 1`}
        />
      )}
    </svg>
  )
}
