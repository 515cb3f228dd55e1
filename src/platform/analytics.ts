import type { Arguments, Channel } from './bridge'
import type { Log } from './log'

/** Sends a journey's events with the screen they happened on and the one before it. */
export class Analytics {
  private screen = ''
  private previous = ''

  constructor(
    private readonly channel: Channel,
    private readonly log: Log,
    /** What every event says at that moment, whatever the page says of it. */
    private readonly always?: () => Arguments,
  ) {}

  enter(screen: string) {
    if (screen === this.screen) return
    this.previous = this.screen
    this.screen = screen
  }

  /** An event without a screen of its own happens on the one that was entered last. */
  track(eventName: string, screen: string, parameters: Arguments = {}) {
    if (screen) this.enter(screen)
    const params = {
      ...parameters,
      ...this.always?.(),
      // A journey that names no screens says nothing of them.
      ...(this.screen && { previous_screen_name: this.previous, screen_name: this.screen }),
    }
    this.channel
      .call('firebaseEvent', { eventName, params })
      .catch((error) => this.log.error('Error while logging Firebase Event.', String(error)))
  }
}
