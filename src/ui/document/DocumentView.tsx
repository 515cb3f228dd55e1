import { useRef, useState } from 'preact/hooks'
import { Loading } from '../Loading'
import { useWhileOpen } from '../Screens'
import { HtmlView } from './HtmlView'
import { PdfView } from './PdfView'

/** HTML has the address that it came from, if any: its links and pictures may count from there. */
export type ReadableDocument =
  { html: string; address?: string; pdf?: undefined } | { pdf: Uint8Array<ArrayBuffer> }

interface DocumentViewProps {
  label: string
  dataKey?: string
  /** Runs whenever the end of the complete document is in sight. */
  onEnd(): void
  onLink(address: string): void
  /** Runs when there is nothing to read after all. */
  onFail(): void
}

export interface ReadingProps extends DocumentViewProps {
  /** Runs once the customer can read. */
  onShown(): void
}

/** Fills its place with a document from a server. Nothing in it can run as code. */
export function DocumentView({
  document,
  ...props
}: DocumentViewProps & { document: ReadableDocument }) {
  const [shown, setShown] = useState(false)
  const closed = useRef(false)
  useWhileOpen(() => () => {
    closed.current = true
  })
  const reading = {
    ...props,
    onShown: () => setShown(true),
    onFail: () => {
      setShown(true)
      if (!closed.current) props.onFail()
    },
  }
  return (
    <>
      {!shown && <Loading />}
      {document.pdf ? (
        <PdfView {...reading} pdf={document.pdf} />
      ) : (
        <HtmlView {...reading} {...document} />
      )}
    </>
  )
}
