import { useMemo, useState } from 'preact/hooks'
import type * as v from 'valibot'
import type { Operation } from '../../api/operation'
import { DocumentView } from '../../ui/document/DocumentView'
import { decodeFile } from './decodeFile'
import { EmptyState } from './EmptyState'
import type { enclosed } from './schemas'
import { useAnswer } from './useAnswer'
import { VoskPage } from './VoskPage'

interface PdfInput {
  title: string
  /** What the bank is asked for the document, with the question's values. */
  operation: Operation<v.ObjectEntries, typeof enclosed>
  args: Record<string, unknown>
  /** What the page keys begin with. */
  keys: string
  done(): void
}

/** A document of the bank, as it's printed. It's kept nowhere. */
export function VoskPdfViewerPage({ title, operation, args, keys, done }: PdfInput) {
  const { answer, answered, journey } = useAnswer({
    operation,
    args: () => args,
    popupKey: `${keys}.errorDialog`,
    missed: () => done(),
  })
  const pdf = useMemo(() => decodeFile(answer?.contents?.file?.data), [answer])
  const [unreadable, giveUp] = useState(false)
  return (
    <VoskPage
      title={title}
      titleKey={`${keys}.title`}
      back={{ key: `${keys}.backButton`, run: () => done() }}
    >
      {pdf && !unreadable && (
        <DocumentView
          document={{ pdf }}
          label={title}
          dataKey={`${keys}.pdfRender`}
          onEnd={() => undefined}
          onLink={(link) => journey.visit(link)}
          onFail={() => giveUp(true)}
        />
      )}
      {answered && (!pdf || unreadable) && (
        <EmptyState
          title="ไม่สามารถแสดงข้อมูลได้ในขณะนี้"
          description="กรุณาเข้ามาอีกครั้งภายหลัง"
          keys={{ picture: `${keys}.errorIcon`, title: `${keys}.errorTitle` }}
        />
      )}
    </VoskPage>
  )
}
