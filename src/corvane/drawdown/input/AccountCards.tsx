import { useLayoutEffect, useRef, useState } from 'preact/hooks'
import { formatAccount } from '../../../text/formatAccount'
import { Icon } from '../../../ui/Icon'
import { Radio } from '../../../ui/Radio'
import { picture } from '../../pictures'
import css from './AccountCards.module.css'
import type { CorvaneDrawdownInputHolder } from './CorvaneDrawdownInputHolder'

/** More than these are chosen from a list. */
const most = 4

/** The accounts side by side. One is chosen by a tap; moving them chooses nothing. */
export function AccountCards({ holder }: { holder: CorvaneDrawdownInputHolder }) {
  const accounts = holder.accounts.value
  const cards = accounts.slice(0, most)
  const others = accounts.length >= most
  const ref = useRef<HTMLDivElement>(null)
  /** The card that a dot stands for. */
  const [seen, setSeen] = useState(0)
  const places = cards.length + (others ? 1 : 0)
  // An account from the list comes first.
  useLayoutEffect(() => ref.current?.scrollTo(0, 0), [accounts])
  if (!places) return <p class={css.none}>คุณยังไม่มีบัญชีที่รับเงินได้</p>
  return (
    <>
      <div
        class={css.cards}
        ref={ref}
        role="radiogroup"
        aria-label="เลือกบัญชีรับเงิน"
        onScroll={({ currentTarget: { scrollLeft, scrollWidth, clientWidth } }) => {
          setSeen(Math.round((scrollLeft / (scrollWidth - clientWidth)) * (places - 1)))
        }}
        data-key="loan_drawdown.casaAccounts"
      >
        {cards.map((account) => (
          <Radio
            name="account"
            chosen={account === holder.account.value}
            onChoose={() => holder.chooseAccount(account)}
            class={css.card}
          >
            <b>{account.accountName}</b>
            {formatAccount(account.accountNumber, holder.journey.session.accountMasking)}
          </Radio>
        ))}
        {others && (
          <button type="button" class={css.others} onClick={() => holder.chooseOtherAccount()}>
            <Icon src={picture('ic_book')} />
            บัญชีอื่นๆ
          </button>
        )}
      </div>
      {places > 1 && (
        <div class={css.dots} aria-hidden="true">
          {Array.from({ length: places }, (_dot, place) => (
            <span class={place === seen ? css.seen : ''} />
          ))}
        </div>
      )}
    </>
  )
}
