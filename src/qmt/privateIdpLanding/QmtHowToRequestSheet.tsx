import { Button } from '../../ui/Button'
import { Sheet } from '../../ui/Sheet'
import css from './QmtExplanationSheet.module.css'

const steps = [
  ['First', 'เลือกผลิตภัณฑ์ที่คุณสนใจ'],
  ['Second', 'เลือกธนาคารที่คุณต้องการขอรายการเดินบัญชี'],
  ['Third', 'เข้าแอปธนาคารที่เลือก แล้วมองหาการแจ้งเตือน หรือเมนูเกี่ยวกับบริการ tessavo'],
  ['Fourth', 'เลือกบัญชีและชำระค่าธรรมเนียมให้ครบทุกรายการ ภายใน 1 ชั่วโมง'],
  ['Fifth', 'แอป WKR PELLIQA จะแจ้งเตือนคุณเมื่อได้รับรายการเดินบัญชี'],
]

/** The way of a request, step by step. It stays open while `onStart` runs. */
export function QmtHowToRequestSheet({ onStart, done }: { onStart(): void; done(): void }) {
  return (
    <Sheet
      label="ขอรายการเดินบัญชีได้อย่างไร"
      panelKey="qmt.howToRequestBankStatementBottomSheet"
      scrollKey="qmt.howToRequestBankStatementSvBottomSheet"
      done={done}
    >
      <div class={css.explanation} data-key="qmt.showHowToRequestBankStatementBottomSheet">
        <h2 data-key="qmt.showHowToRequestBankStatementBottomSheetTitle">ขอรายการเดินบัญชีได้อย่างไร</h2>
        <ol>
          {steps.map(([place, step]) => (
            <li data-key={`qmt.showHowToRequestBankStatementBottomSheet${place}Txt`}>{step}</li>
          ))}
        </ol>
        <Button label="เริ่มขอรายการเดินบัญชี" onClick={onStart} dataKey="qmt.btStartRequestNow" />
      </div>
    </Sheet>
  )
}
