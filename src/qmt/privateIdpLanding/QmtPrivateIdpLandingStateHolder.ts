import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { QmtIdentityRequestPage } from '../identityRequest/QmtIdentityRequestPage'
import { getTessavoLanding, validateTessavoPrivateIdp } from '../operations/landing'
import { QmtPublicIdpLandingPage } from '../publicIdpLanding/QmtPublicIdpLandingPage'
import type { QmtJourney } from '../QmtJourney'
import { QmtStateHolder } from '../QmtStateHolder'
import { QmtRequestStatusPage } from '../requestStatus/QmtRequestStatusPage'
import { QmtSelectProductPage } from '../selectProduct/QmtSelectProductPage'
import { QmtTermsAndConditionsPage } from '../terms/QmtTermsAndConditionsPage'
import { QmtHowToRequestSheet } from './QmtHowToRequestSheet'
import { QmtRequestStatementSheet } from './QmtRequestStatementSheet'

export interface QmtEntry {
  requestId: string
  /** Where the customer came from. */
  source: string
  channelId: string
  chProdId: string
}

type Landing = DataOf<typeof getTessavoLanding.data>
export type IntroSheet = NonNullable<Landing['introDescription']>[number]

const screen = 'qmtcm_tessavo_landing_privateidp'
const popupKey = 'qmt.btPopupPrimary'

export class QmtPrivateIdpLandingStateHolder extends QmtStateHolder {
  /** What introduces a new request; nothing until it's known that the customer needs one. */
  readonly landing = signal<Landing | undefined>(undefined)
  private readonly entryPoint: string

  constructor(
    journey: QmtJourney,
    private readonly entry: QmtEntry,
  ) {
    super(journey)
    this.entryPoint = entry.source || entry.channelId
  }

  override async start() {
    const { requestId, channelId, chProdId } = this.entry
    const reply = await this.busy(() =>
      this.journey.api.call(getTessavoLanding, {
        requestId,
        entryFromChannelId: channelId,
        entryFromProductId: chProdId,
      }),
    )
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.journey.leave()
    }
    this.route(reply.data)
  }

  /** Sends the customer to where their request stands, or introduces a new one. */
  private route(landing: Landing) {
    const { navigator, analytics } = this.journey
    const { entryPoint } = this
    const { channelId, chProdId } = this.entry
    const lastRequest = { requestId: landing.lastRequestId ?? '', channelId }
    switch (landing.routingFlow) {
      case 'PUBLIC_IDP':
        void navigator.replace(QmtPublicIdpLandingPage, {
          requestId: landing.requestId ?? '',
          productId: landing.productId,
          entryPointDeeplink: landing.entryPointDeeplink,
          channelId,
          chProdId,
        })
        return
      case 'WAITING_SCREEN':
        void navigator.replace(QmtRequestStatusPage, { ...lastRequest, source: entryPoint })
        return
      case 'IDENTITY_SCREEN':
        void navigator.replace(QmtIdentityRequestPage, { ...lastRequest, entryPoint, chProdId })
        return
      case 'PRIVATE_IDP':
        analytics.track('common_tessavo_intro_pg', screen, { entry_point: entryPoint })
    }
    this.landing.value = landing
  }

  /** The customer wants to ask for statements. */
  async request() {
    const landing = this.landing.value
    if (!landing) return
    const { api, analytics, navigator } = this.journey
    const { channelId, chProdId } = this.entry
    const { productId } = landing
    analytics.track('common_tessavo_intro_click', screen)
    const reply = await this.busy(() =>
      api.call(validateTessavoPrivateIdp, {
        requestId: landing.requestId,
        productId,
        entryFromChannelId: channelId,
        entryFromProductId: chProdId,
      }),
    )
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.back()
    }
    const { requestId, ndidStatus } = reply.data
    this.landing.value = { ...landing, requestId }
    const request = { productId, requestId, entryPoint: this.entryPoint, channelId, chProdId }
    if (ndidStatus === 'enrolled') void navigator.push(QmtSelectProductPage, request)
    else void navigator.push(QmtTermsAndConditionsPage, { ...request, documentCode: 'NDID_TC' })
  }

  explain(sheetCode: string | undefined) {
    const { navigator } = this.journey
    if (sheetCode === '01') void navigator.sheet(QmtRequestStatementSheet, {})
    else void navigator.sheet(QmtHowToRequestSheet, { onStart: () => this.request() })
  }

  back() {
    return this.journey.leave(this.landing.value?.entryPointDeeplink)
  }
}
