import type { PDFPageProxy } from 'pdfjs-dist'
import { useEffect, useRef, useState } from 'preact/hooks'
import type { ReadingProps } from './DocumentView'
import { isAtEnd } from './isAtEnd'
import { openPdf } from './openPdf'
import { PdfPage } from './PdfPage'
import css from './PdfView.module.css'
import { useZoom } from './useZoom'

interface PdfViewProps extends ReadingProps {
  pdf: Uint8Array
}

export function PdfView({ pdf, label, dataKey, onShown, onEnd, onFail }: PdfViewProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([])
  const drawn = useRef(false)
  const { zoom, toggle, scroller } = useZoom()

  useEffect(() => {
    const opened = openPdf(pdf)
    opened.then(({ pages }) => setPages(pages), onFail)
    return () => {
      opened.then(
        ({ close }) => close(),
        () => undefined,
      )
    }
  }, [pdf])

  const look = () => {
    if (drawn.current && scroller.ref.current && isAtEnd(scroller.ref.current)) onEnd()
  }
  const hearDrawn = () => {
    drawn.current = true
    onShown()
    look()
  }

  return (
    <div class={css.view}>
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
              onDrawn={hearDrawn}
              onFail={onFail}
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
