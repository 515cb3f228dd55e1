/*
 * Shows one offer with its logo, terms and two buttons. The card keeps no state: reading the
 * product sheet and taking the offer both go to the holder that the page shares among its cards.
 */
import { Button } from '../../../../ui/Button'
import { Icon } from '../../../../ui/Icon'
import { icon } from '../../../../ui/pictures'
import { ProductLogo } from '../../../parts/ProductLogo'
import { OfferTerms } from '../OfferTerms'
import type { CorvaneOfferSelectionHolder, Offer } from './CorvaneOfferSelectionHolder'
import css from './OfferCard.module.css'

interface OfferCardProps {
  holder: CorvaneOfferSelectionHolder
  offer: Offer
  /**
   * Index of the offer in the bank's list, counted from 0. It keeps the keys of the cards apart.
   */
  place: number
}

export function OfferCard({ holder, offer, place }: OfferCardProps) {
  const { productName, productDetails } = offer
  // The place is joined on without a separator: the details button of the first card gets
  // offer_selection_page_key.product_detail0.
  const key = (name: string) => `offer_selection_page_key.${name}${place}`
  return (
    <section class={css.card}>
      <ProductLogo
        path={offer.productImagePath}
        name={productName}
        dataKey={key('product_imagePath')}
      />
      <OfferTerms
        label={productDetails.productLabel}
        amount={offer.offerAmount}
        interest={offer.interestRateMonth}
        lines={productDetails.details}
      />
      <button
        type="button"
        class={css.details}
        onClick={() => holder.readSalesSheet(offer)}
        data-key={key('product_detail')}
      >
        ดูรายละเอียดผลิตภัณฑ์
        <Icon src={icon('angle_right')} />
      </button>
      <Button
        label={`เลือกรับ ${productName}`}
        onClick={() => holder.choose(offer)}
        dataKey={key('next_page_button')}
      />
    </section>
  )
}
