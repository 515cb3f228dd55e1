import type { CorvaneJourney } from './CorvaneJourney'
import { CorvaneLandingPage } from './doors'

/** Whether the customer came from another page, which is as they left it. */
export function hasPageBelow({ navigator }: CorvaneJourney) {
  return navigator.screens.value.filter(({ sheet }) => !sheet).length > 1
}

/** Closes a page. Where a link has opened it, the landing lies behind it. */
export function closePage(journey: CorvaneJourney, done: () => void, prodPackageId?: string) {
  if (hasPageBelow(journey)) done()
  else void journey.navigator.replace(CorvaneLandingPage, { prodPackageId })
}
