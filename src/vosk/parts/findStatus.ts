import type { VoskJourney } from '../VoskJourney'
import { inquiryLoanStatusTracking } from './operations'

/** The customer's applications, as the status page shows them; nothing when the bank doesn't tell. */
export async function findStatus({ api }: VoskJourney) {
  const reply = await api.call(inquiryLoanStatusTracking, { fromPage: 'vosk_submit_result' })
  if (reply.ok) return reply.data.item ?? []
  // The bank tells this way that there is none.
  return reply.refused?.code === 9300 ? [] : undefined
}

/** Whether the application waits for somebody who was asked to borrow too; nothing when the bank doesn't tell. */
export async function waitsForOthers(journey: VoskJourney) {
  const { applicationId } = journey.application
  const applications = await findStatus(journey)
  return applications?.some(
    (one) =>
      one.applicationId === applicationId &&
      one.loanStatus === 'COBORROWER' &&
      one.nextStepFlag !== '1',
  )
}
