import { useStateHolder } from '../../../journey/PageHolder'
import { Page } from '../../../ui/Page'
import { CorvaneLimitIncreaseSuccessView } from './CorvaneLimitIncreaseSuccessView'
import { CorvaneLimitOfferCard } from './CorvaneLimitOfferCard'
import { CorvaneLimitOfferExpiredView } from './CorvaneLimitOfferExpiredView'
import { CorvaneLimitOfferFooter } from './CorvaneLimitOfferFooter'
import css from './CorvaneLimitOfferPage.module.css'
import { CorvaneLimitOfferStateHolder, type LimitOfferInput } from './CorvaneLimitOfferStateHolder'

/** Lets the customer accept more credit, for one or several products. */
export function CorvaneLimitOfferPage(input: LimitOfferInput) {
  const holder = useStateHolder(CorvaneLimitOfferStateHolder, input)
  const list = holder.list.value
  const expired = holder.expired.value
  if (holder.accepted.value) return <CorvaneLimitIncreaseSuccessView holder={holder} />
  if (expired !== undefined) {
    return <CorvaneLimitOfferExpiredView expired={expired} onLeave={() => holder.leave()} />
  }
  return (
    <Page
      title="ยืนยันรับวงเงินเพิ่ม"
      titleKey="loan_limit.down.appBar"
      back={{ key: 'loan_limit.down.button', run: () => holder.leave() }}
      grey={list !== undefined}
      footer={list && <CorvaneLimitOfferFooter holder={holder} />}
    >
      {list && (
        <div class={css.offers}>
          <h2>คุณได้รับข้อเสนอเพิ่มวงเงิน</h2>
          <p>กรุณาเลือกรับวงเงินที่ต้องการ</p>
          {list.offer?.map((offer) => (
            <CorvaneLimitOfferCard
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
