/*
 * Shows a PDF under the title that its holder works out, with a download button where the link
 * allows it. The holder fetches the document and puts it in a signal; until then the page has
 * neither a viewer nor the button. If the viewer fails, giveUp tells the customer and then closes
 * the page through done.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { DocumentView } from '../../../ui/document/DocumentView'
import { Icon } from '../../../ui/Icon'
import { Page } from '../../../ui/Page'
import { icon } from '../../../ui/pictures'
import { CorvanePdfViewerHolder, type PdfInput } from './CorvanePdfViewerHolder'

/** A document that the host's link names. */
export function CorvanePdfViewerPage(input: PdfInput) {
  const holder = useStateHolder(CorvanePdfViewerHolder, input)
  // Reading the signal here has the page drawn again once start has filled it.
  const document = holder.document.value
  const { title } = holder
  return (
    <Page
      title={title}
      back={{ run: () => input.done() }}
      actions={
        document &&
        input.isDownloadable && (
          <button type="button" aria-label="ดาวน์โหลด" onClick={() => holder.save()}>
            <Icon src={icon('download')} />
          </button>
        )
      }
    >
      {document && (
        <DocumentView
          document={document}
          label={title}
          onEnd={() => undefined}
          onLink={() => undefined}
          onFail={() => holder.giveUp()}
        />
      )}
    </Page>
  )
}
