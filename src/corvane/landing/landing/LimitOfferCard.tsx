/*
 * Draws one large button that opens the limit offer through the holder and, if the days left are
 * known, says when the offer ends.
 */
import { Icon } from '../../../ui/Icon'
import { icon } from '../../../ui/pictures'
import type { CorvaneLandingHolder } from './CorvaneLandingHolder'
import css from './LimitOfferCard.module.css'

/** Tells that the customer can have a higher limit. */
export function LimitOfferCard({ holder }: { holder: CorvaneLandingHolder }) {
  const landing = holder.landing.value
  // Undefined while there is no landing, which leaves the line about expiry out. Zero must not be
  // taken for missing: 3 gives the text with three days, while 0 or less says that the offer ends
  // today.
  const days = landing?.creditLimit.offerRemainingDay
  return (
    <button
      type="button"
      class={css.card}
      onClick={() => holder.openLimitOffer()}
      data-key="landing.credit_limit_card.ink_well"
    >
      <img
        src="packages/corvane_landing/lib/assets/icons/limit_increase.svg"
        width={48}
        height={48}
        alt=""
      />
      <span>
        <b>
          ยินดีด้วย <span>คุณได้รับวงเงินเพิ่ม</span>
        </b>
        กดรับวงเงินใหม่จาก {landing?.productName} ได้ที่นี่
        {days !== undefined && (
          <small data-key="landing.credit_limit.offer_remaining_day_text">
            {days > 0 ? `ข้อเสนอจะหมดอายุภายใน ${days} วัน` : 'ข้อเสนอจะหมดอายุภายในวันนี้'}
          </small>
        )}
      </span>
      <Icon src={icon('angle_right')} dataKey="landing.credit_limit_card.right_chevron_button" />
    </button>
  )
}
