import { type ComponentChildren, h } from 'preact'
import css from './HtmlText.module.css'
import { keepWords } from './keepWords'

const kept = new Set(
  'b strong i em u s strike del sup sub br hr p pre ul ol li table caption thead tbody tfoot tr th td'.split(
    ' ',
  ),
)
/** What else begins a new line. */
const blocks =
  /^(address|article|aside|blockquote|center|dd|div|dl|dt|figcaption|figure|footer|form|header|main|nav|section)$/
const counts = ['start', 'type', 'value', 'colspan', 'rowspan']
const unread = ['script', 'style', 'template', 'noscript', 'title']

interface HtmlTextProps {
  /** From a server. Only its words, their weight and their order get onto the page. */
  html: string
  /** What a link in the text does; `address` is where it points, if anywhere. */
  onLink?(address: string): void
  class?: string
  dataKey?: string
}

/** A few words of HTML in the middle of a page. */
export function HtmlText({ html, onLink, dataKey, ...text }: HtmlTextProps) {
  const draw = (node: Node): ComponentChildren => {
    if (node.nodeType === Node.TEXT_NODE) return keepWords(node.textContent ?? '')
    const name = node.nodeName.toLowerCase()
    if (unread.includes(name)) return null
    const children = Array.from(node.childNodes, draw)
    if (name === 'a' && onLink) {
      const address = (node as Element).getAttribute('href') ?? ''
      return <Link onLink={() => onLink(address)}>{children}</Link>
    }
    // Whatever rank it has there, here it stands below the page's title.
    if (/^h[1-6]$/.test(name)) return <h2>{children}</h2>
    if (blocks.test(name)) return <div>{children}</div>
    return kept.has(name) ? h(name, countsOf(node as Element), ...children) : children
  }
  return (
    <div class={`${css.html} ${text.class ?? ''}`} data-key={dataKey}>
      {draw(read(html))}
    </div>
  )
}

const read = (html: string) => new DOMParser().parseFromString(html, 'text/html').body

/** The words alone, for where nothing can be drawn. */
export const plainText = (html: string) => (read(html).textContent ?? '').trim()

/** How a list counts, and how far a cell reaches. */
function countsOf({ attributes }: Element) {
  const told = Array.from(attributes).filter(({ name }) => counts.includes(name))
  return Object.fromEntries(told.map(({ name, value }) => [name, value]))
}

function Link({ onLink, children }: { onLink(): void; children: ComponentChildren }) {
  const follow = (event: Event) => {
    event.preventDefault()
    onLink()
  }
  return (
    // biome-ignore lint/a11y/useValidAnchor: a button can't break into two lines as the text around it does.
    <a href="#" onClick={follow}>
      {children}
    </a>
  )
}
