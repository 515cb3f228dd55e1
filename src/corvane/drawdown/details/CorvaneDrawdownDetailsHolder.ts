import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage } from '../../doors'
import { type DrawdownDetails, getDrawdownData } from './getDrawdownData'

export interface DrawdownDetailsInput {
  prodPackageId: string
  drawdownId: string
  /** Whether a link of the host opened the page, and not another page of lending. */
  fromLink: boolean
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
    if (!reply.ok || !reply.data) {
      await this.fail(reply.ok ? {} : reply, 'draw_down_details.button.error_dialog_button_title')
      return this.leave()
    }
    this.drawdown.value = reply.data
  }

  /** The landing lies behind a link. */
  leave() {
    const { prodPackageId, fromLink, done } = this.input
    if (fromLink) void this.journey.navigator.replace(CorvaneLandingPage, { prodPackageId })
    else done()
  }
}
