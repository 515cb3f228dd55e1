import { Button } from '../../ui/Button'
import { Sheet } from '../../ui/Sheet'
import { texts } from '../texts'
import css from './QmtExplanationSheet.module.css'

const steps = [
  ['First', texts.requestWkrStatementBottomSheetFirstDetail],
  ['Second', texts.requestWkrStatementBottomSheetSecondDetail],
  ['Third', texts.requestWkrStatementBottomSheetThirdDetail],
  ['Fourth', texts.requestWkrStatementBottomSheetFourthDetail],
  ['Fifth', texts.requestWkrStatementBottomSheetFifthDetail],
]

/** The way of a request, step by step. It stays open while `onStart` runs. */
export function QmtHowToRequestSheet({ onStart, done }: { onStart(): void; done(): void }) {
  return (
    <Sheet
      label={texts.howToRequestStatementBottomSheetText}
      panelKey="qmt.howToRequestBankStatementBottomSheet"
      scrollKey="qmt.howToRequestBankStatementSvBottomSheet"
      done={done}
    >
      <div class={css.explanation} data-key="qmt.showHowToRequestBankStatementBottomSheet">
        <h2 data-key="qmt.showHowToRequestBankStatementBottomSheetTitle">
          {texts.howToRequestStatementBottomSheetText}
        </h2>
        <ol>
          {steps.map(([place, step]) => (
            <li data-key={`qmt.showHowToRequestBankStatementBottomSheet${place}Txt`}>{step}</li>
          ))}
        </ol>
        <Button label={texts.startRequestNow} onClick={onStart} dataKey="qmt.btStartRequestNow" />
      </div>
    </Sheet>
  )
}
