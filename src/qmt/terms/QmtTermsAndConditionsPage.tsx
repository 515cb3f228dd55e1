import { DocumentPage } from '../../document/DocumentPage'
import { useStateHolder } from '../../journey/PageHolder'
import type { TermsRequest } from '../request'
import { QmtTermsStateHolder } from './QmtTermsStateHolder'

/** Shows terms and hands back whether the customer accepts them; nothing when they leave without an answer. */
export function QmtTermsAndConditionsPage(
  input: TermsRequest & { done(accepted?: boolean): void },
) {
  return (
    <DocumentPage
      holder={useStateHolder(QmtTermsStateHolder, input)}
      title="ข้อกำหนดและเงื่อนไข"
      accept="ตกลง"
      decline="ยกเลิก"
      keys={{
        title: 'qmt.termsAndCondition.screen',
        back: 'qmt.termsAndCondition.backArrow',
        document: 'qmt.termsAndCondition.documentViewer',
        accept: 'qmt.termsAndCondition.accept',
        decline: 'qmt.termsAndCondition.decline',
      }}
    />
  )
}
