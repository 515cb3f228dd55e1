import type { ComponentChildren } from 'preact'
import css from './CheckingView.module.css'

interface CheckingViewProps {
  words: string
  /** Stands in front of each page key. */
  prefix: string
  children?: ComponentChildren
}

/** The time to pay is over; the bank is looking at what has come. */
export function CheckingView({ words, prefix, children }: CheckingViewProps) {
  return (
    <div class={css.checking} role="status">
      <svg
        viewBox="0 0 72 72"
        data-key={`${prefix}.request.status.loading.indicator`}
        aria-hidden="true"
      >
        <circle cx="36" cy="36" r="34" />
        <path d="M36 2a34 34 0 0 1 34 34" />
      </svg>
      <p>{words}</p>
      {children}
    </div>
  )
}
