/*
 * Draws a card with two decorative pictures beside the lines it is given, one paragraph for each
 * line.
 */
import { keepWords } from '../ui/keepWords'
import { icon } from '../ui/pictures'
import css from './OwnBankCard.module.css'

/**
 * Matched from the end: of two lines the first takes the header key, `at(-2)`, and the second the
 * description key, `at(-1)`; a lone line takes the description key.
 */
const lineKeys = ['selectAsPageCardHeaderKey', 'selectAsPageHeaderDescription']

/** Tells that the bank's own statement needs no choice. */
export function OwnBankCard({ lines, prefix }: { lines: string[]; prefix: string }) {
  return (
    <div class={css.card}>
      <span>
        <img
          src="packages/qmt_ui/lib/assets/qmt_icons/bank/lg_bank_wkr.png"
          alt=""
          data-key={`${prefix}.selectAsPageHeaderLogo`}
        />
        <img
          src={icon('circle_check_green_filled')}
          alt=""
          data-key={`${prefix}.selectAsPageHeaderCircleSuccessIcon`}
        />
      </span>
      <div>
        {lines.map((line, place) => (
          <p data-key={`${prefix}.${lineKeys.at(place - lines.length)}`}>{keepWords(line)}</p>
        ))}
      </div>
    </div>
  )
}
