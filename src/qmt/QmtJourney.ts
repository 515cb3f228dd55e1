import * as v from 'valibot'
import type { Journey } from '../journey/Journey'

/** What the host hands over to the statement journey. */
export const qmtSession = v.object({
  deepLinkURL: v.string(),
  apiAuth: v.string(),
  Pelliqa_ENV: v.string(),
  userId: v.string(),
  apiBaseURL: v.string(),
  assetsBaseURL: v.string(),
  acceptLanguage: v.nullish(v.string(), 'th'),
  tilesVersion: v.nullish(v.string(), ''),
})

export type QmtSession = v.InferOutput<typeof qmtSession>
export type QmtJourney = Journey<QmtSession>

/** What the journey is, whoever opens it. */
export const qmtLooks = {
  theme: '',
  analytics: { channel: 'channel.analytics/firebase/qmt' },
  failure: { title: 'ไม่สามารถดำเนินการต่อได้', description: 'ระบบไม่สามารถทำรายการได้ในขณะนี้' },
}
