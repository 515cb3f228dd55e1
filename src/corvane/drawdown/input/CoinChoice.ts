import { computed, type ReadonlySignal, signal } from '@preact/signals'
import { coinRange } from './limits'

/** How many coins free a part of the amount from interest. */
export class CoinChoice {
  /** Nothing when the customer has never collected any. */
  readonly owned = signal<{ availableCoins?: number; minimumCoins?: number } | undefined>(undefined)
  private readonly wanted = signal(false)
  /** As many as can be used, until the customer says something else. */
  private readonly chosen = signal(Number.POSITIVE_INFINITY)
  /** Nothing while coins can't be used. */
  readonly range = computed(() => {
    const { availableCoins, minimumCoins } = this.owned.value ?? {}
    return coinRange(this.amount.value, availableCoins, minimumCoins)
  })
  /** Nothing when the customer uses none. */
  readonly used = computed(() => {
    const range = this.range.value
    if (!range || !this.wanted.value) return
    return Math.min(Math.max(this.chosen.value, range.least), range.most)
  })

  /** Whether the customer has typed a number that can't be used. Another one takes its place when they are done. */
  readonly wrong = computed(() => {
    const { value: chosen } = this.chosen
    return this.used.value !== undefined && Number.isFinite(chosen) && chosen !== this.used.value
  })

  constructor(private readonly amount: ReadonlySignal<number>) {}

  want(wanted: boolean) {
    this.wanted.value = wanted
    this.correct()
  }

  choose(coins: number) {
    this.chosen.value = coins
  }

  /** The tap that ends the typing may be one on "next". It doesn't go on with a number that nobody has read. */
  leave() {
    setTimeout(() => this.correct())
  }

  private correct() {
    if (this.wrong.value) this.choose(this.used.value ?? 0)
  }

  /** Another amount: as many coins as it allows. */
  reset() {
    this.chosen.value = Number.POSITIVE_INFINITY
  }
}
