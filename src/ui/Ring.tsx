import css from './Ring.module.css'

/** A share, between 0 and 1, as a part of a ring. What it means stands beside it. */
export function Ring({ share, dataKey }: { share: number; dataKey?: string }) {
  const shown = Math.min(1, Math.max(0, share))
  return (
    <svg viewBox="0 0 72 72" class={css.ring} aria-hidden="true" data-key={dataKey}>
      <circle cx="36" cy="36" r="31" />
      {shown > 0 && (
        <circle
          class={css.share}
          cx="36"
          cy="36"
          r="31"
          pathLength="1"
          stroke-dasharray={`${shown} 1`}
        />
      )}
    </svg>
  )
}
