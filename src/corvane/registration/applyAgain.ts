import type { CorvaneJourney } from '../CorvaneJourney'
import { CorvaneIntroductionPage } from '../doors'

/** Begins an application anew. The bill that an earlier one was meant for has nothing to do with it. */
export function applyAgain(journey: CorvaneJourney, productGroup = '') {
  journey.bill = { source: '', amount: '' }
  void journey.navigator.reset(CorvaneIntroductionPage, { productGroup })
}
