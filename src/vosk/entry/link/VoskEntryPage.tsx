import { useStateHolder } from '../../../journey/PageHolder'
import { Page } from '../../../ui/Page'
import { VoskEntryHolder } from './VoskEntryHolder'

/** Shows nothing itself: it finds out where the customer goes. */
export function VoskEntryPage(input: { link: string; done(): void }) {
  useStateHolder(VoskEntryHolder, input)
  return <Page back={{ run: () => input.done() }} />
}
