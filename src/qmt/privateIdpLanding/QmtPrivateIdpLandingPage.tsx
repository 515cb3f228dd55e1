/*
 * Joins the private landing's state holder to the shared IntroductionPage: the landing flows in
 * from the holder's signal, and the customer's actions flow back to its methods.
 */
import { useStateHolder } from '../../journey/PageHolder'
import { IntroductionPage } from '../../statement/introduction/IntroductionPage'
import type { QmtEntry } from '../request'
import { QmtPrivateIdpLandingStateHolder } from './QmtPrivateIdpLandingStateHolder'

/** Introduces a statement request to a customer of the bank's own identity provider. */
export function QmtPrivateIdpLandingPage(entry: QmtEntry) {
  const holder = useStateHolder(QmtPrivateIdpLandingStateHolder, entry)
  // Reading the signal while rendering subscribes the page, so it redraws once the landing
  // arrives.
  const landing = holder.landing.value
  // A header 'A|B' becomes the two parts 'A' and 'B'; until there is a landing, or without a
  // header, the list is empty.
  return (
    <IntroductionPage
      introduction={landing}
      header={landing?.introHeader?.split('|') ?? []}
      prefix="qmt"
      onExplain={({ sheetCode }) => holder.explain(sheetCode)}
      onStart={() => holder.request()}
      onBack={() => holder.back()}
    />
  )
}
