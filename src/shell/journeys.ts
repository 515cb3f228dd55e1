import type * as v from 'valibot'
import { corvaneSession } from '../corvane/CorvaneJourney'
import { corvaneDoors } from '../corvane/doors'
import { startCorvane } from '../corvane/startCorvane'
import type { Doors } from '../journey/door'
import type { Journey } from '../journey/Journey'
import type { Arguments } from '../platform/bridge'
import type { Platform } from '../platform/platform'
import { readArguments } from '../platform/readArguments'
import { qmtDoors } from '../qmt/doors'
import { qmtSession } from '../qmt/QmtJourney'
import { startQmt } from '../qmt/startQmt'
import { voskDoors } from '../vosk/doors'
import { startVosk } from '../vosk/startVosk'
import { voskSession } from '../vosk/VoskJourney'

/** Opens a journey with what the host handed over. Behind its doors lie the pages that can be loaded ahead. */
export type Start = (platform: Platform) => Promise<{ journey: Journey; doors: Doors }>

function journey<S extends v.GenericSchema>(
  schema: S,
  start: (platform: Platform, session: v.InferOutput<S>) => Promise<Journey>,
  doors: Doors,
) {
  return (args: Arguments): Start => {
    const session = readArguments(schema, args)
    return async (platform) => ({ journey: await start(platform, session), doors })
  }
}

/** The journeys, by the channels on which they are handed over. The code of their pages is loaded when they open. */
export const journeys = {
  tovex: journey(corvaneSession, startCorvane, corvaneDoors),
  vosk: journey(voskSession, startVosk, voskDoors),
  qmt: journey(qmtSession, startQmt, qmtDoors),
}
