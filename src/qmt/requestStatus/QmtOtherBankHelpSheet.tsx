import { Sheet } from '../../ui/Sheet'
import css from './QmtOtherBankHelpSheet.module.css'

const steps = [
  '1. เข้าแอปธนาคารที่รอทำรายการ',
  '2. เลือกเมนูการแจ้งเตือน',
  '3. มองหาการแจ้งเตือนเกี่ยวกับรายการเดินบัญชี',
  '4. เลือกบัญชีและชำระค่าธรรมเนียม',
]

/** What to do in the other banks' apps. */
export function QmtOtherBankHelpSheet({ done }: { done(): void }) {
  return (
    <Sheet label="ทำรายการในแอปธนาคารอื่นได้อย่างไร" done={done}>
      <div class={css.help} data-key="qmt.tessavoRequestStatusBottomSheetKey">
        <h2>ทำรายการในแอปธนาคารอื่นได้อย่างไร</h2>
        {steps.map((step) => (
          <p>{step}</p>
        ))}
      </div>
    </Sheet>
  )
}
