import type { ReadonlySignal } from '@preact/signals'

/** Resolves when the customer has been away and is back. */
export function untilBack(state: ReadonlySignal<string>) {
  return new Promise<void>((resolve) => {
    let away = false
    const stop = state.subscribe((now) => {
      if (now !== 'resumed') away = true
      else if (away) {
        stop()
        resolve()
      }
    })
  })
}
