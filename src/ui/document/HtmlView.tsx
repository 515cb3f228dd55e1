import { useContext, useEffect, useRef, useState } from 'preact/hooks'
import { SurroundingsContext } from '../surroundings'
import type { ReadingProps } from './DocumentView'
import frameStyle from './HtmlView.frame.css?inline'
import css from './HtmlView.module.css'
import { isAtEnd } from './isAtEnd'

interface HtmlViewProps extends ReadingProps {
  html: string
  address?: string
}

/** Shows a text in a frame that runs no script. What the customer does in it is heard from out here. */
export function HtmlView(props: HtmlViewProps) {
  const { html, address, label, dataKey, onShown, onEnd, onLink, onFail } = props
  const { files } = useContext(SurroundingsContext) ?? {}
  const frame = useRef<HTMLIFrameElement>(null)
  const [page, setPage] = useState<string>()
  useEffect(() => {
    clean(html).then(setPage, onFail)
  }, [html])

  useEffect(() => {
    /** What was painted below a dialog lets fingers through, until something in it is painted anew. */
    const paintAnew = () => {
      const { style } = frame.current?.contentDocument?.documentElement ?? {}
      if (style) style.outline = style.outline ? '' : '1px solid transparent'
    }
    document.addEventListener('close', paintAnew, true)
    return () => document.removeEventListener('close', paintAnew, true)
  }, [])

  const resolve = (link: string) => (URL.canParse(link, address) ? new URL(link, address).href : '')

  const loadPicture = async (picture: HTMLImageElement) => {
    const source = resolve(picture.dataset.src ?? '')
    if (!files || !source.startsWith('https:')) return
    picture.src = await files.picture(source)
    await picture.decode()
  }

  const follow = (event: MouseEvent) => {
    const link = (event.target as Element).closest('a, area')
    if (!link) return
    event.preventDefault()
    const target = link.getAttribute('href')
    // The name of a place in the text.
    if (!target) return
    if (!target.startsWith('#')) return onLink(resolve(target))
    const place = CSS.escape(decodeURI(target.slice(1)))
    link.ownerDocument.querySelector(`[id="${place}"], [name="${place}"]`)?.scrollIntoView()
  }

  const start = async (text: Document) => {
    // biome-ignore lint/performance/useDomNodeTextContent: some pages hide all until a script runs.
    if (!text.body.innerText.trim() && !text.images.length) return onFail()
    text.documentElement.lang ||= document.documentElement.lang
    // A phone may enlarge the letters in a frame by itself. The document's own sizes tell nothing of that.
    const plain = text.head.appendChild(text.createElement('style'))
    plain.style.fontSize = 'medium'
    text.documentElement.style.zoom = String(sizeOf(document.documentElement) / sizeOf(plain))
    text.addEventListener('click', follow)
    // Nothing scrolls what is fixed. Such a page fills the frame instead, and grows with what lies in it.
    if (getComputedStyle(text.body).position === 'fixed') {
      text.documentElement.style.cssText +=
        'position: static; display: grid; grid: auto / 100%; min-height: 100%'
      text.body.style.position = 'relative'
    }
    onShown()
    const pictures = text.querySelectorAll<HTMLImageElement>('img[data-src]')
    await Promise.allSettled([text.fonts.ready, ...Array.from(pictures, loadPicture)])
    const look = () => {
      if (isAtEnd(text.documentElement)) onEnd()
    }
    text.addEventListener('scroll', look)
    text.defaultView?.addEventListener('resize', look)
    look()
  }

  if (!page) return null
  return (
    <iframe
      class={css.frame}
      ref={frame}
      title={label}
      sandbox="allow-same-origin"
      srcdoc={page}
      onLoad={({ currentTarget: { contentDocument } }) => contentDocument && start(contentDocument)}
      data-key={dataKey}
    />
  )
}

/** Leaves of a document what can be read. Its pictures are kept for later, since the frame has no network. */
async function clean(html: string) {
  const { default: purify } = await import('dompurify')
  const page = purify.sanitize(html, {
    WHOLE_DOCUMENT: true,
    RETURN_DOM: true,
    // Links are judged when they are opened.
    ALLOW_UNKNOWN_PROTOCOLS: true,
    FORBID_TAGS: ['form', 'input', 'button', 'select', 'textarea'],
    FORBID_ATTR: ['srcset'],
  })
  for (const picture of page?.querySelectorAll('img[src]:not([src^="data:"])') ?? []) {
    picture.setAttribute('data-src', picture.getAttribute('src') ?? '')
    picture.removeAttribute('src')
  }
  return `<!doctype html><style>${frameStyle}</style>${page?.outerHTML}`
}

const sizeOf = (element: Element) => Number.parseFloat(getComputedStyle(element).fontSize)
