import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { loyaltyPicture } from '../loyaltyPicture'
import css from './Earned.module.css'
import { formatCoins } from './formatCoins'

export function Earned({ coins, onHome }: { coins: number; onHome(): void }) {
  return (
    <Page back={{ run: onHome }}>
      <div class={css.sky}>
        <img src={loyaltyPicture('caroon')} width={160} height={160} alt="" />
        <section role="status">
          <h1>คุณได้รับ {formatCoins(coins)} เหรียญ</h1>
          <Button label="กลับหน้าแรก QZ" onClick={onHome} />
        </section>
      </div>
    </Page>
  )
}
