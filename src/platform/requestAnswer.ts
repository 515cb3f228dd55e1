import type { Arguments, Channel } from './bridge'
import type { Platform } from './platform'

interface Question {
  method: string
  args?: Arguments | string
  /** The method by which the host tells the outcome. */
  answer: string
  /** How long it may take while the host shows nothing, and once the customer is back from a page of its own. */
  patience: { atFirst: number; afterReturn: number }
}

/**
 * Asks the host for something that it answers later, by a call of its own. Resolves with nothing when no answer
 * comes: a silent host must not hold the customer. Rejects when the host can't do it.
 */
export function requestAnswer(platform: Platform, channel: Channel, question: Question) {
  const { method, args, answer, patience } = question
  return new Promise<Arguments | undefined>((resolve, reject) => {
    const end = () => {
      clearTimeout(clock)
      stopWatching()
      stopListening()
    }
    const giveUp = () => {
      end()
      resolve(undefined)
    }
    const stopListening = channel.handle(answer, (told) => {
      end()
      resolve(told)
    })
    let clock = setTimeout(giveUp, patience.atFirst)
    let away = false
    const stopWatching = platform.state.subscribe((state) => {
      if (state !== 'resumed') away = true
      if (!away) return
      clearTimeout(clock)
      if (state === 'resumed') clock = setTimeout(giveUp, patience.afterReturn)
    })
    channel.call(method, args).catch((error) => {
      end()
      reject(error)
    })
  })
}
