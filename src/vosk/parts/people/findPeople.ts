import type { VoskJourney } from '../../VoskJourney'
import { inquiryCreditLineIncrease } from './operations'

/** Who borrows with the customer, as the bank has it now; nothing when it doesn't tell. */
export async function findPeople({ api, application }: VoskJourney) {
  const { applicationId, productType } = application
  const reply = await api.call(inquiryCreditLineIncrease, {
    contentType: ['VoskCommonConfiguration'],
    getContentFlag: false,
    productType,
    applicationId,
  })
  return reply.ok ? (reply.data?.coborrower ?? []) : undefined
}
