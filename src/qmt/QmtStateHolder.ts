import type { Status } from '../api/readReply'
import { StateHolder } from '../ui/StateHolder'
import type { QmtJourney } from './QmtJourney'
import { texts } from './texts'

export abstract class QmtStateHolder extends StateHolder<QmtJourney> {
  /** Tells the customer why something failed, in the bank's words when it gave some. Resolves when they have read it. */
  protected fail({ refused }: { refused?: Status }, key: string) {
    return refused?.head
      ? this.tell(refused.head, refused.desc, key)
      : this.tell(texts.genericErrorTitle, texts.genericErrorDescription, key)
  }

  protected tell(title: string, description: string, key: string) {
    const primary = { label: texts.okButton, key }
    return this.heard(this.journey.overlay.ask({ title, description, primary }))
  }
}
