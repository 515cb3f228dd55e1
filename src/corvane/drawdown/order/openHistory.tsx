import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage, CorvaneLoanSummaryPage } from '../../doors'
import type { AwaitedDrawdown } from '../../parts/drawdown'

/** What a borrower reads when the line is bad after an order. "Please try again" would make them draw twice. */
export const failure = {
  title: 'ระบบขัดข้อง',
  description: 'กรุณาตรวจสอบประวัติการใช้ QZ ก่อนเบิกใช้วงเงินอีกครั้ง',
}

/** Shows the customer what they have drawn, with only the landing behind it. `awaited` may still be drawn. */
export function openHistory(
  { navigator }: CorvaneJourney,
  prodPackageId: string,
  awaited?: AwaitedDrawdown,
) {
  let wanted = false
  // The landing loads, and speaks up, only when the customer comes to it.
  const Landing = ({ done }: { done(): void }) => {
    wanted ||= navigator.screens.value.length === 1
    return wanted ? (
      <CorvaneLandingPage prodPackageId={prodPackageId} failure={failure} done={done} />
    ) : null
  }
  void navigator.reset(Landing, {})
  void navigator.push(CorvaneLoanSummaryPage, { prodPackageId, failure, awaited })
}
