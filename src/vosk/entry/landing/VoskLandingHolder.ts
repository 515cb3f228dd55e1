import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import type { Reply } from '../../../api/readReply'
import { PageHolder } from '../../../journey/PageHolder'
import { askForUpdate } from '../../askForUpdate'
import {
  VoskCustomWebViewPage,
  VoskLoanStatusTrackingPage,
  VoskProductSelectionPage,
  VoskTermsPage,
} from '../../doors'
import { byOrder } from '../../parts/byOrder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { pictureAddress } from '../../parts/pictures'
import { moduleVersion, type VoskJourney } from '../../VoskJourney'
import { inquiryFeatureList } from './operations'

type Told = DataOf<typeof inquiryFeatureList.data>
type Landing = Partial<NonNullable<Told>>

export interface LandingInput {
  /** What the bank was asked just before the page opened. Otherwise the page asks. */
  asked?: Promise<Reply<Told>>
  done(): void
}

/** The home of the home loan: to its products, and to what became of an application. */
export class VoskLandingHolder extends PageHolder<VoskJourney, LandingInput> {
  readonly landing = signal<Landing | undefined>(undefined)

  override async start() {
    this.note()
    const { asked = this.journey.api.call(inquiryFeatureList, {}) } = this.input
    const reply = await this.during(() => asked)
    if (!reply.ok) {
      await this.fail(reply, dialogTextKeys('VOSKLanding.errorDialog'))
      return this.input.done()
    }
    // Also without any tiles it leads to what became of an application.
    const landing: Landing = reply.data ?? {}
    this.journey.offersChat.value = landing.liveChatToggleFlag === 'Y'
    this.landing.value = landing
  }

  get header() {
    return this.landing.value?.features?.find(({ productType }) => {
      return productType === 'VOSK_LANDING_HEADER'
    })
  }

  get features() {
    const features = this.landing.value?.features?.filter(
      ({ productType }) => productType === 'VOSK_FEATURES',
    )
    return byOrder(features, ({ sortSequence }) => sortSequence)
  }

  /** Where the customer's photograph lies, if they have one. */
  get portrait() {
    const { files } = this.journey.settings.addresses
    const path = this.landing.value?.profilePhotoPath?.replace(/^\//, '')
    return files && path ? `${files.replace(/\/$/, '')}/v1/${path}` : ''
  }

  apply() {
    this.note('_apply_loan')
    return this.goOn(() => this.journey.navigator.push(VoskProductSelectionPage, {}))
  }

  follow() {
    this.note('_status_tracking')
    const background = pictureAddress(this.header?.photo)
    return this.goOn(() =>
      this.journey.navigator.push(VoskLoanStatusTrackingPage, { from: 'VOSK_LANDING', background }),
    )
  }

  openTerms() {
    this.note('_t_and_c')
    return this.journey.navigator.push(VoskTermsPage, {})
  }

  /** Opens what the privacy text links to. */
  readNotice(address: string) {
    return this.journey.navigator.push(VoskCustomWebViewPage, { address })
  }

  /** The bank may need a newer app by now. */
  private goOn(open: () => unknown) {
    const needed = this.landing.value?.voskCurrentMinVersion ?? 0
    return moduleVersion < needed ? askForUpdate(this.journey) : open()
  }

  private note(action = '') {
    this.track(`VOSK_landing_page${action}`, this.journey.entryParameters)
  }
}
