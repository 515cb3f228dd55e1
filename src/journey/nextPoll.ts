/** Where a series of questions to the bank stands. */
export interface Polling {
  /** The question whose answer counts. */
  question: number
  /** How many questions the clock has asked, and how many it may ask. */
  polls: number
  limit: number
  /** Seconds until the clock asks again, when it does. */
  wait?: number
  /** The customer is in another app. */
  away: boolean
}

/** What an answer says about being asked again. */
export interface Pace {
  /** The matter is still open. */
  pending: boolean
  /** In seconds. */
  rate?: number
  limit?: number
}

export type PollingEvent =
  | { type: 'asked'; byClock: boolean }
  | ({ type: 'answered'; question: number } & Pace)
  | { type: 'left' }
  | { type: 'back' }
  | { type: 'renewed' }

export const noPollYet: Polling = { question: 0, polls: 0, limit: 1, away: false }

/** The rules of asking the bank again and again at its own pace. Nobody is asked while the customer is away. */
export function nextPoll(now: Polling, event: PollingEvent): Polling {
  switch (event.type) {
    case 'asked': {
      const polls = now.polls + (event.byClock ? 1 : 0)
      return { question: now.question + 1, polls, limit: now.limit, away: now.away }
    }
    case 'answered': {
      if (event.question !== now.question) return now
      const limit = Math.max(1, event.limit ?? now.limit)
      const again = event.pending && now.polls < limit && !now.away
      return { ...now, limit, wait: again ? event.rate || 1 : undefined }
    }
    case 'left':
      return { ...now, away: true, wait: undefined }
    case 'back':
      return { ...now, away: false }
    case 'renewed':
      return { ...now, polls: 0 }
  }
}
