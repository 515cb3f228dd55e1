/*
 * Introduces the identity check for a customer who arrives with a `QmtPublicIdpEntry`, then hands
 * them to NDID. `start` reports the page view, `verify` has the server validate the entry and
 * opens NDID with what comes back, and `back` returns to where the customer came from. The entry
 * in `this.input` feeds the analytics, the request and both links.
 */
import { hostHome } from '../../journey/Journey'
import { IdentityHolder } from '../../statement/identity/IdentityHolder'
import type { QmtJourney } from '../QmtJourney'
import type { QmtPublicIdpEntry } from '../request'
import { validateTessavoPublicidp } from './operations'

export class QmtPublicIdpLandingStateHolder extends IdentityHolder<QmtJourney, QmtPublicIdpEntry> {
  override readonly screen = 'qmtcm_tessavo_landing_publicidp'
  protected readonly popupKey = 'qmt.btPopupPrimary'
  protected readonly channel = 'QMTCM'

  override start() {
    this.track('common_tessavo_uplift_intro_load', { entry_point: this.input.channelId })
    return super.start()
  }

  async verify() {
    const { requestId, channelId, chProdId, entryPointDeeplink } = this.input
    this.track('common_tessavo_uplift_intro_click')
    const reply = await this.patiently(() =>
      this.journey.api.call(validateTessavoPublicidp, {
        productId: this.productId,
        requestId,
        entryFromChannelId: channelId,
        entryFromProductId: chProdId,
      }),
    )
    // Without a reply there is nothing to show or open, so the method ends quietly; a refusal goes
    // on to `fail`.
    if (!reply) return
    if (!reply.ok) return this.fail(reply, this.popupKey)
    // The spread comes first so that the entry's link and the reply's request id win over fields
    // of the same name.
    this.openNdid({
      ...reply.data.commonNdidInfo,
      cvnChannelDeeplink: entryPointDeeplink ?? hostHome,
      transactionId: reply.data.requestId,
    })
  }

  override findBranch() {
    super.findBranch()
    this.track('common_tessavo_branch_uplift_click')
  }

  back() {
    return this.journey.leave(this.input.entryPointDeeplink)
  }
}
