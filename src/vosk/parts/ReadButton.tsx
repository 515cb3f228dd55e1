import { HtmlText } from '../../ui/HtmlText'
import { markupOf } from './markupOf'
import css from './ReadButton.module.css'

interface ReadButtonProps {
  /** The bank's words. */
  html: string
  onClick(): unknown
  dataKey?: string
}

/** Opens what can be read about a thing. */
export function ReadButton({ html, onClick, dataKey }: ReadButtonProps) {
  return (
    <button type="button" class={css.read} onClick={() => void onClick()} data-key={dataKey}>
      <HtmlText html={markupOf(html)} />
    </button>
  )
}
