import { useContext } from 'preact/hooks'
import { JourneyContext } from '../../journey/Journey'
import { HtmlText } from '../../ui/HtmlText'
import { markupOf } from './markupOf'

interface BankTextProps {
  html: string | undefined
  /** What stands in for the placeholders, such as `<dueDate>`. */
  values?: Record<string, string>
  /** What its links do here; `address` is where one points, if anywhere. */
  onLink?(address: string): void
  class?: string
  dataKey?: string
}

/** Line breaks beside a Thai letter: each would show as a blank, which Thai doesn't have between words. */
const breaks = /(<pre.*?<\/pre>|<[^>]*>)|(?<=[\u0e00-\u0e7f])[\r\n]+|[\r\n]+(?=[\u0e00-\u0e7f])/gs

/** A text of the bank with its markup. Unless the page knows better, its links open in another app. */
export function BankText({ html, values, onLink, ...rest }: BankTextProps) {
  const journey = useContext(JourneyContext)
  if (!html) return null
  const visit = (address: string) => journey?.visit(address)
  const markup = markupOf(html, values).replace(breaks, '$1')
  return <HtmlText html={markup} onLink={onLink ?? visit} {...rest} />
}
