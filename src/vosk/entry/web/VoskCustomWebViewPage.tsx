/*
 * Shows the privacy notice in a frame that closes with a cross. The frame stays empty until the
 * holder has a document. One that can't be drawn goes to openElsewhere, which calls done first and
 * then visits the address, so this page is left either way.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { DocumentView } from '../../../ui/document/DocumentView'
import { VoskPage } from '../../parts/VoskPage'
import { VoskCustomWebViewHolder, type WebInput } from './VoskCustomWebViewHolder'

const title = 'ประกาศนโยบายความเป็นส่วนตัว'

/** The bank's privacy notice, which lies on the web. */
export function VoskCustomWebViewPage(input: WebInput) {
  const holder = useStateHolder(VoskCustomWebViewHolder, input)
  const document = holder.document.value
  return (
    <VoskPage
      title={title}
      keys={{ page: 'CustomWebView', frame: 'navigationBar', back: 'closeButton' }}
      back={{ run: () => input.done(), cross: true }}
    >
      {document && (
        <DocumentView
          document={document}
          label={title}
          dataKey="CustomWebView.webView"
          onEnd={() => undefined}
          onLink={(link) => holder.journey.visit(link)}
          onFail={() => holder.openElsewhere()}
        />
      )}
    </VoskPage>
  )
}
