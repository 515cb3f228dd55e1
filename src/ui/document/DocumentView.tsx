import { useEffect, useRef } from 'preact/hooks'
import { HtmlView } from './HtmlView'
import { PdfView } from './PdfView'

/** HTML has the address that it came from, if any: its links and pictures may count from there. */
export type ReadableDocument =
  { html: string; address?: string; pdf?: undefined } | { pdf: Uint8Array<ArrayBuffer> }

export interface ReadingProps {
  label: string
  dataKey?: string
  /** Runs whenever the end of the complete document is in sight. */
  onEnd(): void
  onLink(address: string): void
  /** Runs when there is nothing to read after all. */
  onFail(): void
}

/** Fills its place with a document from a server. Nothing in it can run as code. */
export function DocumentView({
  document,
  ...props
}: ReadingProps & { document: ReadableDocument }) {
  const gone = useRef(false)
  useEffect(
    () => () => {
      gone.current = true
    },
    [],
  )
  const onFail = () => gone.current || props.onFail()
  return document.pdf ? (
    <PdfView {...props} pdf={document.pdf} onFail={onFail} />
  ) : (
    <HtmlView {...props} {...document} onFail={onFail} />
  )
}
