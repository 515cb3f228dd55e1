import { BankText } from './BankText'
import css from './Remark.module.css'

interface RemarkProps {
  title?: string
  text: string | undefined
  keys?: { title?: string; text?: string }
}

/** What the bank adds to its figures and questions, in words. */
export function Remark({ title, text, keys }: RemarkProps) {
  if (!title && !text) return null
  return (
    <div class={css.remark}>
      {title && <b data-key={keys?.title}>{title}</b>}
      <BankText html={text} dataKey={keys?.text} />
    </div>
  )
}
