import { DocumentPage } from '../../../../document/DocumentPage'
import { useStateHolder } from '../../../../journey/PageHolder'
import { type ConsentInput, CorvaneConsentHolder } from './CorvaneConsentHolder'

/** A legal document, and the customer's answer to it. */
export function CorvaneConsentDocumentPage(input: ConsentInput) {
  const holder = useStateHolder(CorvaneConsentHolder, input)
  const answered = holder.terms.value?.isConsentRequired ?? true
  const verb = input.documentCode === 'TERM_N_CONDITIONS' ? 'ยอมรับ' : 'ยินยอม'
  return (
    <DocumentPage
      holder={holder}
      title={holder.kind.title}
      accept={verb}
      decline={`ไม่${verb}`}
      keys={{
        title: 'privacy_consent.appbar',
        back: answered ? 'privacy_consent.back_button' : 'privacy_consent.dialog_close_button',
        document: 'documentsViewer.webview',
        accept: 'privacy_consent.accept_button',
        decline: 'privacy_consent.decline_button',
      }}
      cross={!answered}
      purple={input.documentCode.startsWith('PRIVACY_NOTICE')}
    />
  )
}
