import type { ReadonlySignal } from '@preact/signals'
import type { Arguments, Channel } from './bridge'
import type { Platform } from './platform'

interface Question<Answer> {
  method: string
  args?: Arguments | string
  /** The method by which the host tells the outcome. */
  answer: string
  /** Reads each answer, also one that comes when nobody waits for it any more. */
  read(told: Arguments): Answer
  patience: Patience
}

/** How long it may take while the host shows nothing, and once the customer is back from a page of its own. */
interface Patience {
  atFirst: number
  afterReturn: number
}

/**
 * Asks the host for something that it answers later, by a call of its own. `answered` rejects when the host can't do
 * it. A silent host must not hold the customer: `overdue` resolves when they have waited long enough.
 */
export function requestAnswer<Answer>(
  platform: Platform,
  channel: Channel,
  { method, args, answer, read, patience }: Question<Answer>,
) {
  const answered = new Promise<Answer>((resolve, reject) => {
    channel.handle(answer, (told) => resolve(read(told)))
    channel.call(method, args).catch(reject)
  })
  return { answered, overdue: overdue(platform.state, patience) }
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
