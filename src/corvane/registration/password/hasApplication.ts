import { parse } from 'valibot'
import type { Reply } from '../../../api/readReply'
import type { Confirmation } from './CorvaneOtpHolder'
import { getOtpValidation } from './operations'

/** The bank doesn't take an application twice, and hands back what it said to the first. */
export const alreadySent = 2011

/** Whether the bank has an application, by what it says to the same once more; nothing when it doesn't tell. */
export function hasApplication(reply: Reply<Partial<Confirmation> | undefined>) {
  if (reply.ok) return false
  if (reply.refused?.code !== alreadySent) return undefined
  return parse(getOtpValidation.data, reply.data ?? {})
}
