/*
 * Fetches the privacy notice and offers it to the page through a signal. A notice that isn't found
 * and a viewer that fails both end in giveUp, which tells the customer before closing.
 */
import { signal } from '@preact/signals'
import { readPage } from '../../../document/readPage'
import { PageHolder } from '../../../journey/PageHolder'
import type { ReadableDocument } from '../../../ui/document/DocumentView'
import type { CorvaneJourney } from '../../CorvaneJourney'

export class CorvanePrivacyNoticeHolder extends PageHolder<CorvaneJourney, { done(): void }> {
  /** Nothing until there is something to read. */
  readonly document = signal<ReadableDocument | undefined>(undefined)

  override async start() {
    const { files, privacyNotice } = this.journey
    const found = await this.during(() => readPage(files, privacyNotice))
    if (!found) return this.giveUp()
    this.document.value = found
  }

  /**
   * The failure is awaited first, so the page doesn't close before the customer has been told.
   */
  async giveUp() {
    await this.fail({}, 'loyalty.privacyPolicy.error')
    this.input.done()
  }
}
