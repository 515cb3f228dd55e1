import type { PDFPageProxy } from 'pdfjs-dist'
import { useEffect, useRef, useState } from 'preact/hooks'
import css from './PdfView.module.css'

/** Sharp on a phone, and little enough for a small phone's memory. */
const mostPixels = 6_000_000

interface PdfPageProps {
  page: PDFPageProxy
  label: string
  /** A page is drawn anew for each size. */
  zoom: number
  onDrawn(): void
  onFail(): void
}

/** One page: a picture, drawn while it's near the screen, and its words for who can't see it. */
export function PdfPage({ page, label, zoom, onDrawn, onFail }: PdfPageProps) {
  const ref = useRef<HTMLDivElement>(null)
  const [near, setNear] = useState(false)
  const [words, setWords] = useState('')
  const { width, height } = page.getViewport({ scale: 1 })

  useEffect(() => {
    const watcher = new IntersectionObserver(([entry]) => setNear(!!entry?.isIntersecting), {
      scrollMargin: '50%',
    })
    if (ref.current) watcher.observe(ref.current)
    return () => watcher.disconnect()
  }, [])

  useEffect(() => {
    if (near && !words) readWords(page).then(setWords, onFail)
  }, [near])

  useEffect(() => {
    const paper = ref.current
    if (!paper) return
    if (!near) {
      paper.replaceChildren()
      page.cleanup()
      return
    }
    const sharp = (paper.clientWidth * devicePixelRatio) / width
    const scale = Math.min(sharp, Math.sqrt(mostPixels / (width * height)))
    const viewport = page.getViewport({ scale })
    const canvas = document.createElement('canvas')
    canvas.width = viewport.width
    canvas.height = viewport.height
    const drawing = page.render({ canvas, viewport })
    drawing.promise.then(
      () => {
        paper.replaceChildren(canvas)
        onDrawn()
      },
      (error) => error.name === 'RenderingCancelledException' || onFail(),
    )
    return () => drawing.cancel()
  }, [near, zoom])

  return (
    <article class={css.page} aria-label={label}>
      <div ref={ref} style={{ aspectRatio: width / height }} />
      <p>{words}</p>
    </article>
  )
}

async function readWords(page: PDFPageProxy) {
  const { items } = await page.getTextContent()
  const words = items.map((item) => ('str' in item ? item.str + (item.hasEOL ? '\n' : '') : ''))
  return words.join('').replaceAll('\0', '')
}
