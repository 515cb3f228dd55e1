/*
 * Shows one of three views by the holder's signals: the accepted limits, the expired offer, or the
 * choice with its footer. The holder moves between them by setting a signal, without opening
 * another page.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { keepWords } from '../../../ui/keepWords'
import { Page } from '../../../ui/Page'
import { AcceptedView } from './AcceptedView'
import { CorvaneLimitOfferHolder, type LimitOfferInput } from './CorvaneLimitOfferHolder'
import css from './CorvaneLimitOfferPage.module.css'
import { ExpiredView } from './ExpiredView'
import { OfferCard } from './OfferCard'
import { OfferFooter } from './OfferFooter'

/** Lets the customer accept more credit, for one or several products. */
export function CorvaneLimitOfferPage(input: LimitOfferInput) {
  const holder = useStateHolder(CorvaneLimitOfferHolder, input)
  // Undefined until the list has loaded, and until then the page has neither offers nor footer.
  const list = holder.list.value
  const expired = holder.expired.value
  // Comes first because the list stays set after accepting, so the choice would be drawn again
  // otherwise.
  if (holder.accepted.value) return <AcceptedView holder={holder} />
  // Compared with undefined, not tested for truth, so that an expiry without a date still counts.
  if (expired !== undefined) {
    return <ExpiredView expired={expired} onLeave={() => holder.leave()} />
  }
  return (
    <Page
      title="ยืนยันรับวงเงินเพิ่ม"
      titleKey="loan_limit.down.appBar"
      back={{ key: 'loan_limit.down.button', run: () => holder.leave() }}
      grey={list !== undefined}
      footer={list && <OfferFooter holder={holder} />}
    >
      {list && (
        <div class={css.offers}>
          <h2>{keepWords('คุณได้รับข้อเสนอเพิ่มวงเงิน')}</h2>
          <p>กรุณาเลือกรับวงเงินที่ต้องการ</p>
          {list.offer?.map((offer) => (
            <OfferCard
              offer={offer}
              chosen={holder.chosen.value.includes(offer)}
              onToggle={() => holder.toggle(offer)}
            />
          ))}
        </div>
      )}
    </Page>
  )
}
