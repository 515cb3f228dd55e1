import { useMemo } from 'preact/hooks'
import type * as v from 'valibot'
import type { Operation } from '../../api/operation'
import type { PopupKeys } from '../../journey/Journey'
import { documentTime } from '../../platform/RemoteFiles'
import { decodeFile } from './decodeFile'
import { EnclosedPdf } from './EnclosedPdf'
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
  /** How the keys of the title, and of what stands in the place of a missing document, end. */
  ends?: { title: string; empty: string }
  /** Those of a failure's popup. */
  popupKeys: PopupKeys
  done(): void
}

/** A document of the bank, as it's printed. It's kept nowhere. */
export function VoskPdfViewerPage(props: PdfInput) {
  const { title, operation, args, keys, ends, popupKeys, done } = props
  const { answer, answered } = useAnswer({
    operation,
    args: () => args,
    timeout: documentTime,
    popupKeys,
    missed: () => done(),
  })
  const pdf = useMemo(() => decodeFile(answer?.contents?.file?.data), [answer])
  return (
    <VoskPage title={title} keys={{ page: keys, title: ends?.title }} back={{ run: () => done() }}>
      {answered && (
        <EnclosedPdf
          label={title}
          pdf={pdf}
          keys={{
            document: `${keys}.pdfRender`,
            empty: `${keys}.${ends?.empty ?? 'fullErrorPage'}`,
            picture: `${keys}.errorIcon`,
            title: `${keys}.errorTitle`,
            description: `${keys}.errorDescription`,
          }}
        />
      )}
    </VoskPage>
  )
}
