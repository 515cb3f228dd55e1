import type { Application, VoskJourney } from '../../VoskJourney'

const keyOf = (leadsAppId: string) => `invitation ${leadsAppId}`

/** Remembers which application an invitation is for: the bank doesn't say it again after the answer. */
export async function keepInvitation({ platform, log, application }: VoskJourney) {
  const { leadsAppId, applicationId, productType } = application
  if (!leadsAppId) return
  await platform
    .secureWrite(keyOf(leadsAppId), `${applicationId} ${productType}`)
    .catch((error) => log.error('The invitation could not be kept.', String(error)))
}

/** What is known of an invitation that this phone has seen; nothing of any other. */
export async function recallInvitation(journey: VoskJourney): Promise<Partial<Application>> {
  const { leadsAppId } = journey.application
  const kept = await journey.platform.secureRead(keyOf(leadsAppId)).catch(() => null)
  const [applicationId, productType] = kept?.split(' ') ?? []
  return { applicationId, productType }
}
