import css from './EmptyState.module.css'
import { picture } from './pictures'

interface EmptyStateProps {
  title: string
  description: string
  /** The page keys of its parts. */
  keys?: { picture?: string; title?: string; description?: string }
}

/** There is nothing to show, and no fault. */
export function EmptyState({ title, description, keys }: EmptyStateProps) {
  return (
    <div class={css.empty} role="status">
      <img src={picture('empty_state')} width={60} height={55} alt="" data-key={keys?.picture} />
      <b data-key={keys?.title}>{title}</b>
      <p data-key={keys?.description}>{description}</p>
    </div>
  )
}
