/*
 * Puts a fixed Thai explanation into the shared sheet: statements of WKR are considered
 * automatically and may lead to a higher credit line. It keeps no state of its own and passes
 * `done` straight on to the sheet.
 */
import { ExplanationSheet } from '../../../../statement/introduction/ExplanationSheet'
import { keepWords } from '../../../../ui/keepWords'

/** Explains that the bank's own statement needs no request. */
export function OwnStatementSheet({ done }: { done(): void }) {
  return (
    <ExplanationSheet
      title="ฉันขอรายการเดินบัญชีของ WKR ได้ไหม"
      dataKey="loyalty.showRequestWkrStatementBottomSheet"
      panelKey="loyalty.tessavoBgBlurBottomSheet"
      scrollKey="loyalty.tessavoSvBottomSheet"
      done={done}
    >
      <p data-key="loyalty.showRequestWkrStatementBottomSheetDescription">
        {keepWords(
          'เราจะนำรายการเดินบัญชีของ WKR มาพิจารณาให้อัตโนมัติโดยที่คุณไม่ต้องขอ หากประวัติเงินเข้าออกแสดงให้เห็นถึงความน่าเชื่อถือทางการเงิน คุณก็มีโอกาสรับวงเงินเพิ่มทันที',
        )}
      </p>
    </ExplanationSheet>
  )
}
