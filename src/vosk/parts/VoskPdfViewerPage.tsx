import { useMemo } from 'preact/hooks'
import type * as v from 'valibot'
import type { Operation } from '../../api/operation'
import type { PopupKeys } from '../../journey/Journey'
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
  /** What the page keys begin with, and those of a failure's popup. */
  keys: string
  popupKeys: PopupKeys
  done(): void
}

/** A document of the bank, as it's printed. It's kept nowhere. */
export function VoskPdfViewerPage({ title, operation, args, keys, popupKeys, done }: PdfInput) {
  const { answer, answered } = useAnswer({
    operation,
    args: () => args,
    popupKeys,
    missed: () => done(),
  })
  const pdf = useMemo(() => decodeFile(answer?.contents?.file?.data), [answer])
  return (
    <VoskPage
      title={title}
      titleKey={`${keys}.title`}
      back={{ key: `${keys}.backButton`, run: () => done() }}
    >
      {answered && (
        <EnclosedPdf
          label={title}
          pdf={pdf}
          keys={{
            document: `${keys}.pdfRender`,
            picture: `${keys}.errorIcon`,
            title: `${keys}.errorTitle`,
          }}
        />
      )}
    </VoskPage>
  )
}
