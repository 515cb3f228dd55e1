/*
 * Draws a fixed card with the bank's logo, a green tick and two lines of text, without any control
 * to press.
 */
import { icon } from '../pictures'
import type { StatementSettings } from '../settings'
import css from './QmtOwnBankCard.module.css'

/** Tells that the bank's own statement needs no choice. */
export function QmtOwnBankCard({ settings }: { settings: StatementSettings['selectAs'] }) {
  // Texts and keys come from the settings passed in, so the card needs no holder. Both images have
  // an empty `alt`, which makes screen readers skip them.
  const { texts, key } = settings
  return (
    <div class={css.card}>
      <span>
        <img
          src="packages/qmt_ui/lib/assets/qmt_icons/bank/lg_bank_wkr.png"
          alt=""
          data-key={key('selectAsPageHeaderLogo')}
        />
        <img
          src={icon('circle_check_green_filled')}
          alt=""
          data-key={key('selectAsPageHeaderCircleSuccessIcon')}
        />
      </span>
      <div>
        <p data-key={key('selectAsPageCardHeaderKey')}>{texts.selectAsWkrCardTitle}</p>
        <p data-key={key('selectAsPageHeaderDescription')}>{texts.selectAsWkrCardDescription}</p>
      </div>
    </div>
  )
}
