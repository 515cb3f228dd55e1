import { useLowScreen } from '../ui/useLowScreen'
import type { Choice } from './Choice'
import css from './ChoiceBar.module.css'

interface ChoiceBarProps {
  title: string
  titleKey: string
  choice: Pick<Choice<unknown>, 'items' | 'maximum'>
  counterKey: string
}

/** Tells how much may be chosen and how much is; stays in sight while the list scrolls under it, if there is room. */
export function ChoiceBar({ title, titleKey, choice, counterKey }: ChoiceBarProps) {
  return (
    <div class={useLowScreen() ? css.bar : css.staying}>
      <h3 data-key={titleKey}>{title}</h3>
      <output data-key={counterKey}>
        {choice.items.value.length}/{choice.maximum.value}
      </output>
    </div>
  )
}
