import type { ReadonlySignal } from '@preact/signals'
import { nextPoll, noPollYet, type Pace, type PollingEvent } from './nextPoll'

interface Work<Answer> {
  ask(): Promise<Answer>
  pace(answer: Answer): Pace
  /** Gets each answer that counts. `last` tells that the clock may not ask again. */
  hear(answer: Answer, last: boolean): void
}

/** Asks the bank again and again, and at once when the customer comes back from another app. */
export class Poller<Answer> {
  private now = noPollYet
  private clock?: ReturnType<typeof setTimeout>
  private readonly stopWatching: () => void

  constructor(
    presence: ReadonlySignal<string>,
    private readonly work: Work<Answer>,
  ) {
    this.stopWatching = presence.subscribe((state) => {
      if (state !== 'resumed') return void this.apply({ type: 'left' })
      const { away } = this.now
      this.apply({ type: 'back' })
      if (away) void this.ask()
    })
  }

  /** Asks now. Only the clock's own questions count towards the limit. */
  async ask(byClock = false) {
    this.apply({ type: 'asked', byClock })
    const { question } = this.now
    const answer = await this.work.ask()
    if (!this.apply({ type: 'answered', question, ...this.work.pace(answer) })) return
    this.work.hear(answer, this.now.polls >= this.now.limit)
  }

  /** Waits for the first question as if an answer had just come. */
  begin(pace: Pace) {
    this.apply({ type: 'answered', question: this.now.question, ...pace })
  }

  /** Allows as many questions again. */
  renew() {
    this.apply({ type: 'renewed' })
  }

  /** Ends the series; an answer that is still on its way is dropped. */
  stop() {
    this.apply({ type: 'asked', byClock: false })
    this.stopWatching()
  }

  /** False when the event changes nothing. */
  private apply(event: PollingEvent) {
    const before = this.now
    this.now = nextPoll(before, event)
    if (this.now === before) return false
    clearTimeout(this.clock)
    const { wait } = this.now
    if (wait !== undefined) this.clock = setTimeout(() => this.ask(true), wait * 1000)
    return true
  }
}
