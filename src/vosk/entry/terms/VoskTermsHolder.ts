import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { goHome } from '../../goHome'
import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryVOSKContentPage, postVOSKAcceptContent } from './operations'

const popupKeys = dialogTextKeys('termAndCon.errorDialog')

export interface TermsInput {
  /** Where to go once the terms are settled; to the landing when it isn't given. */
  next?(): void
  /** The link led to another place than it names. */
  redirected?: boolean
  /** Opened from the landing, where they are only read. */
  reading?: boolean
  done(): void
}

/** Terms that the customer must accept, once for each version. */
export class VoskTermsHolder extends PageHolder<VoskJourney, TermsInput> {
  /** Nothing until there is something to read. */
  readonly terms = signal<DataOf<typeof inquiryVOSKContentPage.data> | undefined>(undefined)
  /** The customer answers what they have seen to its end. */
  readonly readToEnd = signal(false)

  override async start() {
    const { journey, input } = this
    const reply = await this.ask(inquiryVOSKContentPage, {
      checklatestVersion: !input.reading,
      contentType: ['VoskCommonConfiguration'],
    })
    if (!reply.ok) {
      await this.fail(reply, popupKeys)
      return input.done()
    }
    const { displayFlag, liveChatToggleFlag } = reply.data
    const due = displayFlag === 'YES'
    journey.offersChat.value = liveChatToggleFlag === 'Y'
    if (input.redirected) this.note('VOSK_landing_page_status_tracking')
    else if (input.next) this.note(`VOSK_landing_page_${due ? 't_and_c' : 'apply_loan'}`)
    if (due) this.terms.value = reply.data
    else this.goOn()
  }

  reachEnd() {
    this.readToEnd.value = true
  }

  /** There is nothing to read, and so nothing to answer. */
  async giveUp() {
    await this.fail({}, popupKeys)
    this.input.done()
  }

  leave() {
    if (!this.input.reading) this.note('Landing_t_and_c_back')
    this.input.done()
  }

  async answer(isAccepted: boolean) {
    this.note(`Landing_t_and_c_${isAccepted ? 'accept' : 'decline'}`)
    const acceptVersion = Math.trunc(Number(this.terms.value?.contentVersion)) || 0
    const reply = await this.ask(postVOSKAcceptContent, { isAccepted, acceptVersion })
    if (!reply.ok) await this.fail(reply, popupKeys)
    else if (isAccepted) this.goOn()
    else this.journey.close()
  }

  private goOn() {
    const { next, reading, done } = this.input
    if (reading) done()
    else if (next) next()
    else goHome(this.journey)
  }

  private note(event: string) {
    this.track(event, this.journey.entryParameters)
  }
}
