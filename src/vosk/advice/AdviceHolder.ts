import { PageHolder } from '../../journey/PageHolder'
import type { Arguments } from '../../platform/bridge'
import type { VoskJourney } from '../VoskJourney'

/** A page that follows the pre-approval: its events tell what that has brought. */
export abstract class AdviceHolder<Input = { done(): void }> extends PageHolder<
  VoskJourney,
  Input
> {
  protected report(event: string, parameters?: Arguments) {
    this.track(event, { ...parameters, ...this.journey.preApprovalParameters })
  }

  /** The application that the bank advises on. */
  protected get application() {
    const { leadsAppId, productType } = this.journey.application
    return { leadsAppId, productType }
  }
}
