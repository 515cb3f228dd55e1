import { computed, signal } from '@preact/signals'
import { checkAmount, type Limits } from './limits'

/** How much money the customer wants, in whole baht. */
export class AmountChoice {
  readonly limits = signal<Limits>({ minimum: 0, maximum: 0, today: 0 })
  readonly digits = signal('')
  /** Whether the customer is at it. */
  readonly typing = signal(false)
  readonly value = computed(() => Number(this.digits.value))
  readonly wrong = computed(() =>
    this.digits.value ? checkAmount(this.value.value, this.limits.value) : undefined,
  )
  readonly good = computed(() => this.digits.value !== '' && !this.wrong.value)

  /** `changed` runs when another amount stands there. */
  constructor(private readonly changed: () => void) {}

  type(digits: string) {
    if (digits === this.digits.value) return
    this.digits.value = digits
    this.changed()
  }

  /** The customer is done with it: what can't be drawn becomes the nearest amount that can. */
  leave() {
    const limit = this.wrong.value?.limit
    const done = () => {
      this.typing.value = false
    }
    if (!limit || checkAmount(limit, this.limits.value)) return done()
    this.type(String(limit))
    // The tap that ends the typing may be one on "next". It doesn't go on with an amount that nobody has read.
    setTimeout(done)
  }
}
