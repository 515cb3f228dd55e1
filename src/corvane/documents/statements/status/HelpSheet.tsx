/*
 * Fills the shared help sheet for other banks' apps with this journey's texts and keys.
 */
import { OtherBankHelpSheet } from '../../../../statement/status/OtherBankHelpSheet'

/**
 * Exported because `Waiting` labels the link to this sheet with it.
 */
export const question = 'ฉันจะทำรายการในแอปอื่นได้อย่างไร'

export function HelpSheet({ done }: { done(): void }) {
  return (
    <OtherBankHelpSheet
      title={question}
      payment="เลือกบัญชีและจ่ายค่าธรรมเนียม"
      dataKey="loyalty.tessavoRequestStatusBottomSheetKey"
      panelKey="loyalty.tessavoRequestResult.dimBackground"
      done={done}
    />
  )
}
