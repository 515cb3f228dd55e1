/*
 * Draws the landing of one holder, which it also hands to the cards so that they all read the same
 * signals. Until the landing signal has a value, just the page frame stands there, with its back
 * button and pull to refresh. Then come the portrait, a pager with a loan card for each sorted
 * product, and the cards for a limit offer, bills and coins. A turn of the pager goes to the
 * holder, and the place the holder then keeps decides which loan card is current.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Page } from '../../../ui/Page'
import { Pager } from '../../../ui/Pager'
import type { LandingInput } from '../../entry'
import { BillCard } from './BillCard'
import { CoinsSection } from './CoinsSection'
import { CorvaneLandingHolder } from './CorvaneLandingHolder'
import css from './CorvaneLandingPage.module.css'
import { LimitOfferCard } from './LimitOfferCard'
import { LoanCard } from './LoanCard'

/** The home of a customer who has a loan. */
export function CorvaneLandingPage(input: LandingInput & { done(): void }) {
  const holder = useStateHolder(CorvaneLandingHolder, input)
  // Reading the value while rendering subscribes the page, so a landing set later draws it anew.
  const landing = holder.landing.value
  return (
    <Page
      title="สินเชื่อ"
      titleKey="landing.appbar"
      back={{ key: 'landing.back_button', run: () => holder.leave() }}
      onPull={() => holder.refresh()}
      purple
    >
      {landing && (
        <>
          <div class={css.customer} data-key="landing.avatar_key">
            <img
              src={
                holder.portrait.value ||
                'packages/corvane_landing/lib/assets/icons/ic_placeholder.svg'
              }
              width={66}
              height={66}
              alt=""
            />
            <b data-key="landing.avatar_key.title">{landing.firstNameTh}</b>
            {holder.hasCoins && (
              <span data-key="landing.avatar_key.sub_title">เลเวล {landing.level}</span>
            )}
          </div>
          <div class={css.loans}>
            <Pager
              label="สินเชื่อของฉัน"
              pages={landing.sortedProducts.map((_product, place) => (
                <LoanCard holder={holder} current={place === holder.place.value} />
              ))}
              place={holder.place.value}
              settle={holder.loads.value}
              onTurn={(place) => holder.swipe(place)}
              dataKey="landing.product_slider.carousel_key"
            />
          </div>
          <div class={css.cards}>
            {landing.toggle.enableOffer && landing.creditOfferFlag && (
              <LimitOfferCard holder={holder} />
            )}
            {landing.payment
              .filter(({ hasOutstandingBill, totalDueAmount }) => {
                // Both must hold: an outstanding bill of 0 gets no card, nor does an amount of 500
                // without the flag.
                return hasOutstandingBill && totalDueAmount !== 0
              })
              .map((bill) => (
                <BillCard holder={holder} bill={bill} payable={landing.toggle.enableRepayment} />
              ))}
            <CoinsSection holder={holder} landing={landing} />
          </div>
        </>
      )}
    </Page>
  )
}
