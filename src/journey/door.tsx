import { useContext, useLayoutEffect, useState } from 'preact/hooks'
import type { Page } from '../ui/Navigator'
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
    useLayoutEffect(() => {
      if (ready || !journey) return
      const { overlay, log } = journey
      overlay.during(load()).then(
        () => setReady(true),
        async (error) => {
          log.error(`${name} could not be loaded.`, String(error))
          await journey.explain({})
          Object(props).done()
        },
      )
    }, [])
    return ready && Loaded ? <Loaded {...props} /> : null
  }
  Opening.displayName = name
  return Object.assign(Opening, { load })
}
