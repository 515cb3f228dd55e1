/*
 * Draws the offers that the holder has loaded, one card each, between the bank's heading and its
 * remarks. Until the reply arrives only the empty page frame shows, and the cards hand every press
 * back to the same holder.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Page } from '../../../../ui/Page'
import {
  CorvaneOfferSelectionHolder,
  type OfferSelectionInput,
} from './CorvaneOfferSelectionHolder'
import css from './CorvaneOfferSelectionPage.module.css'
import { OfferCard } from './OfferCard'

export function CorvaneOfferSelectionPage(input: OfferSelectionInput) {
  const holder = useStateHolder(CorvaneOfferSelectionHolder, input)
  // The fallbacks let the page be drawn before the reply: no section hides the content, and the
  // empty list keeps the length check valid.
  const { offerDisplaySection, offers = [] } = holder.offers.value ?? {}
  // Shown as a pair: if either text is empty, the whole paragraph is left out.
  const [detail, highlight] = [holder.textOf('SUB_HEADER'), holder.textOf('REMARK_HEADER')]
  return (
    <Page
      title={offerDisplaySection?.header ?? ''}
      titleKey="offer_selection_page_key.appbar"
      scrollKey="offer_selection_page_key.svPage"
      // There is no arrow.
      gesture={() => holder.leave()}
      grey
    >
      {offerDisplaySection && (
        <div class={css.offers}>
          <header>
            <h2>{holder.textOf('HEADER')}</h2>
            {detail && highlight && (
              <p>
                {detail}
                <b>{highlight}</b>
              </p>
            )}
          </header>
          {offers.map((offer, place) => (
            <OfferCard holder={holder} offer={offer} place={place} />
          ))}
          <p>{offerDisplaySection.remarks.line1}</p>
          {offers.length > 1 && <p>{offerDisplaySection.remarks.line2}</p>}
        </div>
      )}
    </Page>
  )
}
