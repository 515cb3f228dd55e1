import { PageHolder } from '../../journey/PageHolder'
import type { CorvaneJourney } from '../CorvaneJourney'

/** Decides for a page that tells what the customer owes. While it's open, it's told of each payment. */
export abstract class DebtHolder<Input> extends PageHolder<CorvaneJourney, Input> {
  constructor(journey: CorvaneJourney, input: Input) {
    super(journey, input)
    journey.debts.add(this)
  }

  override end() {
    super.end()
    this.journey.debts.delete(this)
  }

  /** The customer is back from paying, or from where they could have. What is still being loaded may be older. */
  async update() {
    await this.heard(this.atRest())
    return this.latest()
  }

  /**
   * Shows the latest. When it can't be had, all stays as it is and nothing is told: who reads of a failure now takes
   * it for their payment's.
   */
  protected abstract latest(): Promise<unknown>
}
