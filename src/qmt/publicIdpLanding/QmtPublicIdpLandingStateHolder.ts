import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { getTessavoLandingPublicidp, validateTessavoPublicidp } from '../operations/landing'
import { hostHome, type QmtJourney } from '../QmtJourney'
import { QmtStateHolder } from '../QmtStateHolder'
import { QmtNdidSheet } from './QmtNdidSheet'

export interface QmtPublicIdpEntry {
  requestId: string
  productId?: string
  channelId?: string
  chProdId?: string
  /** Where the customer came from and goes back to. */
  entryPointDeeplink?: string
}

export type PublicLanding = DataOf<typeof getTessavoLandingPublicidp.data>
export type IdpWay = NonNullable<PublicLanding['publicidp']>

const screen = 'qmtcm_tessavo_landing_publicidp'
const popupKey = 'qmt.btPopupPrimary'

export class QmtPublicIdpLandingStateHolder extends QmtStateHolder {
  readonly landing = signal<PublicLanding | undefined>(undefined)
  /** What the host's own pages get to know. */
  private hostParameters = {}

  constructor(
    journey: QmtJourney,
    private readonly entry: QmtPublicIdpEntry,
  ) {
    super(journey)
  }

  override async start() {
    const { api, analytics } = this.journey
    const { requestId, productId, channelId } = this.entry
    analytics.track('common_tessavo_uplift_intro_load', screen, { entry_point: channelId })
    const reply = await this.busy(() =>
      api.call(getTessavoLandingPublicidp, { productId, requestId }),
    )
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
    const { api, analytics } = this.journey
    const { requestId, productId, channelId, chProdId, entryPointDeeplink } = this.entry
    analytics.track('common_tessavo_uplift_intro_click', screen)
    const reply = await this.busy(() =>
      api.call(validateTessavoPublicidp, {
        productId: productId || this.landing.value?.productId,
        requestId,
        entryFromChannelId: channelId,
        entryFromProductId: chProdId,
      }),
    )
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
    this.journey.analytics.track('common_tessavo_branch_uplift_click', screen)
  }

  back() {
    return this.journey.leave(this.entry.entryPointDeeplink)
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
