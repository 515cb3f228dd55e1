import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage, CorvaneLoanSummaryPage } from '../../doors'

/** Shows the customer what they have drawn. Only the landing lies behind it, and is loaded when they go there. */
export function openHistory({ navigator }: CorvaneJourney, prodPackageId: string) {
  const goToLanding = () => void navigator.reset(CorvaneLandingPage, { prodPackageId })
  const History = () => <CorvaneLoanSummaryPage prodPackageId={prodPackageId} done={goToLanding} />
  void navigator.reset(History, {})
}
