import { Button } from '../../../../ui/Button'
import { Page } from '../../../../ui/Page'
import { loyaltyPicture } from '../../../parts/loyaltyPicture'
import css from './AllUploaded.module.css'

/** There is nothing left to send. */
export function AllUploaded({ onLeave }: { onLeave(): void }) {
  return (
    <Page back={{ run: onLeave }}>
      <div class={css.sky}>
        <div class={css.card}>
          <img src={loyaltyPicture('caroon')} width={160} height={160} alt="" />
          <h1>คุณอัปโหลดเอกสารครบแล้ว</h1>
          <p>{'กลับมาอัปโหลดเอกสารใหม่ได้ในอนาคต\nยังมีเหรียญรอให้คุณเก็บที่หน้าแรกนะ'}</p>
          <Button label="กลับหน้าแรก Qz" onClick={onLeave} dataKey="loyalty.all-upload" />
        </div>
        <img class={css.left} src={loyaltyPicture('cloud_white1')} alt="" />
        <img class={css.right} src={loyaltyPicture('cloud_white2')} alt="" />
      </div>
    </Page>
  )
}
