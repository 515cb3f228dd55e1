import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'

export class CorvanePrivacyNoticeHolder extends PageHolder<CorvaneJourney, { done(): void }> {
  readonly address = this.journey.privacyNotice
  /** Nothing until there is something to read. */
  readonly html = signal('')

  override async start() {
    const page = await this.during(() => this.journey.files.find(this.address))
    if (!page) return this.giveUp()
    this.html.value = new TextDecoder().decode(page)
  }

  async giveUp() {
    await this.fail({}, 'loyalty.privacyPolicy.error')
    this.input.done()
  }
}
