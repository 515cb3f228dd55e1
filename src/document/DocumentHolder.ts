import { computed, signal } from '@preact/signals'
import type { Reply, Status } from '../api/readReply'
import type { Journey } from '../journey/Journey'
import { PageHolder } from '../journey/PageHolder'
import type { ReadableDocument } from '../ui/document/DocumentView'
import { readDocument } from './readDocument'
import type { Terms } from './terms'

/** Shows terms that the customer accepts or declines. What an answer means is for those who ask. */
export abstract class DocumentHolder<
  J extends Journey,
  Input extends { done(): void },
> extends PageHolder<J, Input> {
  /** Nothing until there is a document to read. */
  readonly terms = signal<(Terms & { document: ReadableDocument }) | undefined>(undefined)
  private readonly readToEnd = signal(false)
  /** Terms from outside the bank can be answered once they are read to their end. */
  readonly answerable = computed(
    () => this.terms.value?.contentSource !== 'EXTERNAL' || this.readToEnd.value,
  )

  protected abstract readonly popupKey: string
  protected abstract load(): Promise<Reply<Terms>>
  abstract accept(): unknown
  abstract decline(): unknown

  override async start() {
    const reply = await this.load()
    if (!reply.ok) return this.giveUp(reply)
    const document = await this.during(() => readDocument(this.journey, reply.data))
    if (!document) return this.giveUp()
    this.terms.value = { ...reply.data, document }
  }

  /** There is nothing to read, and so nothing to answer. */
  async giveUp(reply: { refused?: Status } = {}) {
    await this.fail(reply, this.popupKey)
    this.input.done()
  }

  /** The customer has seen the end of the document. */
  reachEnd() {
    this.readToEnd.value = true
  }
}
