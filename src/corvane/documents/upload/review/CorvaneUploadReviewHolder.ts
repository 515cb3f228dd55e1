/*
 * Uploads the customer's files one by one and then hands in the document they belong to. `start`
 * runs the set, which calls `upload` for a waiting file and keeps the id that comes back; once no
 * id is missing, the page passes them all to `submit`. The outcome of `submit` leads to the
 * success page, to an explanation on the same page, or back out. `inDoubt` links a submission with
 * a later `back`, which uses it to choose how to leave.
 */
import { earlierChoice } from '../../../../journey/earlierChoice'
import { type DocumentFile, extensionOf } from '../../../../journey/files/DocumentFile'
import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { type IncomeDocument, isUploaded, type UploadInput } from '../document'
import { TempUpload, UploadDocument, UploadedDocumentsSummary } from '../operations'
import { CorvaneUploadSuccessPage } from '../result/CorvaneUploadSuccessPage'
import { UploadSet } from './UploadSet'

export interface ReviewInput extends UploadInput {
  document: IncomeDocument
  files: DocumentFile[]
  done(): void
}

/** Sends the files while the customer reads what they are about to hand in. */
export class CorvaneUploadReviewHolder extends PageHolder<CorvaneJourney, ReviewInput> {
  /**
   * The arrow keeps `this` bound, since the set calls `upload` later and on its own. `input` has
   * to be there before this initializer runs.
   */
  readonly set = new UploadSet(this.input.files, (file) => this.upload(file))
  /** A submission went out and nothing came back: the bank may have it all the same. */
  private inDoubt = false

  override start() {
    return this.set.run()
  }

  private async upload({ name, bytes }: DocumentFile) {
    const extension = extensionOf(name)
    const reply = await this.heard(
      this.journey.api.call(TempUpload, {
        productId: this.input.productId,
        uploadRefId: numberBelow(50_000),
        documentFile: {
          fileName: `${numberBelow(50_000)}.${extension}`,
          contentType: `image/${extension.toLowerCase()}`,
          bytes,
        },
      }),
    )
    // Without an id the set marks the file as failed and goes on to the next one that waits.
    return reply.ok ? reply.data.documentId : undefined
  }

  remove(file: DocumentFile) {
    this.set.remove(file)
    // An empty set has an empty list of ids, not undefined, so the button would stay enabled with
    // nothing to hand in.
    if (!this.set.uploads.value.length) this.back()
  }

  async submit(documentIds: string[]) {
    const { productId, document } = this.input
    const { documentType, metadata } = document
    const outcome = await this.send(
      UploadDocument,
      {
        productId,
        documentType,
        documentIds,
        metadata: { ...metadata, idNumber: numberBelow(99_999_999) },
      },
      () => this.isThere(),
    )
    if (outcome.is === 'done') return this.succeed()
    if (outcome.is === 'unknown' || outcome.failed) {
      this.note('cvn_doc_upload_failure', { error_code: '1' })
    }
    // Has to be settled before `back` below reads it. A refusal after an unknown outcome sets it
    // to false again.
    this.inDoubt = outcome.is === 'unknown'
    // Only an unknown outcome with `earlier` set gets past this line; the others keep the customer
    // on the page.
    if (outcome.is === 'refused' || !outcome.earlier) return this.journey.explain({})
    await this.heard(this.journey.tell(earlierChoice))
    this.back()
  }

  /** Whether the bank has the document, though it didn't say so. */
  private async isThere() {
    const { productId, document } = this.input
    const reply = await this.journey.api.call(UploadedDocumentsSummary, { productId })
    // Undefined means that the summary couldn't be had, which is not the same as false: the bank
    // answered and the document isn't there.
    if (!reply.ok) return
    const kind = reply.data?.find(({ documentCategory }) => documentCategory === document.category)
    return kind !== undefined && isUploaded(kind)
  }

  private succeed() {
    this.note('cvn_doc_upload_success')
    const { coinsToEarn, leave } = this.input
    void this.journey.navigator.replace(CorvaneUploadSuccessPage, { coinsToEarn, leave })
  }

  /** Goes back to the form. After a doubtful submission only the bank knows whether there is one left to fill in. */
  back() {
    if (this.inDoubt) this.input.leave(true)
    else this.input.done()
  }

  private note(event: string, parameters?: Record<string, string>) {
    this.track(event, { ...parameters, customer_id: this.input.customerId })
  }
}

function numberBelow(limit: number) {
  // For a limit of 50,000 the result runs from "0" to "49999", without leading zeros.
  return String(Math.floor(Math.random() * limit))
}
