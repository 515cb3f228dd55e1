import { choice, named } from '../../parts/lists'
import { inquiryTitles } from '../../parts/operations'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryEducations, inquiryMaritalStatus } from './operations'

export async function findEducations({ api }: VoskJourney) {
  const reply = await api.call(inquiryEducations, {})
  return (reply.ok ? reply.data?.educationList : [])?.map(({ educationCode, educationDesc }) =>
    choice(educationCode, educationDesc),
  )
}

export async function findMaritalStatuses({ api }: VoskJourney) {
  const reply = await api.call(inquiryMaritalStatus, {})
  return (reply.ok ? reply.data?.maritalStatusList : [])?.map(({ maritalCode, maritalDesc }) =>
    choice(maritalCode, maritalDesc),
  )
}

export async function findTitles({ api }: VoskJourney) {
  const reply = await api.call(inquiryTitles, {})
  return (reply.ok ? reply.data?.titleList : [])?.flatMap(
    ({ shortPrefix }) => named(shortPrefix) ?? [],
  )
}
