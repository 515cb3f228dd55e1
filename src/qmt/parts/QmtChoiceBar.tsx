import type { Choice } from './Choice'
import css from './QmtChoiceBar.module.css'

interface QmtChoiceBarProps {
  title: string
  titleKey: string
  choice: Choice<unknown>
  counterKey: string
}

/** Tells how much may be chosen and how much is; stays in sight while the list scrolls under it. */
export function QmtChoiceBar({ title, titleKey, choice, counterKey }: QmtChoiceBarProps) {
  return (
    <div class={css.bar}>
      <h3 data-key={titleKey}>{title}</h3>
      <output data-key={counterKey}>
        {choice.items.value.length}/{choice.maximum.value}
      </output>
    </div>
  )
}
