/*
 * Tells the customer which new limits they have, once the holder has marked the acceptance as
 * done. A single offer gets a large picture and its product in the heading; several get a small
 * picture and a section each. Both layouts share the level line, and both the back button and the
 * confirming button leave through the holder.
 */
import { formatAmount } from '../../../text/formatAmount'
import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { ProductLogo } from '../../parts/ProductLogo'
import { picture } from '../../pictures'
import { productOf } from '../../products'
import css from './AcceptedView.module.css'
import type { CorvaneLimitOfferHolder, Offer } from './CorvaneLimitOfferHolder'

/**
 * Relies on the holder leaving the choice alone after accepting, so that what is shown here is
 * what was sent.
 */
export function AcceptedView({ holder }: { holder: CorvaneLimitOfferHolder }) {
  // These are the very objects of the holder's list, so indexOf finds them there. The keys of the
  // limits count by that list: with the first and third of three chosen they end in 0 and 2, not 0
  // and 1.
  const offers = holder.chosen.value
  // With two offers the empty array leaves this undefined, which picks the layout with sections.
  const [only] = offers.length === 1 ? offers : []
  const size = only ? 200 : 104
  return (
    <Page
      title="เพิ่มวงเงินสำเร็จ"
      titleKey="loan_limit.down.appBar"
      back={{ key: 'loan_limit.down.button', run: () => holder.leave() }}
      scrollKey="loan_limit.scroll_key"
    >
      <div class={css.ground}>
        <div class={css.card}>
          <img src={picture('ic_loan_limit_reward')} width={size} height={size} alt="" />
          {only ? (
            <>
              <h2 class={css.from}>{`ยินดีด้วย\nคุณได้รับวงเงินเพิ่มจาก ${only.productName}`}</h2>
              <p data-key="loan_limit.rich_text.new_credit_limit">
                วงเงินใหม่ของคุณคือ <b>{formatAmount(only.newCreditLimit, 0)}</b> บาท
              </p>
              <Level offer={only} />
            </>
          ) : (
            <>
              <h2>{'ยินดีด้วย\nคุณได้รับวงเงินเพิ่ม'}</h2>
              {offers.map((offer) => (
                <section>
                  <ProductLogo
                    path={offer.imagePath}
                    name={offer.productName}
                    dataKey={`loan_limit.product_logo_${offer.prodPackageId}`}
                    nameKey={`loan_limit.product_name_${offer.prodPackageId}`}
                  />
                  <p>วงเงินใหม่</p>
                  <strong
                    data-key={`loan_limit.new_credit_limit${holder.list.value?.offer?.indexOf(offer)}`}
                  >
                    {`${formatAmount(offer.newCreditLimit, 0)} บาท`}
                  </strong>
                  <Level offer={offer} />
                </section>
              ))}
            </>
          )}
          <Button
            label="ตกลง"
            onClick={() => holder.leave()}
            dataKey="loan_limit.confirm_popup.error_button"
          />
        </div>
      </div>
    </Page>
  )
}

/** Customers rise through levels where they collect coins. */
function Level({ offer: { prodPackageId, newLevel } }: { offer: Offer }) {
  // A product without coins has no level to show, and a missing or zero level is left out as well.
  if (!productOf(prodPackageId).coins || !newLevel) return null
  return (
    <p data-key="loan_limit.rich_text.level">
      เลเวลใหม่ของคุณคือ <b>{`เลเวล ${newLevel}`}</b>
    </p>
  )
}
