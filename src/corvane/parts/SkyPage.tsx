import type { ComponentChildren } from 'preact'
import { Page } from '../../ui/Page'
import { loyaltyPicture } from './loyaltyPicture'
import css from './SkyPage.module.css'

/** Good news about coins, on a card under the sky. */
export function SkyPage({ onLeave, children }: { onLeave(): void; children: ComponentChildren }) {
  return (
    <Page back={{ run: onLeave }}>
      <div class={css.sky}>
        <img src={loyaltyPicture('caroon')} width={160} height={160} alt="" />
        <section role="status">{children}</section>
      </div>
    </Page>
  )
}
