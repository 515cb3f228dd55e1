import { type ComponentChildren, h } from 'preact'
import css from './HtmlText.module.css'

const kept = ['b', 'strong', 'i', 'em', 'u', 'br', 'p', 'ul', 'ol', 'li']
const unread = ['script', 'style', 'template', 'noscript', 'title']

interface HtmlTextProps {
  /** From a server. Only its words, their weight and their order get onto the page. */
  html: string
  /** What each link in the text does; where it points doesn't count. */
  onLink?(): void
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
    if (name === 'a' && onLink) return <Link onLink={onLink}>{children}</Link>
    return kept.includes(name) ? h(name, null, ...children) : children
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
