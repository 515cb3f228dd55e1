/*
 * Draws the coin balance, with a second row for coins about to expire that is left out when there
 * are none.
 */
import { formatAmount } from '../../../text/formatAmount'
import { loyaltyPicture } from '../../parts/loyaltyPicture'
import css from './Balance.module.css'

interface BalanceProps {
  availableCoins?: number
  pendingExpiryCoins?: number
}

/** How many coins the customer has, and how many of them they lose soon. */
export function Balance({ availableCoins = 0, pendingExpiryCoins = 0 }: BalanceProps) {
  // Both counts fall back to 0. For a customer without a coin account the holder's summary is an
  // empty object, so this shows a balance of 0 and no expiry row.
  return (
    <section class={css.balance}>
      <div>
        <h2>เหรียญที่ใช้ได้</h2>
        <p class={css.coins} data-key="AvailableCoinValue">
          <img src={loyaltyPicture('coin')} width={24} height={24} alt="" />
          {formatAmount(availableCoins)} เหรียญ
        </p>
      </div>
      {pendingExpiryCoins !== 0 && (
        <div class={css.expiring}>
          <span>
            เหรียญที่จะหมดอายุใน <b>30 วัน</b>
          </span>
          <b data-key="ExpiryCoinValue">{formatAmount(pendingExpiryCoins)} เหรียญ</b>
        </div>
      )}
    </section>
  )
}
