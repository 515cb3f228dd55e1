import type { VoskJourney } from '../../VoskJourney'
import type { Request } from './documents'
import { inquiryUploadDocument } from './operations'

/** Asks which documents the bank wants of a group, or of all, and what it has of them. */
export function findWanted(
  { api, application }: VoskJourney,
  { groupCode, followUp }: Partial<Request>,
) {
  return api.call(inquiryUploadDocument, {
    applicationId: application.applicationId,
    groupCode: groupCode ? [groupCode] : null,
    uploadFlag: groupCode ? '' : null,
    followupFlag: followUp ? '1' : null,
  })
}
