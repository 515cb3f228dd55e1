import { Sheet } from '../../ui/Sheet'
import { texts } from '../texts'
import css from './QmtOtherBankHelpSheet.module.css'

const steps = [
  texts.tessavoRequestStatusBottomSheetDescriptionOtherBank1,
  texts.tessavoRequestStatusBottomSheetDescriptionOtherBank2,
  texts.tessavoRequestStatusBottomSheetDescriptionOtherBank3,
  texts.tessavoRequestStatusBottomSheetDescriptionOtherBank4,
]

/** What to do in the other banks' apps. */
export function QmtOtherBankHelpSheet({ done }: { done(): void }) {
  return (
    <Sheet label={texts.tessavoRequestStatusBottomSheetHeaderOtherBank} done={done}>
      <div class={css.help} data-key="qmt.tessavoRequestStatusBottomSheetKey">
        <h2>{texts.tessavoRequestStatusBottomSheetHeaderOtherBank}</h2>
        {steps.map((step) => (
          <p>{step}</p>
        ))}
      </div>
    </Sheet>
  )
}
