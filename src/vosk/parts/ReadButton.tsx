import { HtmlText } from '../../ui/HtmlText'
import css from './ReadButton.module.css'
import { turnBack } from './turnBack'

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
      <HtmlText html={turnBack(html)} />
    </button>
  )
}
