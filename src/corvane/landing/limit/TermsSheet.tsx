/*
 * Puts a heading and a paragraph of terms into a bottom sheet; an empty header leaves the heading
 * blank, but the sheet's label gets fixed wording.
 */
import { Sheet } from '../../../ui/Sheet'
import css from './TermsSheet.module.css'

interface TermsSheetProps {
  header: string
  description: string
  done(): void
}

export function TermsSheet({ header, description, done }: TermsSheetProps) {
  return (
    <Sheet label={header || 'ข้อกำหนดและเงื่อนไข'} panelKey="loan_limit.bottom_sheet" done={done}>
      <div class={css.terms}>
        <h2>{header}</h2>
        <p>{description}</p>
      </div>
    </Sheet>
  )
}
