import { computed, signal } from '@preact/signals'
import type { Status } from '../../api/readReply'
import type { ReadableDocument } from '../../ui/DocumentView'
import type { QmtJourney } from '../QmtJourney'
import { QmtStateHolder } from '../QmtStateHolder'
import { readDocument } from './readDocument'
import type { Terms, TermsRequest } from './termsSettings'

export class QmtTermsStateHolder extends QmtStateHolder {
  readonly settings = this.journey.settings.terms
  /** Nothing until there is a document to read. */
  readonly terms = signal<(Terms & { document: ReadableDocument }) | undefined>(undefined)
  private readonly readToEnd = signal(false)
  /** Terms from outside the bank can be answered once they are read to their end. */
  readonly answerable = computed(
    () => this.terms.value?.contentSource !== 'EXTERNAL' || this.readToEnd.value,
  )
  private readonly popupKey = this.settings.key('decline.popup.primary')

  constructor(
    journey: QmtJourney,
    private readonly request: TermsRequest,
    private readonly done: (accepted?: boolean) => void,
  ) {
    super(journey)
  }

  override async start() {
    const { load, track } = this.settings
    track.open(this.journey.analytics, this.request.documentCode)
    const reply = await this.busy(() => load(this.journey, this.request))
    if (!reply.ok) return this.giveUp(reply)
    const document = await this.busy(() => readDocument(this.journey, reply.data))
    if (!document) return this.giveUp()
    this.terms.value = { ...reply.data, document }
  }

  /** There is nothing to read, and so nothing to answer. */
  async giveUp(reply: { refused?: Status } = {}) {
    await this.fail(reply, this.popupKey)
    this.done()
  }

  /** The customer has seen the end of the document. */
  reachEnd() {
    this.readToEnd.value = true
  }

  openLink(link: string) {
    void this.journey.visit(link)
  }

  accept() {
    this.settings.track.answer(this.journey.analytics, this.request.documentCode, true)
    return this.answer(true)
  }

  async decline() {
    const { track, texts, key } = this.settings
    const { analytics, overlay } = this.journey
    const { documentCode } = this.request
    track.answer(analytics, documentCode, false)
    if (!this.goesToBank) return this.answer(false)
    const button = await this.heard(
      overlay.ask({
        title: texts.ctaPopupTitle,
        description: texts.ctaPopupSubTitle,
        primary: { label: texts.ctaPopupBtPrimary, key: this.popupKey },
        secondary: { label: texts.ctaPopupBtSecondary, key: key('decline.popup.secondary') },
      }),
    )
    const accepted = button === 'primary'
    track.secondAnswer(analytics, documentCode, accepted)
    return this.answer(accepted)
  }

  /** Whoever opened other terms deals with the answer; that to the identity check's goes to the bank. */
  private get goesToBank() {
    return this.terms.value?.documentType === 'NDID_TC'
  }

  private async answer(accepted: boolean) {
    if (!this.goesToBank) return this.done(accepted)
    const { submit, goOn } = this.settings
    const version = this.terms.value?.version ?? ''
    const reply = await this.busy(() => submit(this.journey, this.request, accepted, version))
    if (!reply.ok) return this.fail(reply, this.popupKey)
    goOn(this.journey, this.request, accepted)
  }
}
