/*
 * Fills the shared HowToSheet with the steps and wording for asking for a bank statement; what its
 * start button does comes from the caller.
 */
import { HowToSheet, type HowToSheetProps } from '../../statement/introduction/HowToSheet'

/**
 * Built once for the module, so each render hands over the same array.
 */
const steps = [
  'เลือกผลิตภัณฑ์ที่คุณสนใจ',
  'เลือกธนาคารที่คุณต้องการขอรายการเดินบัญชี',
  'เข้าแอปธนาคารที่เลือก แล้วมองหาการแจ้งเตือน หรือเมนูเกี่ยวกับบริการ tessavo',
  'เลือกบัญชีและชำระค่าธรรมเนียมให้ครบทุกรายการ ภายใน 1 ชั่วโมง',
  'แอป WKR PELLIQA จะแจ้งเตือนคุณเมื่อได้รับรายการเดินบัญชี',
]

export function QmtHowToRequestSheet(props: HowToSheetProps) {
  // The props are spread last, so one with the same name as a fixed one would win.
  return (
    <HowToSheet
      title="ขอรายการเดินบัญชีได้อย่างไร"
      steps={steps}
      start="เริ่มขอรายการเดินบัญชี"
      prefix="qmt"
      panelKey="qmt.howToRequestBankStatementBottomSheet"
      scrollKey="qmt.howToRequestBankStatementSvBottomSheet"
      {...props}
    />
  )
}
