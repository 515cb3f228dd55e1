import { CheckBox } from '../../ui/CheckBox'
import { HtmlText, plainText } from '../../ui/HtmlText'
import css from './ConsentCard.module.css'

interface ConsentCardProps {
  title?: string
  /** What the customer agrees to. Its link opens the document; without one, all of it does. */
  html?: string
  ticked: boolean
  onToggle(): void
  onRead(): void
  keys: { title?: string; box: string; text: string }
}

/** Terms to tick. */
export function ConsentCard({ title, html, ticked, onToggle, onRead, keys }: ConsentCardProps) {
  const text = (html && plainText(html) ? html : title) ?? ''
  return (
    <section class={css.card}>
      <h2 data-key={keys.title}>{title}</h2>
      <CheckBox ticked={ticked} onToggle={onToggle} dataKey={keys.box}>
        <HtmlText
          html={/<a\b/i.test(text) ? text : `<a>${text}</a>`}
          onLink={onRead}
          dataKey={keys.text}
        />
      </CheckBox>
    </section>
  )
}
