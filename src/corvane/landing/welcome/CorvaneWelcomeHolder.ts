import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneRepaymentDetailPage } from '../../doors'
import type { LoanEntry } from '../../entry'
import { patchProfile } from './operations'
import { slidesOf } from './slides'

export interface WelcomeInput extends LoanEntry {
  prodPackageId: string
  firstName: string
  creditLimit: number
  productName: string
  logoPath: string
  done(): void
}

export class CorvaneWelcomeHolder extends PageHolder<CorvaneJourney, WelcomeInput> {
  override readonly screen = 'corvane_welcome'
  readonly slides = slidesOf(this.input.prodPackageId)
  /** The slide that is shown; before the first one the customer is congratulated. */
  readonly place = signal<number | undefined>(undefined)

  override start() {
    this.trackPage('cvn_landing_welcome')
  }

  /** A finger has moved another slide into sight, or the button has. */
  turn(place: number | undefined) {
    this.trackPage('cvn_landing_welcome_next')
    this.place.value = place
    this.trackPage('cvn_landing_welcome')
  }

  /** To the slide before; from the first view to where the customer came from. */
  back() {
    const place = this.place.value
    if (place === undefined) return this.input.done()
    this.turn(place > 0 ? place - 1 : undefined)
  }

  next() {
    const next = (this.place.value ?? -1) + 1
    if (next < this.slides.length) return this.turn(next)
    this.track('cvn_landing_welcome_finish', { product_code: this.input.prodPackageId })
    return this.finish()
  }

  skip() {
    this.track('cvn_landing_welcome_skip', this.page)
    return this.finish()
  }

  /** Nobody waits until the bank has heard of it. */
  private finish() {
    const { prodPackageId } = this.input
    void this.journey.api.call(patchProfile, { prodPackageId })
    const {
      firstName: _,
      creditLimit: _limit,
      productName: _name,
      logoPath: _logo,
      done: _close,
      ...loan
    } = this.input
    void this.journey.navigator.replace(CorvaneRepaymentDetailPage, loan)
  }

  private trackPage(event: string) {
    this.track(event, { entry_point: 'corvane_landing', ...this.page })
  }

  private get page() {
    return {
      Page: String((this.place.value ?? -1) + 2),
      product_code: this.input.prodPackageId,
    }
  }
}
