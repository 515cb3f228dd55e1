import { signal } from '@preact/signals'
import type { Journey } from '../../journey/Journey'
import { PageHolder } from '../../journey/PageHolder'
import type { Arguments } from '../../platform/bridge'
import { getTessavoLandingPublicidp, type IdentityWay, type IdentityWays } from './identity'
import { NdidSheet, type NdidSheetProps } from './NdidSheet'

interface IdentityInput {
  requestId?: string
  productId?: string
}

/** Shows the public ways to prove who one is, and hands the customer to the host for them. */
export abstract class IdentityHolder<
  J extends Journey,
  Input extends IdentityInput,
> extends PageHolder<J, Input> {
  readonly landing = signal<IdentityWays | undefined>(undefined)
  /** What the host's own pages get to know. */
  private hostParameters: Arguments = {}

  protected abstract readonly popupKey: string
  /** How the host's pages know the journey. */
  protected abstract readonly channel: string
  /** The customer wants to prove who they are by NDID. */
  abstract verify(): unknown
  abstract back(): unknown

  override async start() {
    const { requestId, productId } = this.input
    const reply = await this.ask(getTessavoLandingPublicidp, { productId, requestId })
    if (!reply.ok) {
      await this.fail(reply, this.popupKey)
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
      channel: this.channel,
      requestId: landing.requestId,
      productId: landing.productId,
    }
  }

  /** The product that the customer came for. */
  protected get productId() {
    return this.input.productId || this.landing.value?.productId
  }

  explainNdid(looks: Pick<NdidSheetProps, 'downtime' | 'prefix' | 'panelKey'>) {
    const landing = this.landing.value
    if (!landing?.publicidpNdid) return
    const onVerify = () => this.verify()
    void this.journey.navigator.sheet(NdidSheet, { ...looks, landing, onVerify })
  }

  /** The host takes the customer through NDID. */
  protected openNdid(parameters: Arguments) {
    this.hostParameters = parameters
    this.journey.tellHost('pelliqaNavigateToNdidInstructionNationalIdEvent', parameters)
  }

  findBranch() {
    this.journey.tellHost('pelliqaFindUsEvent', this.hostParameters)
  }
}

/** A way with its lists in the order that the bank wants them read. */
function sorted(way: IdentityWay | undefined): IdentityWay | undefined {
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
