import * as v from 'valibot'
import { storeCorvaneSession } from '../corvane/storeCorvaneSession'
import { hostChannel, type Platform } from '../platform/platform'
import { readArguments } from '../platform/readArguments'
import { noSession, type Session } from '../platform/session'

const text = v.string()
const always = { deepLinkURL: text, apiAuth: text, Pelliqa_ENV: text }
const addresses = { userId: text, apiBaseURL: text, assetsBaseURL: text }
const maybe = v.optional(text)

/** What each journey is handed on its channel. */
const handOffs = {
  tovex: v.object({ ...always, ...addresses }),
  vosk: v.object({
    ...always,
    userAgent: text,
    accountMasking: v.boolean(),
    tilesVersion: maybe,
  }),
  qmt: v.object({ ...always, ...addresses, acceptLanguage: maybe, tilesVersion: maybe }),
}

export type JourneyName = keyof typeof handOffs

/** Passes on each hand-off of the host, which starts its journey afresh. */
export function hearHandOffs(
  platform: Platform,
  start: (journey: JourneyName, session: Session) => void,
) {
  let session = noSession
  let last = 0
  for (const journey of ['tovex', 'vosk', 'qmt'] as const) {
    platform.bridge.channel(hostChannel(journey)).handle('passData', async (args) => {
      const { Pelliqa_ENV: environment, ...values } = readArguments(handOffs[journey], args)
      const turn = ++last
      if (journey === 'tovex') await storeCorvaneSession(platform, args)
      if (turn !== last) return
      // What isn't named stays as it was, save whose session it is.
      session = { ...session, userId: '', ...values, environment }
      start(journey, session)
    })
  }
}
