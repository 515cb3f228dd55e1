import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage, CorvaneLoanSummaryPage } from '../../doors'

/** Shows the customer what they have drawn, with only the landing behind it. */
export function openHistory({ navigator }: CorvaneJourney, prodPackageId: string) {
  let wanted = false
  // The landing loads, and speaks up, only when the customer comes to it.
  const Landing = ({ done }: { done(): void }) => {
    wanted ||= navigator.screens.value.length === 1
    return wanted ? <CorvaneLandingPage prodPackageId={prodPackageId} done={done} /> : null
  }
  void navigator.reset(Landing, {})
  void navigator.push(CorvaneLoanSummaryPage, { prodPackageId })
}
