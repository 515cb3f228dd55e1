import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { hostHome } from '../../journey/Journey'
import { PageHolder } from '../../journey/PageHolder'
import type { QmtJourney } from '../QmtJourney'
import type { QmtPublicIdpEntry } from '../request'
import { getTessavoLandingPublicidp, validateTessavoPublicidp } from './operations'
import { QmtNdidSheet } from './QmtNdidSheet'

export type PublicLanding = DataOf<typeof getTessavoLandingPublicidp.data>
export type IdpWay = NonNullable<PublicLanding['publicidp']>

const popupKey = 'qmt.btPopupPrimary'

export class QmtPublicIdpLandingStateHolder extends PageHolder<QmtJourney, QmtPublicIdpEntry> {
  override readonly screen = 'qmtcm_tessavo_landing_publicidp'
  readonly landing = signal<PublicLanding | undefined>(undefined)
  /** What the host's own pages get to know. */
  private hostParameters = {}

  override async start() {
    const { requestId, productId, channelId } = this.input
    this.track('common_tessavo_uplift_intro_load', { entry_point: channelId })
    const reply = await this.ask(getTessavoLandingPublicidp, { productId, requestId })
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.back()
    }
    const { publicidp, publicidpNdid, publicidpBranch, ...landing } = reply.data
    this.landing.value = {
      ...landing,
      publicidp: sorted(publicidp),
      publicidpNdid: sorted(publicidpNdid),
      publicidpBranch: sorted(publicidpBranch),
    }
    this.hostParameters = {
      channel: 'QMTCM',
      requestId: landing.requestId,
      productId: landing.productId,
    }
  }

  explainNdid() {
    const landing = this.landing.value
    if (!landing?.publicidpNdid) return
    void this.journey.navigator.sheet(QmtNdidSheet, { landing, onVerify: () => this.verify() })
  }

  /** The customer wants to prove who they are by NDID, which the host takes them through. */
  async verify() {
    const { requestId, productId, channelId, chProdId, entryPointDeeplink } = this.input
    this.track('common_tessavo_uplift_intro_click')
    const reply = await this.ask(validateTessavoPublicidp, {
      productId: productId || this.landing.value?.productId,
      requestId,
      entryFromChannelId: channelId,
      entryFromProductId: chProdId,
    })
    if (!reply.ok) return this.fail(reply, popupKey)
    this.hostParameters = {
      ...reply.data.commonNdidInfo,
      cvnChannelDeeplink: entryPointDeeplink ?? hostHome,
      transactionId: reply.data.requestId,
    }
    this.journey.tellHost('pelliqaNavigateToNdidInstructionNationalIdEvent', this.hostParameters)
  }

  findBranch() {
    this.journey.tellHost('pelliqaFindUsEvent', this.hostParameters)
    this.track('common_tessavo_branch_uplift_click')
  }

  back() {
    return this.journey.leave(this.input.entryPointDeeplink)
  }
}

/** A way with its lists in the order that the bank wants them read. */
function sorted(way: IdpWay | undefined): IdpWay | undefined {
  return (
    way && {
      ...way,
      introDescription: way.introDescription?.toSorted(bySequence).map((item) => ({
        ...item,
        subDescriptions: item.subDescriptions?.toSorted(bySequence),
      })),
    }
  )
}

function bySequence(
  { sortSequence: a = '0' }: { sortSequence?: string },
  { sortSequence: b = '0' }: { sortSequence?: string },
) {
  return a.localeCompare(b, 'en', { numeric: true })
}
