import { formatAccount } from '../../../text/formatAccount'
import { Sheet } from '../../../ui/Sheet'
import css from './AutoDebitSheet.module.css'

interface AutoDebitSheetProps {
  description?: string
  debitAccount?: string
  debitAccountName?: string
  /** Whether the account number is masked. */
  masked: boolean
  done(): void
}

/** The account from which the bank takes what is due. */
export function AutoDebitSheet(props: AutoDebitSheetProps) {
  const { description = '', debitAccount = '', debitAccountName, masked, done } = props
  return (
    <Sheet
      label={description || 'หักบัญชีอัตโนมัติ'}
      panelKey="loan_summary.bottom_sheet.bgBlurBottomSheet"
      done={done}
    >
      <div class={css.account}>
        <p data-key="loan_summary.text.bottom_sheet.header">{description}</p>
        <dl>
          <dt data-key="loan_summary.text.bottom_sheet.account_name">ชื่อบัญชี</dt>
          <dd>{debitAccountName}</dd>
          <dt data-key="loan_summary.text.bottom_sheet.account_number">เลขที่บัญชี</dt>
          <dd>{formatAccount(debitAccount, masked)}</dd>
        </dl>
      </div>
    </Sheet>
  )
}
