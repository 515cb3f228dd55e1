/*
 * Fetches one draw-down and offers it to the page as a signal. `start` either fills that signal or
 * tells the failure and leaves, so the page never has to show an error itself.
 */
import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { closePage } from '../../closePage'
import { type DrawdownDetails, getDrawdownData } from './getDrawdownData'

export interface DrawdownDetailsInput {
  prodPackageId: string
  drawdownId: string
}

export class CorvaneDrawdownDetailsHolder extends PageHolder<
  CorvaneJourney,
  DrawdownDetailsInput & { done(): void }
> {
  /** Nothing until the bank has answered. */
  readonly drawdown = signal<DrawdownDetails | undefined>(undefined)

  override async start() {
    const { tilesVersion } = this.journey
    const { prodPackageId, drawdownId } = this.input
    const reply = await this.ask(getDrawdownData, {
      Drawdown: { drawdownTrxnSeq: drawdownId, prodPackageId, tilesVersion },
    })
    // An answer without data counts as a failure too, though it brings no words to tell.
    if (!reply.ok || !reply.data) {
      // Awaited so that the customer closes the message before the page goes.
      await this.fail(reply.ok ? {} : reply, 'draw_down_details.button.error_dialog_button_title')
      return this.leave()
    }
    this.drawdown.value = reply.data
  }

  leave() {
    closePage(this.journey, this.input.done, this.input.prodPackageId)
  }
}
