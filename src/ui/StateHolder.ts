import { useContext, useLayoutEffect, useState } from 'preact/hooks'
import { type Journey, JourneyContext } from './journey'

/** The deciding half of a page: methods are what happens, signals are what the page shows. */
export abstract class StateHolder<J extends Journey> {
  private gone = false

  constructor(protected readonly journey: J) {}

  /** Runs once, when the page is first shown. */
  start() {}

  /** Runs when the page is gone for good. */
  end() {
    this.gone = true
  }

  /** Waits for an answer. One that comes after the page is gone is dropped: the caller never goes on. */
  protected async heard<T>(answer: Promise<T>) {
    const value = await answer
    return this.gone ? new Promise<never>(() => undefined) : value
  }

  /** Covers the journey while the work runs, and starts nothing while other work still does. */
  protected busy<T>(work: () => Promise<T>) {
    const { overlay } = this.journey
    if (overlay.busy) return new Promise<never>(() => undefined)
    return this.heard(overlay.during(work()))
  }
}

/** Makes a page's state holder, which lives as long as the page. */
export function useStateHolder<J extends Journey, H extends StateHolder<J>>(
  make: (journey: J) => H,
) {
  const journey = useContext(JourneyContext) as J
  const [holder] = useState(() => make(journey))
  // The first request doesn't wait for the first paint.
  useLayoutEffect(() => {
    holder.start()
    return () => holder.end()
  }, [holder])
  return holder
}
