import { useContext, useState } from 'preact/hooks'
import type { Page } from '../ui/Navigator'
import { useWhileOpen } from '../ui/Screens'
import { JourneyContext } from './Journey'

/** A page whose code is loaded at its first visit. It's opened like any other. */
export interface Door<Props> extends Page<Props> {
  /** Loads the code ahead of the visit. */
  load(): Promise<unknown>
}

export function door<Name extends string, Props extends object>(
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
        .then(() => setReady(true), tellFailure)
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
