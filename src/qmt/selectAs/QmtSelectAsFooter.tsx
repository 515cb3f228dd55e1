/*
 * Shows the terms with a tick box and the button that submits the chosen banks. Acceptance lives
 * in the holder: the box shows `accepted` and asks the holder to flip it. The button is governed
 * by `complete` instead, so the rule for going on is kept in the holder as well.
 */
import { Button } from '../../ui/Button'
import { CheckBox } from '../../ui/CheckBox'
import css from './QmtSelectAsFooter.module.css'
import type { QmtSelectAsStateHolder } from './QmtSelectAsStateHolder'

/** The terms of the service, and the way on for who accepts them. */
export function QmtSelectAsFooter({ holder }: { holder: QmtSelectAsStateHolder }) {
  const { texts, key } = holder.settings
  // Read once per render; the toggle sends the opposite of the value that is on screen.
  const accepted = holder.accepted.value
  return (
    <>
      <CheckBox
        ticked={accepted}
        onToggle={() => holder.accept(!accepted)}
        class={css.terms}
        dataKey={key('selectAsPageTermAndConCheckbox')}
      >
        <span data-key={key('selectAsPageTermAndConText')}>
          {texts.selectAsTermAndConditionPrefix}
          <button
            type="button"
            onClick={() => holder.readTerms()}
            data-key={key('selectAsPageTermAndConHyperlinkText')}
          >
            {texts.selectAsTermAndConditionHighlight}
          </button>
          {texts.selectAsTermAndConditionSuffix}
        </span>
      </CheckBox>
      <Button
        label={texts.okButton}
        disabled={!holder.complete.value}
        onClick={() => holder.submit()}
        dataKey={key('btSelectAs')}
      />
    </>
  )
}
