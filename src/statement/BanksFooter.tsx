/*
 * Draws the checkbox for the terms together with the submit button. Ticking changes
 * `holder.accepted`, and that feeds `holder.complete`, which enables the button once at least one
 * bank is chosen too. The link within the label opens the terms, and an answer given there sets
 * the same tick.
 */
import { Button } from '../ui/Button'
import { CheckBox } from '../ui/CheckBox'
import css from './BanksFooter.module.css'
import type { BanksPageProps } from './BanksPage'

/** The terms of the service, and the way on for who accepts them. */
export function BanksFooter({ holder, words, prefix }: BanksPageProps) {
  const accepted = holder.accepted.value
  // The sentence comes in two pieces because the link stands in its middle.
  const [before, behind] = words.terms
  return (
    <>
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
      <Button
        label={words.submit}
        disabled={!holder.complete.value}
        onClick={() => holder.submit()}
        dataKey={`${prefix}.btSelectAs`}
      />
    </>
  )
}
