import { Button } from '../../../ui/Button'
import { SkyPage } from '../../parts/SkyPage'
import { formatCoins } from './formatCoins'

export function Earned({ coins, onHome }: { coins: number; onHome(): void }) {
  return (
    <SkyPage onLeave={onHome}>
      <h1>คุณได้รับ {formatCoins(coins)} เหรียญ</h1>
      <Button label="กลับหน้าแรก QZ" onClick={onHome} />
    </SkyPage>
  )
}
