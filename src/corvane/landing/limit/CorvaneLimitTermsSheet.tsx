/*
 * Shows the terms of a credit limit offer as a heading and one paragraph in a bottom sheet, whose
 * label falls back to fixed wording when the header is empty.
 */
import { Sheet } from '../../../ui/Sheet'
import css from './CorvaneLimitTermsSheet.module.css'

interface CorvaneLimitTermsSheetProps {
  header: string
  description: string
  done(): void
}

export function CorvaneLimitTermsSheet({ header, description, done }: CorvaneLimitTermsSheetProps) {
  return (
    <Sheet label={header || 'ข้อกำหนดและเงื่อนไข'} panelKey="loan_limit.bottom_sheet" done={done}>
      <div class={css.terms}>
        <h2>{header}</h2>
        <p>{description}</p>
      </div>
    </Sheet>
  )
}
