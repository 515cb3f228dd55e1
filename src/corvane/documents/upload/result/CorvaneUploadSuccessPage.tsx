/*
 * Tells the customer that the document has arrived and how many coins it earns if it passes. The
 * back button and the button in the footer do the same thing, so there is just one way on.
 */
import { Button } from '../../../../ui/Button'
import { Page } from '../../../../ui/Page'
import { loyaltyPicture } from '../../../parts/loyaltyPicture'
import type { UploadInput } from '../document'
import css from './result.module.css'

type SuccessInput = Pick<UploadInput, 'coinsToEarn' | 'leave'> & { done(): void }

/** The bank has the document, and reviews it. */
export function CorvaneUploadSuccessPage({ coinsToEarn, leave }: SuccessInput) {
  // True reports that the bank has something new. Neither button leads back to the form, whose
  // document is already handed in.
  const goOn = () => leave(true)
  return (
    <Page
      title="อัปโหลดสำเร็จ"
      back={{ run: goOn }}
      scrollKey="loyalty.listView"
      footer={<Button label="กลับหน้าแรก QZ" onClick={goOn} dataKey="loyalty.backToHomeButton" />}
    >
      <div class={css.result}>
        <img src={loyaltyPicture('upload_success_illustration')} width={200} height={153} alt="" />
        <h2>อัปโหลดเอกสารเรียบร้อยแล้ว</h2>
        <p>เรากำลังตรวจสอบเอกสารของคุณอยู่</p>
        <p>คุณจะได้รับ {coinsToEarn} เหรียญหากเอกสารผ่านการตรวจสอบโดยจะทราบผลภายใน 1 สัปดาห์</p>
      </div>
    </Page>
  )
}
