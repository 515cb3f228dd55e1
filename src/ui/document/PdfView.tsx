import type { PDFPageProxy } from 'pdfjs-dist'
import { useEffect, useState } from 'preact/hooks'
import { Loading } from '../Loading'
import type { ReadingProps } from './DocumentView'
import { isAtEnd } from './isAtEnd'
import { openPdf } from './openPdf'
import { PdfPage } from './PdfPage'
import css from './PdfView.module.css'
import { useZoom } from './useZoom'

interface PdfViewProps extends ReadingProps {
  pdf: Uint8Array
}

export function PdfView({ pdf, label, dataKey, onEnd, onFail }: PdfViewProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([])
  /** Until the first page is drawn. */
  const [waiting, setWaiting] = useState(true)
  const { zoom, toggle, scroller } = useZoom()

  const fail = () => {
    setWaiting(false)
    onFail()
  }
  useEffect(() => {
    const opened = openPdf(pdf)
    opened.then(({ pages }) => setPages(pages), fail)
    return () => {
      opened.then(
        ({ close }) => close(),
        () => undefined,
      )
    }
  }, [pdf])

  const look = () => {
    if (!waiting && scroller.ref.current && isAtEnd(scroller.ref.current)) onEnd()
  }
  useEffect(look, [waiting])

  return (
    <div class={css.view}>
      {waiting && <Loading />}
      <section
        {...scroller}
        class={css.scroll}
        onScroll={look}
        aria-label={label}
        tabIndex={0}
        data-key={dataKey}
      >
        <div class={css.pages}>
          {pages.map((page, place) => (
            <PdfPage
              page={page}
              label={`หน้า ${place + 1} จาก ${pages.length}`}
              zoom={zoom}
              onDrawn={() => setWaiting(false)}
              onFail={fail}
            />
          ))}
        </div>
      </section>
      <button
        type="button"
        class={css.zoom}
        aria-label="ขยาย"
        aria-pressed={zoom > 1}
        onClick={toggle}
      />
    </div>
  )
}
