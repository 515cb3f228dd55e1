import { signal } from '@preact/signals'

/** The seconds until the customer may ask for another password. */
export class Countdown {
  readonly left = signal(0)
  private clock?: ReturnType<typeof setInterval>

  start(seconds: number) {
    this.stop()
    this.left.value = seconds
    this.clock = setInterval(() => {
      this.left.value--
      if (!this.left.value) this.stop()
    }, 1000)
  }

  stop() {
    clearInterval(this.clock)
  }
}
