import { Sheet } from '../../ui/Sheet'
import { texts } from '../texts'
import css from './QmtExplanationSheet.module.css'

/** Explains that the bank's own statement needs no request. */
export function QmtRequestStatementSheet({ done }: { done(): void }) {
  return (
    <Sheet label={texts.requestStatementBottomSheetTxt} done={done}>
      <div class={css.explanation} data-key="qmt.showRequestStatementBottomSheet">
        <h2 data-key="qmt.showRequestStatementBottomSheetTitle">
          {texts.requestStatementBottomSheetTxt}
        </h2>
        <p data-key="qmt.showRequestStatementBottomSheetDescription">
          {texts.requestWkrStatementBottomSheetDetail}
        </p>
      </div>
    </Sheet>
  )
}
