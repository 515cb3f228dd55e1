import type { ReadonlySignal } from '@preact/signals'
import type { Arguments, Channel } from './bridge'
import type { Platform } from './platform'

interface Question {
  method: string
  args?: Arguments | string
  /** The method by which the host tells the outcome. */
  answer: string
  patience: Patience
}

/** How long it may take while the host shows nothing, and once the customer is back from a page of its own. */
interface Patience {
  atFirst: number
  afterReturn: number
}

/**
 * Asks the host for something that it answers later, by a call of its own. A silent host must not hold the customer:
 * `inTime` resolves with nothing once the answer is overdue. Both reject when the host can't do it.
 */
export function requestAnswer(
  platform: Platform,
  channel: Channel,
  { method, args, answer, patience }: Question,
) {
  const answered = new Promise<Arguments>((resolve, reject) => {
    channel.handle(answer, resolve)
    channel.call(method, args).catch(reject)
  })
  return { answered, inTime: Promise.race([answered, overdue(platform.state, patience)]) }
}

function overdue(state: ReadonlySignal<string>, { atFirst, afterReturn }: Patience) {
  return new Promise<undefined>((resolve) => {
    const end = () => {
      stopWatching()
      resolve(undefined)
    }
    let clock = setTimeout(end, atFirst)
    let away = false
    const stopWatching = state.subscribe((now) => {
      if (now !== 'resumed') away = true
      if (!away) return
      clearTimeout(clock)
      if (now === 'resumed') clock = setTimeout(end, afterReturn)
    })
  })
}
