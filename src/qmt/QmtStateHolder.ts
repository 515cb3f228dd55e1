import type { Status } from '../api/readReply'
import { StateHolder } from '../ui/StateHolder'
import type { QmtJourney } from './QmtJourney'
import { texts } from './texts'

const unknownFailure = {
  title: texts.genericErrorTitle,
  description: texts.genericErrorDescription,
}

export abstract class QmtStateHolder extends StateHolder<QmtJourney> {
  /** Tells the customer why something failed, in the bank's words when it gave some. Resolves when they have read it. */
  protected fail({ refused }: { refused?: Status }, key: string) {
    const told = refused?.head && { title: refused.head, description: refused.desc }
    return this.tell(told || unknownFailure, key)
  }

  protected tell(words: { title: string; description: string }, key: string) {
    const primary = { label: texts.okButton, key }
    return this.heard(this.journey.overlay.ask({ ...words, primary }))
  }
}
