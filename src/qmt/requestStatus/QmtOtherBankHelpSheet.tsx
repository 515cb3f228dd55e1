/*
 * Fills the shared help sheet with this journey's Thai wording and key, and passes `done` through
 * unchanged.
 */
import { OtherBankHelpSheet } from '../../statement/status/OtherBankHelpSheet'

export function QmtOtherBankHelpSheet({ done }: { done(): void }) {
  return (
    <OtherBankHelpSheet
      title="ทำรายการในแอปธนาคารอื่นได้อย่างไร"
      payment="เลือกบัญชีและชำระค่าธรรมเนียม"
      dataKey="qmt.tessavoRequestStatusBottomSheetKey"
      done={done}
    />
  )
}
