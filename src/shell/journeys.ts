import type * as v from 'valibot'
import { corvaneSession } from '../corvane/CorvaneJourney'
import { startCorvane } from '../corvane/startCorvane'
import type { Journey } from '../journey/Journey'
import type { Arguments } from '../platform/bridge'
import type { Platform } from '../platform/platform'
import { readArguments } from '../platform/readArguments'
import { qmtSession } from '../qmt/QmtJourney'
import { startQmt } from '../qmt/startQmt'
import { startVosk } from '../vosk/startVosk'
import { voskSession } from '../vosk/VoskJourney'

/** Opens a journey with what the host handed over. */
export type Start = (platform: Platform) => Promise<Journey>

function journey<S extends v.GenericSchema>(
  schema: S,
  start: (platform: Platform, session: v.InferOutput<S>) => Promise<Journey>,
) {
  return (args: Arguments): Start => {
    const session = readArguments(schema, args)
    return (platform) => start(platform, session)
  }
}

/** The journeys, by the channels on which they are handed over. The code of their pages is loaded when they open. */
export const journeys = {
  tovex: journey(corvaneSession, startCorvane),
  vosk: journey(voskSession, startVosk),
  qmt: journey(qmtSession, startQmt),
}
