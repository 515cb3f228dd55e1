import { signal } from '@preact/signals'
import { readPage } from '../../../document/readPage'
import { PageHolder } from '../../../journey/PageHolder'
import type { ReadableDocument } from '../../../ui/document/DocumentView'
import type { VoskJourney } from '../../VoskJourney'

export interface WebInput {
  address: string
  done(): void
}

export class VoskCustomWebViewHolder extends PageHolder<VoskJourney, WebInput> {
  /** Nothing until there is something to read. */
  readonly document = signal<ReadableDocument | undefined>(undefined)

  override async start() {
    const found = await this.during(() => readPage(this.journey.files, this.input.address))
    // A picture, or letters that are written in another way, would be gibberish here.
    if (!found || (!found.pdf && found.html.includes('\ufffd'))) return this.openElsewhere()
    this.document.value = found
  }

  /** What can't be read here may be for another app, which also runs the page's scripts. */
  async openElsewhere() {
    const { journey, input } = this
    input.done()
    if (!(await journey.visit(input.address))) await journey.explain({})
  }
}
