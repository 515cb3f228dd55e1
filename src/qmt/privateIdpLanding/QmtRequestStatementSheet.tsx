import { Sheet } from '../../ui/Sheet'
import css from './QmtExplanationSheet.module.css'

/** Explains that the bank's own statement needs no request. */
export function QmtRequestStatementSheet({ done }: { done(): void }) {
  return (
    <Sheet label="ขอรายการเดินบัญชีของ WKR ได้หรือไม่" done={done}>
      <div class={css.explanation} data-key="qmt.showRequestStatementBottomSheet">
        <h2 data-key="qmt.showRequestStatementBottomSheetTitle">ขอรายการเดินบัญชีของ WKR ได้หรือไม่</h2>
        <p data-key="qmt.showRequestStatementBottomSheetDescription">
          เราจะนำรายการเดินบัญชีของ WKR มาพิจารณาให้อัตโนมัติ โดยที่คุณไม่ต้องขอ
          หากประวัติเงินเข้าออกแสดงให้เห็นถึงความน่าเชื่อถือทางการเงิน คุณก็มีโอกาสได้รับอนุมัติสินเชื่อหรือรับวงเงินเพิ่ม
        </p>
      </div>
    </Sheet>
  )
}
