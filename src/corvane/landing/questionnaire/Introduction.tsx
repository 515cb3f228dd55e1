import { Button } from '../../../ui/Button'
import { keepWords } from '../../../ui/keepWords'
import { Page } from '../../../ui/Page'
import { useLowScreen } from '../../../ui/useLowScreen'
import { loyaltyPicture } from '../../parts/loyaltyPicture'
import type { CorvaneQuestionnaireHolder } from './CorvaneQuestionnaireHolder'
import css from './Introduction.module.css'

export function Introduction({ holder }: { holder: CorvaneQuestionnaireHolder }) {
  const low = useLowScreen()
  const consent = (
    <p class={css.consent}>
      {keepWords(
        'ข้อมูลที่คุณให้จะถูกเก็บรวบรวมและใช้เพื่อพิจารณาสินเชื่อและพัฒนาผลิตภัณฑ์ อ่านวิธีที่เราเก็บรวบรวม ใช้ เปิดเผยข้อมูลส่วนบุคคล และเข้าใจสิทธิของคุณที่',
      )}{' '}
      <button type="button" onClick={() => holder.readPrivacyNotice()}>
        ประกาศนโยบายความเป็นส่วนตัว
      </button>
    </p>
  )
  return (
    <Page
      title="ตอบแบบสอบถาม"
      back={{ run: () => holder.input.done() }}
      footer={
        holder.open.value && (
          <>
            <Button label="เริ่มตอบแบบสอบถาม" onClick={() => holder.begin()} />
            {!low && consent}
          </>
        )
      }
    >
      {holder.open.value && (
        <div class={css.introduction}>
          <img src={loyaltyPicture('welcome_screen')} width={240} height={200} alt="" />
          <h2>เก็บเหรียญได้ง่ายๆ</h2>
          <p>{'เรามีคำถามใหม่ๆ เกือบทุกวัน\nคุณจะได้รับเหรียญเมื่อจบแบบสอบถาม'}</p>
          <small>ใช้เวลาไม่เกิน 3 นาที</small>
          {low && consent}
        </div>
      )}
    </Page>
  )
}
