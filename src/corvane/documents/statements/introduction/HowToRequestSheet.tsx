/*
 * Fills the shared how-to sheet with the Thai texts and keys for requesting bank statements: four
 * steps, a closing note and the label of the start button. The caller's props are spread last, so
 * one of the same name replaces the fixed value.
 */
import { HowToSheet, type HowToSheetProps } from '../../../../statement/introduction/HowToSheet'

const steps = [
  'เลือกธนาคารที่คุณต้องการขอรายการเดินบัญชี',
  'เข้าแอปธนาคารที่เลือก แล้วมองหาการแจ้งเตือน หรือเมนูเกี่ยวกับบริการ tessavo',
  'เลือกบัญชีและจ่ายค่าธรรมเนียมให้ครบทุกรายการ ภายใน 1 ชั่วโมง',
  'QZ จะแจ้งเตือนคุณเมื่อได้รับรายการเดินบัญชี',
]

export function HowToRequestSheet(props: HowToSheetProps) {
  return (
    <HowToSheet
      title="ฉันจะขอรายการเดินบัญชีได้อย่างไร"
      steps={steps}
      note="หมายเหตุ: เมื่อ QZ ได้รับรายการเดินบัญชีของคุณแล้วอย่างน้อย 1 บัญชี จะถือว่าการทำรายการครั้งนี้เสร็จสมบูรณ์ คุณจะสามารถขอรายการเดินบัญชีใหม่ได้หลังจากครบ 6 เดือน"
      start="เริ่มขอเลย"
      prefix="loyalty"
      panelKey="loyalty.tessavoBgBlurBottomSheet"
      scrollKey="loyalty.tessavoSvBottomSheet"
      {...props}
    />
  )
}
