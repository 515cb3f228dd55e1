/*
 * Shows the privacy notice once its holder has found it; before that the page has only its title
 * and a way back. Links in the notice are passed to the journey's visit, and a viewer that fails
 * makes the holder give up, which closes the page.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { DocumentView } from '../../../ui/document/DocumentView'
import { Page } from '../../../ui/Page'
import { CorvanePrivacyNoticeHolder } from './CorvanePrivacyNoticeHolder'

/**
 * Names both the page and the document in the viewer.
 */
const title = 'ประกาศนโยบายความเป็นส่วนตัว'

/** What the bank does with what it knows of the customer. */
export function CorvanePrivacyNoticePage(input: { done(): void }) {
  const holder = useStateHolder(CorvanePrivacyNoticeHolder, input)
  const document = holder.document.value
  return (
    <Page
      title={title}
      back={{ key: 'loyalty.privacyPolicy.BackBtn', run: () => input.done(), cross: true }}
      scrollKey="loyalty.privacyPolicy"
    >
      {document && (
        <DocumentView
          document={document}
          label={title}
          dataKey="loyalty.webView"
          onEnd={() => undefined}
          onLink={(link) => holder.journey.visit(link)}
          onFail={() => holder.giveUp()}
        />
      )}
    </Page>
  )
}
