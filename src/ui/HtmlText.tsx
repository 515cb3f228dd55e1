import { type ComponentChildren, h } from 'preact'
import css from './HtmlText.module.css'

const kept = new Set('b strong i em u br p ul ol li table thead tbody tr th td'.split(' '))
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
    if (node.nodeType === Node.TEXT_NODE) return node.textContent
    const name = node.nodeName.toLowerCase()
    if (unread.includes(name)) return null
    const children = Array.from(node.childNodes, draw)
    if (name === 'a' && onLink) {
      const address = (node as Element).getAttribute('href') ?? ''
      return <Link onLink={() => onLink(address)}>{children}</Link>
    }
    // Whatever rank it has there, here it stands below the page's title.
    if (/^h[1-6]$/.test(name)) return <h2>{children}</h2>
    return kept.has(name) ? h(name, null, ...children) : children
  }
  return (
    <div class={`${css.html} ${text.class ?? ''}`} data-key={dataKey}>
      {draw(new DOMParser().parseFromString(html, 'text/html').body)}
    </div>
  )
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
