/*
 * Lets a customer prove through NDID who they are, on top of the shared IdentityHolder. `verify`
 * has the bank validate the request and, if it agrees, hands the values to `openNdid`; a refusal
 * is told and takes the customer back. `start` has to come first, since the product may be known
 * only from the landing's reply.
 */
import { IdentityHolder } from '../../../../statement/identity/IdentityHolder'
import { ndidInfo } from '../../../../statement/identity/identity'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { hasPageBelow } from '../../../closePage'
import { openDocuments, openLanding } from '../leave'
import type { StatementEntry } from '../request'
import { validateTessavoPublicidp } from './operations'

export type IdentityInput = StatementEntry & { done(): void }

/** The host wants every value named, also what the bank doesn't tell. */
const untold = Object.fromEntries(Object.keys(ndidInfo.entries).map((name) => [name, null]))

export class CorvaneTessavoIdentityHolder extends IdentityHolder<CorvaneJourney, IdentityInput> {
  override readonly screen = 'corvane_tessavo_landing_publicidp'
  protected readonly popupKey = 'btPopupPrimary'
  protected readonly channel = 'CVN'

  override start() {
    this.track('cvn_tessavo_uplift_intro_load', {
      entry_point: 'tessavo_tile',
      product_code: this.input.productId ?? null,
    })
    return super.start()
  }

  async verify() {
    const { requestId, flow = null } = this.input
    this.track('cvn_tessavo_uplift_intro_click')
    // Read from the holder and not from the input: with an empty product in the input and P2 in
    // the landing's reply, P2 is sent.
    const { productId } = this
    const reply = await this.patiently(() =>
      this.journey.api.call(validateTessavoPublicidp, { productId, requestId, flow }),
    )
    // No reply means that the customer stopped waiting. The sheet stays and NDID isn't opened.
    if (!reply) return
    if (!reply.ok) {
      // Awaited, so that the sheet beneath closes only once the message has been read.
      await this.fail(reply, this.popupKey)
      return this.journey.navigator.close()
    }
    const { requestId: transactionId, commonNdidInfo } = reply.data
    // The order matters, as later values win: null for each name first, then what the bank tells,
    // which may be nothing. The new `requestId` of the reply goes to the host as `transactionId`.
    this.openNdid({ ...untold, ...commonNdidInfo, transactionId, flow })
  }

  override findBranch() {
    super.findBranch()
    this.track('cvn_tessavo_branch_uplift_click')
  }

  back() {
    const { flow, productId } = this.input
    // With a page below, the caller's `done` suffices. Otherwise a link opened this page, and the
    // flow tells where to lead.
    if (hasPageBelow(this.journey)) return this.input.done()
    // A link without a flow comes from who sends documents.
    if (flow === 'LANDINGPAGE') openLanding(this.journey, productId)
    else openDocuments(this.journey, productId)
  }
}
