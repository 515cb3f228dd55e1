import type { PopupKeys, Unanswered } from '../../journey/Journey'
import { PageHolder } from '../../journey/PageHolder'
import type { VoskJourney } from '../VoskJourney'

/** A page of questions. It begins with what the bank says now, also when the customer comes back to it. */
export abstract class FormHolder<Input extends { done(): void }> extends PageHolder<
  VoskJourney,
  Input
> {
  protected abstract readonly popupKeys: PopupKeys
  /** The bank may know more than the page shows. Nobody sends what they haven't seen: the next press only reloads. */
  protected stale = false

  /** Shows what the bank says now, or hands back why it can't be had. */
  protected abstract load(): Promise<Unanswered | undefined>

  override async start() {
    if (!(await this.reload())) this.leave()
  }

  /** Loads the page, and tells the customer why it can't be had. True when it shows what the bank says now. */
  protected async reload() {
    const missed = await this.load()
    this.stale = missed !== undefined
    if (missed) await this.fail(missed, this.popupKeys)
    return !missed
  }

  /** Closes the page. */
  leave(): unknown {
    return this.input.done()
  }

  /** Leads on to other pages. What the bank has taken there is shown when the customer comes back. */
  protected async goOn<Result>(open: () => Promise<Result>) {
    const { api } = this.journey
    const before = api.taken
    const result = await this.heard(open())
    if (api.taken !== before) {
      this.stale = true
      // Without a line they find the page as they left it.
      this.stale = (await this.load()) !== undefined
    }
    return result
  }
}
