import { useLayoutEffect, useRef, useState } from 'preact/hooks'
import { formatAccount } from '../text/formatAccount'
import css from './AccountCards.module.css'
import { Icon } from './Icon'
import { Radio } from './Radio'

export interface Account {
  accountNumber: string
  accountName: string
}

interface AccountCardsProps<A extends Account> {
  label: string
  accounts: A[]
  chosen?: A
  masked: boolean
  onChoose(account: A): void
  /** Leads to accounts that have no card. */
  others?: { icon: string; open(): void }
  dataKey: string
}

/** More than these are chosen from a list. */
export const mostCards = 4

/** The accounts side by side. One is chosen by a tap; moving them chooses nothing. */
export function AccountCards<A extends Account>(props: AccountCardsProps<A>) {
  const { label, accounts, chosen, masked, onChoose, others, dataKey } = props
  const cards = accounts.slice(0, mostCards)
  const places = cards.length + (others ? 1 : 0)
  const ref = useRef<HTMLDivElement>(null)
  /** The card that a dot stands for. */
  const [seen, setSeen] = useState(0)
  const leftOf = (card: number) =>
    (ref.current?.children[card] as HTMLElement | undefined)?.offsetLeft ?? 0
  // Whatever is chosen comes into sight.
  const place = chosen ? cards.indexOf(chosen) : 0
  useLayoutEffect(() => ref.current?.scrollTo(leftOf(place) - leftOf(0), 0), [accounts, place])
  return (
    <>
      <div
        class={css.cards}
        ref={ref}
        role="radiogroup"
        aria-label={label}
        onScroll={({ currentTarget: { children, scrollLeft, scrollWidth, clientWidth } }) => {
          // The last cards stop short of the left edge.
          const distances = Array.from(children, (_card, card) =>
            Math.abs(Math.min(leftOf(card) - leftOf(0), scrollWidth - clientWidth) - scrollLeft),
          )
          setSeen(distances.indexOf(Math.min(...distances)))
        }}
        data-key={dataKey}
      >
        {cards.map((account) => (
          <Radio
            name="account"
            chosen={account === chosen}
            onChoose={() => onChoose(account)}
            class={css.card}
          >
            <b>{account.accountName}</b>
            {formatAccount(account.accountNumber, masked)}
          </Radio>
        ))}
        {others && (
          <button type="button" class={css.others} onClick={others.open}>
            <Icon src={others.icon} />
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
