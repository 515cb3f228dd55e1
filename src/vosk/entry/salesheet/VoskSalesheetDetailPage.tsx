/*
 * Shows a sales sheet under its product's name. The holder's signals decide what fills the frame:
 * nothing while loading, then the document or a notice. A document that fails to draw is reported
 * to giveUp, which swaps it for the notice, and links in it go to the journey.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { DocumentView } from '../../../ui/document/DocumentView'
import { EmptyState } from '../../parts/EmptyState'
import { VoskPage } from '../../parts/VoskPage'
import { type SalesheetInput, VoskSalesheetDetailHolder } from './VoskSalesheetDetailHolder'

/** What the bank tells about a product, as it's printed. */
export function VoskSalesheetDetailPage(input: SalesheetInput) {
  const holder = useStateHolder(VoskSalesheetDetailHolder, input)
  const document = holder.document.value
  return (
    <VoskPage title={input.productName} back={{ run: () => input.done() }}>
      {document && (
        <DocumentView
          document={document}
          label={input.productName}
          onEnd={() => undefined}
          onLink={(link) => holder.journey.visit(link)}
          onFail={() => holder.giveUp()}
        />
      )}
      {holder.missing.value && (
        <EmptyState title="ไม่สามารถแสดงข้อมูลได้ในขณะนี้" description="กรุณาเข้ามาอีกครั้งภายหลัง" />
      )}
    </VoskPage>
  )
}
