import { DocumentPage } from '../../../../document/DocumentPage'
import { useStateHolder } from '../../../../journey/PageHolder'
import { CorvaneTessavoTermsHolder, type TermsInput } from './CorvaneTessavoTermsHolder'

/** Shows terms and hands back whether the customer accepts them; nothing when they leave without an answer. */
export function CorvaneTessavoTermsPage(input: TermsInput) {
  return (
    <DocumentPage
      holder={useStateHolder(CorvaneTessavoTermsHolder, input)}
      title="ข้อกำหนดและเงื่อนไข"
      accept="ยอมรับ"
      decline="ไม่ยอมรับ"
      keys={{
        title: 'loyalty.termsAndCondition.screen',
        back: 'loyalty.termsAndCondition.backArrow',
        document: 'loyalty.termsAndCondition.documentViewer',
        accept: 'loyalty.termsAndCondition.accept',
        decline: 'loyalty.termsAndCondition.decline',
      }}
    />
  )
}
