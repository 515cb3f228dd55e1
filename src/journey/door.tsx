import { useContext, useState } from 'preact/hooks'
import type { Page } from '../ui/Navigator'
import { useWhileOpen } from '../ui/Screens'
import { type Journey, JourneyContext } from './Journey'

/** A page whose code comes by itself, at its first visit at the latest. It’s opened like any other. */
export interface Door<Props> extends Page<Props> {
  /** Loads the code ahead of the visit. */
  load(): Promise<unknown>
}

/** Those of one journey, in the order of its road. */
export type Doors = { load(): Promise<unknown> }[]

/**
 * Loads the code of the pages to come, one after the other, while the customer reads and nothing is waited for.
 * On a slow phone they would slide in empty.
 */
export async function loadAhead(journey: Journey, doors: Doors) {
  for (const { load } of doors) {
    do {
      await new Promise((resolve) => setTimeout(resolve, 500))
      await new Promise((resolve) => requestIdleCallback(resolve))
    } while (journey.overlay.busy)
    if (journey.ended) return
    // Its visit tries again, and tells the customer when it fails.
    await load().catch(() => undefined)
  }
}

/** Makes the doors of one journey, and keeps them in `doors`. */
export function doorsOf(doors: Doors) {
  return <Name extends string, Props extends object>(
    name: Name,
    fetchCode: () => Promise<Record<Name, Page<Props>>>,
  ) => {
    const opened = door(name, fetchCode)
    doors.push(opened)
    return opened
  }
}

function door<Name extends string, Props extends object>(
  name: Name,
  fetchCode: () => Promise<Record<Name, Page<Props>>>,
): Door<Props> {
  let Loaded: Page<Props> | undefined
  const load = async () => {
    Loaded = (await fetchCode())[name]
  }

  function Opening(props: Props) {
    const journey = useContext(JourneyContext)
    const [ready, setReady] = useState(Loaded !== undefined)
    useWhileOpen(() => {
      if (ready || !journey) return
      const uncover = journey.overlay.cover(true)
      let left = false
      const tellFailure = async (error: unknown) => {
        journey.log.error(`${name} could not be loaded.`, String(error))
        if (left) return
        await journey.explain({})
        Object(props).done()
      }
      load()
        .finally(uncover)
        .then(() => left || setReady(true), tellFailure)
      return () => {
        left = true
        uncover()
      }
    })
    return ready && Loaded ? <Loaded {...props} /> : null
  }
  Opening.displayName = name
  return Object.assign(Opening, { load })
}
