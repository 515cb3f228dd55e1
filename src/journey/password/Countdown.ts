import { signal } from '@preact/signals'

/** The seconds until the customer may ask for another password. They pass also while the phone sleeps. */
export class Countdown {
  readonly left = signal(0)
  private clock?: ReturnType<typeof setInterval>

  start(seconds: number) {
    this.stop()
    this.left.value = seconds
    const end = Date.now() + seconds * 1000
    this.clock = setInterval(() => {
      this.left.value = Math.max(0, Math.round((end - Date.now()) / 1000))
      if (!this.left.value) this.stop()
    }, 1000)
  }

  stop() {
    clearInterval(this.clock)
  }
}
