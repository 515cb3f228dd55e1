/*
 * Shows a fixed text in the shared ExplanationSheet; the state holder opens it for sheet code
 * '01', and it offers no way to start a request.
 */
import { ExplanationSheet } from '../../statement/introduction/ExplanationSheet'
import { keepWords } from '../../ui/keepWords'

/** Explains that the bank's own statement needs no request. */
export function QmtRequestStatementSheet({ done }: { done(): void }) {
  // The state holder opens this sheet with empty input, so done has to come from the navigator.
  return (
    <ExplanationSheet
      title="ขอรายการเดินบัญชีของ WKR ได้หรือไม่"
      dataKey="qmt.showRequestStatementBottomSheet"
      done={done}
    >
      <p data-key="qmt.showRequestStatementBottomSheetDescription">
        {keepWords(
          'เราจะนำรายการเดินบัญชีของ WKR มาพิจารณาให้อัตโนมัติ โดยที่คุณไม่ต้องขอ หากประวัติเงินเข้าออกแสดงให้เห็นถึงความน่าเชื่อถือทางการเงิน คุณก็มีโอกาสได้รับอนุมัติสินเชื่อหรือรับวงเงินเพิ่ม',
        )}
      </p>
    </ExplanationSheet>
  )
}
