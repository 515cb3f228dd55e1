/*
 * Draws one offer to raise a credit limit as a card: the days left, a tick box with the product
 * and the raise, the limits before and after, the rates, the period and a remark. The card keeps
 * no state of its own: whether it is ticked comes in as chosen, and a tick goes out through
 * onToggle for the owner to act on. The product's id is worked into the data keys, which keeps
 * those of several cards apart.
 */
import { formatAmount } from '../../../text/formatAmount'
import { CheckBox } from '../../../ui/CheckBox'
import { Icon } from '../../../ui/Icon'
import { ProductLogo } from '../../parts/ProductLogo'
import { picture } from '../../pictures'
import type { Offer } from './CorvaneLimitOfferHolder'
import css from './OfferCard.module.css'
import { offerDate } from './offerDate'

interface OfferCardProps {
  offer: Offer
  chosen: boolean
  onToggle(): void
}

export function OfferCard({ offer, chosen, onToggle }: OfferCardProps) {
  // The raise is worked out here: with 50000 now and 80000 offered, 30000 is formatted behind the
  // plus sign. A remaining day count of 0 or less reads as expiring today.
  const { prodPackageId: id, offerRemainingDay: days, currentCreditLimit, newCreditLimit } = offer
  // A missing list of rates becomes an empty one, since its length and map are used below. Two
  // rates or more take another list style than one or none.
  const { interestRateDescription: rates = [], floatRateDescription, remark } = offer.content
  return (
    <article class={css.card} data-key={`loan_limit.offer_card_${id}`}>
      <p class={css.expiry}>
        <Icon src={picture('ic_clock')} size={12} />
        {days > 0 ? `หมดอายุภายใน ${days} วัน` : 'หมดอายุภายในวันนี้'}
      </p>
      <CheckBox
        ticked={chosen}
        onToggle={onToggle}
        class={css.choice}
        dataKey={`loan_limit.check_box_offer_card_${id}`}
      >
        <span>
          <ProductLogo
            path={offer.imagePath}
            name={offer.productName}
            dataKey={`loan_limit.product_logo_${id}`}
            nameKey={`loan_limit.product_name_${id}`}
          />
          <span class={css.more}>
            <b>{`+${formatAmount(newCreditLimit - currentCreditLimit, 0)}`}</b> บาท
          </span>
        </span>
      </CheckBox>
      <dl>
        <div class={css.line}>
          <dt>วงเงินปัจจุบัน</dt>
          <dd>{`${formatAmount(currentCreditLimit, 0)} บาท`}</dd>
        </div>
        <div class={css.line}>
          <dt>ปรับวงเงินเป็น</dt>
          <dd>{`${formatAmount(newCreditLimit, 0)} บาท`}</dd>
        </div>
      </dl>
      <ul class={rates.length > 1 ? css.several : css.rates}>
        {rates.map(({ description }) => (
          <li>{description}</li>
        ))}
      </ul>
      {floatRateDescription && <p class={css.rate}>{floatRateDescription}</p>}
      <p class={css.period}>
        {`ยืนยันรับวงเงินเพิ่มได้ตั้งแต่ ${offerDate(offer.offerEffectiveDate)} - ${offerDate(offer.offerExpiryDate)}`}
      </p>
      {remark && (
        <p>
          <b>หมายเหตุ : </b>
          {remark}
        </p>
      )}
    </article>
  )
}
