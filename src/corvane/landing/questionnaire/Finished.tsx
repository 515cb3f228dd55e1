import { Button } from '../../../ui/Button'
import { Icon } from '../../../ui/Icon'
import { Page } from '../../../ui/Page'
import { icon } from '../../../ui/pictures'
import { loyaltyPicture } from '../../parts/loyaltyPicture'
import type { CorvaneQuestionnaireHolder } from './CorvaneQuestionnaireHolder'
import css from './Finished.module.css'

/** There is no question left today; other things earn coins too. */
export function Finished({ holder }: { holder: CorvaneQuestionnaireHolder }) {
  return (
    <Page
      title="ตอบแบบสอบถาม"
      back={{ run: () => holder.input.done() }}
      scrollKey="loyalty.quotaStatusPageKey"
      footer={<Button label="กลับหน้าแรก QZ" onClick={() => holder.goHome()} />}
    >
      <div class={css.finished}>
        <img src={loyaltyPicture('todays_complete_tasks')} width={200} height={160} alt="" />
        <h2>{'เยี่ยมเลย\nคุณตอบแบบสอบถามครบแล้ว'}</h2>
        <p>แวะมาเก็บเหรียญใหม่วันหลังนะ</p>
        <button type="button" class={css.task} onClick={() => holder.uploadDocuments()}>
          <img src={loyaltyPicture('coin')} width={32} height={32} alt="" />
          อัปโหลดเอกสาร
          <Icon src={icon('angle_right')} />
        </button>
      </div>
    </Page>
  )
}
