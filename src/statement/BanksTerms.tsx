/*
 * Draws the checkbox for the terms, with a link to read them inside its label. The tick lives in
 * the holder, so it stays the same wherever the page places this component.
 */
import { CheckBox } from '../ui/CheckBox'
import type { BanksPageProps } from './BanksPage'
import css from './BanksTerms.module.css'

/** The terms of the service, to be accepted. */
export function BanksTerms({ holder, words, prefix }: BanksPageProps) {
  // Pressing the box asks for the opposite of this value. The link goes through `readTerms`
  // instead, which leaves the tick alone if the customer comes back without an answer.
  const accepted = holder.accepted.value
  const [before, behind] = words.terms
  return (
    <CheckBox
      ticked={accepted}
      onToggle={() => holder.accept(!accepted)}
      class={css.terms}
      dataKey={`${prefix}.selectAsPageTermAndConCheckbox`}
    >
      <span data-key={`${prefix}.selectAsPageTermAndConText`}>
        {before}
        <button
          type="button"
          onClick={() => holder.readTerms()}
          data-key={`${prefix}.selectAsPageTermAndConHyperlinkText`}
        >
          ข้อกำหนดและเงื่อนไข
        </button>
        {behind}
      </span>
    </CheckBox>
  )
}
