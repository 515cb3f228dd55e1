/*
 * Lists the days with their entries, in the order the holder gives them.
 */
import { formatAmount } from '../../../text/formatAmount'
import { thaiDate } from '../../../text/thaiDate'
import type { Entry } from './CorvaneMyCoinsHolder'
import css from './History.module.css'
import { isEarned, nameEntry } from './nameEntry'

export function History({ days }: { days: [date: string, entries: Entry[]][] }) {
  // A date that can't be written in Thai is shown as it came. Whether an entry is earned decides
  // both its style and its sign, so the two can't disagree.
  return (
    <div class={css.history} data-key="loyalty.transactionList">
      {days.map(([date, entries]) => (
        <section>
          <h2>{thaiDate(date, 'dd MMM') ?? date}</h2>
          {entries.map((entry) => (
            <p class={isEarned(entry) ? css.earned : css.spent}>
              <span>{nameEntry(entry)}</span>
              <span>
                {isEarned(entry) ? '+' : '-'}
                {formatAmount(entry.trxnCoins)} เหรียญ
              </span>
            </p>
          ))}
        </section>
      ))}
    </div>
  )
}
