import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import type { Unanswered } from '../../../journey/Journey'
import { PageHolder } from '../../../journey/PageHolder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryVOSKContentPage, postVOSKAcceptContent } from './operations'

const popupKeys = dialogTextKeys('termAndCon.errorDialog')

type Terms = DataOf<typeof inquiryVOSKContentPage.data>

export interface TermsInput {
  /** What the customer must accept. Without it they only read the terms as they are. */
  due?: Terms
  /** Goes on once they are accepted. */
  next?(): void
  done(): void
}

/** The terms of the home loan. */
export class VoskTermsHolder extends PageHolder<VoskJourney, TermsInput> {
  /** Nothing until there is something to read. */
  readonly terms = signal<Terms | undefined>(this.input.due)
  /** The customer answers what they have seen to its end. */
  readonly readToEnd = signal(false)
  readonly reading = !this.input.due

  override async start() {
    if (!this.reading) return
    const reply = await this.ask(inquiryVOSKContentPage, {
      checklatestVersion: false,
      contentType: ['VoskCommonConfiguration'],
    })
    if (!reply.ok) return this.giveUp(reply)
    const { displayFlag, liveChatToggleFlag } = reply.data
    this.journey.offersChat.value = liveChatToggleFlag === 'Y'
    if (displayFlag === 'YES') this.terms.value = reply.data
    else this.input.done()
  }

  reachEnd() {
    this.readToEnd.value = true
  }

  /** There is nothing to read, and so nothing to answer. */
  async giveUp(reply: Unanswered = {}) {
    await this.fail(reply, popupKeys)
    this.input.done()
  }

  leave() {
    if (!this.reading) this.note('Landing_t_and_c_back')
    this.input.done()
  }

  async answer(isAccepted: boolean) {
    this.note(`Landing_t_and_c_${isAccepted ? 'accept' : 'decline'}`)
    const acceptVersion = Math.trunc(Number(this.terms.value?.contentVersion)) || 0
    const reply = await this.ask(postVOSKAcceptContent, { isAccepted, acceptVersion })
    if (!reply.ok) await this.fail(reply, popupKeys)
    else if (isAccepted) this.input.next?.()
    else this.journey.close()
  }

  private note(event: string) {
    this.track(event, this.journey.entryParameters)
  }
}
