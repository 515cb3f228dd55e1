/*
 * Loads what the bank knows of the customer's documents, turns it into offers, and leads to the
 * instruction of a chosen kind. start comes first: it fetches a missing product id if need be,
 * then load sets the summary signal, from which allUploaded and offers are computed. A failed
 * answer ends in giveUp, which tells the customer before it closes the page.
 */
import { computed, signal } from '@preact/signals'
import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { closePage } from '../../../closePage'
import { isClosed, isUploaded, type UploadEntryInput, type Uploaded } from '../document'
import { CorvaneUploadInstructionPage } from '../instruction/CorvaneUploadInstructionPage'
import { type Kind, kinds } from '../kinds'
import { getDocUploadInfo, UploadedDocumentsSummary } from '../operations'
import { CoinRulesSheet } from './CoinRulesSheet'

/** The three kinds of documents, and the statements of other banks. */
const allKinds = 4

export class CorvaneDocumentUploadEntryHolder extends PageHolder<
  CorvaneJourney,
  UploadEntryInput & { done(): void }
> {
  override readonly screen = 'corvane_upload_documents'
  /** Nothing until the bank has answered. */
  readonly summary = signal<Uploaded[] | undefined>(undefined)
  /**
   * Before the summary arrives the count is 0, so this is false while loading.
   */
  readonly allUploaded = computed(() => {
    return (this.summary.value?.filter(isUploaded).length ?? 0) >= allKinds
  })
  /** The kinds that the bank offers, with what it knows of each. */
  readonly offers = computed(() => {
    // Runs over the kinds rather than the bank's list, so the order is fixed; an empty array makes
    // flatMap drop a kind the bank didn't mention.
    return kinds.flatMap((kind) => {
      const known = this.summary.value?.find((one) => one.documentCategory === kind.category)
      return known ? { kind, known } : []
    })
  })
  /**
   * May be empty until start has taken the id from the bank's reply, so later steps read this and
   * not the input.
   */
  private productId = this.input.productId

  override async start() {
    const { productId, customerName } = this.input
    this.note('cvn_doc_upload_intro_page', { entry_point: this.journey.entryPoint ?? null })
    // One missing detail is enough to ask, yet only the product id is taken from the reply.
    if (!(this.input.customerId && productId && customerName)) {
      const reply = await this.ask(getDocUploadInfo, { productId, customerName })
      if (!reply.ok) return this.giveUp()
      this.productId = reply.data.productId
    }
    await this.load()
  }

  private async load() {
    const reply = await this.ask(UploadedDocumentsSummary, { productId: this.productId })
    // A successful reply without data counts as a failure too, as there would be nothing to offer.
    if (!reply.ok || !reply.data) return this.giveUp()
    this.summary.value = reply.data
  }

  private async giveUp() {
    await this.fail({}, 'btPopupPrimary')
    this.leave()
  }

  async open(kind: Kind, known: Uploaded) {
    this.note('cvn_doc_upload_document_type', { document_category: kind.category })
    // The tap is noted before this, so analytics also hears of taps on closed kinds.
    if (isClosed(known)) return
    this.note(`cvn_doc_upload_${kind.id}_instruction_pg`)
    const changed = await this.heard(
      this.journey.navigator.push(CorvaneUploadInstructionPage, {
        kind,
        customerId: this.input.customerId,
        productId: this.productId,
        coinsToEarn: known.coinsToEarn ?? 0,
      }),
    )
    // A document handed in changes the counts, so they are fetched anew; otherwise the old summary
    // stands.
    if (changed) await this.load()
  }

  explainCoins() {
    this.note('cvn_doc_upload_help_icon')
    void this.journey.navigator.sheet(CoinRulesSheet, {})
  }

  leave() {
    closePage(this.journey, this.input.done, this.productId)
  }

  private note(event: string, parameters?: Record<string, string | null>) {
    // The customer id comes last, so no parameter can override it.
    this.track(event, { ...parameters, customer_id: this.input.customerId })
  }
}
