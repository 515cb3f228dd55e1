/*
 * Renders a card's title beside a button that says what can be done about the card.
 */
import css from './CardHeading.module.css'

interface CardHeadingProps {
  title?: string
  titleKey?: string
  /** What the customer can do about the card. */
  action: string
  onAction(): void
  actionKey: string
}

/**
 * The button's accessible name joins action and title, so equal buttons on several cards can be
 * told apart. Without a title there is no such name, and the button's own text serves.
 */
export function CardHeading(props: CardHeadingProps) {
  const { title, titleKey, action, onAction, actionKey } = props
  return (
    <header class={css.heading}>
      <h2 data-key={titleKey}>{title}</h2>
      <button
        type="button"
        aria-label={title && `${action} ${title}`}
        onClick={onAction}
        data-key={actionKey}
      >
        {action}
      </button>
    </header>
  )
}
