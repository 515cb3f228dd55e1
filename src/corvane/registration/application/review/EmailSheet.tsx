/*
 * Shows the bank's explanation about its e-mailed documents in a bottom sheet, as a title and a
 * list. Everything comes from the review already loaded, so opening it asks the bank for nothing.
 */
import { Sheet } from '../../../../ui/Sheet'
import { inOrder } from '../../inOrder'
import { findLabel, findSection } from '../../sections'
import type { Review } from './CorvaneReviewHolder'
import css from './EmailSheet.module.css'

/** Why the bank sends its documents by e-mail. */
export function EmailSheet({ review, done }: { review: Review; done(): void }) {
  // The same section that titles the e-mail card; the sheet's own title is one of its labels.
  const section = findSection(review.component, 'E_NCB_TERM_AND_CON_INFO')
  // Used twice, as the heading and as the sheet's label. The latter is given text in any case,
  // hence the fallback.
  const title = findLabel(section, 'E_NCB_TERM_AND_CON_INFO_BOTTOM_SHEET').labelName ?? ''
  // Sorted as on the card, with a missing sequence counted as empty text; the page keys number the
  // sorted places.
  const texts = inOrder(review.eNcbBottomSheetDetails, (one) => one.sortSequence ?? '')
  return (
    <Sheet
      label={title}
      panelKey="loan_registration_review.txtNbcPopupDetail"
      handleKey="loan_registration_review.tabBarKey"
      scrollKey="loan_registration_review.svBottomSheet"
      done={done}
    >
      <h2 class={css.title}>{title}</h2>
      <ul class={css.texts}>
        {texts.map(({ description }, place) => (
          <li data-key={`loan_registration_review.txtBottomSheetDetail_${place}`}>{description}</li>
        ))}
      </ul>
    </Sheet>
  )
}
