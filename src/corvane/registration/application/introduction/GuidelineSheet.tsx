import { keepWords } from '../../../../ui/keepWords'
import { Sheet } from '../../../../ui/Sheet'
import type { Arranged } from './arrange'
import css from './GuidelineSheet.module.css'

/** How to apply, step by step. */
export function GuidelineSheet(input: Arranged['guideline'] & { done(): void }) {
  const { title, steps, note, done } = input
  return (
    <Sheet
      label={title}
      panelKey="introduction.svBottomSheet"
      handleKey="introduction.tabBarKey"
      scrollKey="introduction.txtPopupDetail"
      done={done}
    >
      <div class={css.sheet}>
        <h2>{title}</h2>
        <ol>
          {steps.map((step, place) => (
            <li data-key={`introduction.txtPopupBottomSheetDetail${place}`}>{step}</li>
          ))}
        </ol>
        <p>{keepWords(note)}</p>
      </div>
    </Sheet>
  )
}
