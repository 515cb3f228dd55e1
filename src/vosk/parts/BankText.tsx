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

/** A text of the bank with its markup. Unless the page knows better, its links open in another app. */
export function BankText({ html, values, onLink, ...rest }: BankTextProps) {
  const journey = useContext(JourneyContext)
  if (!html) return null
  const visit = (address: string) => journey?.visit(address)
  return <HtmlText html={markupOf(html, values)} onLink={onLink ?? visit} {...rest} />
}
