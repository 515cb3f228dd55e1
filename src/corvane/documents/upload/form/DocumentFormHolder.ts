import { effect } from '@preact/signals'
import { PageHolder } from '../../../../journey/PageHolder'
import type { Field, Form } from '../../../../ui/form/Form'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import type { IncomeDocument, UploadInput } from '../document'
import { FilePickerSheet } from '../files/FilePickerSheet'
import { CorvaneUploadReviewPage } from '../review/CorvaneUploadReviewPage'

export type FormInput = UploadInput & { done(): void }

/** Lets the customer describe a document, and then asks for its files. */
export abstract class DocumentFormHolder<Answers extends object> extends PageHolder<
  CorvaneJourney,
  FormInput
> {
  abstract readonly form: Form<Answers>
  /** The part of its events' names that tells one form from another. */
  protected abstract readonly event: string

  /** Tells analytics what the customer reads of as wrong. */
  protected abstract noteMistake(): void

  protected abstract describe(answers: Answers): IncomeDocument

  override start() {
    this.journey.resume(`document ${this.event}`, this.form)
    this.note(`cvn_doc_upload_${this.event}_page`)
    effect(() => this.noteMistake())
  }

  /** What the bank has got isn't there again the next time. */
  private readonly leave = (changed: boolean) => {
    if (changed) this.form.settle()
    this.input.leave(changed)
  }

  protected note(event: string, parameters?: Record<string, string>) {
    this.track(event, { ...parameters, customer_id: this.input.customerId })
  }

  /** Whether the customer has left nothing out, and reads of nothing that is wrong. */
  get complete() {
    const fields: Field<unknown>[] = Object.values(this.form.fields)
    return fields.every(({ tidied, error }) => tidied && !error)
  }

  async upload() {
    if (!this.form.check()) return
    this.note(`cvn_doc_upload_${this.event}_conf_pg`)
    const { done: _back, ...input } = { ...this.input, leave: this.leave }
    const { navigator } = this.journey
    const document = this.describe(this.form.values)
    const files = await this.heard(navigator.sheet(FilePickerSheet, { leave: input.leave }))
    if (files) await navigator.push(CorvaneUploadReviewPage, { ...input, document, files })
  }
}
