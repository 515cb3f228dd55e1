/*
 * Decides where a customer who arrives to ask for statements goes next. start() fetches the
 * landing, and the routing flow either replaces this page with another or stores the landing in
 * the signal that the page draws from. From then on request() validates the customer and opens
 * product selection or the terms, and back() leaves for the address that the landing named. Until
 * the landing is stored, request() does nothing.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { PageHolder } from '../../journey/PageHolder'
import {
  QmtIdentityRequestPage,
  QmtPublicIdpLandingPage,
  QmtRequestStatusPage,
  QmtSelectProductPage,
  QmtTermsAndConditionsPage,
} from '../doors'
import type { QmtJourney } from '../QmtJourney'
import type { QmtEntry } from '../request'
import { getTessavoLanding, validateTessavoPrivateIdp } from './operations'
import { QmtHowToRequestSheet } from './QmtHowToRequestSheet'
import { QmtRequestStatementSheet } from './QmtRequestStatementSheet'

/**
 * Derived from the operation's reply, so a change to that shape shows up here at compile time.
 */
type Landing = DataOf<typeof getTessavoLanding.data>

const popupKey = 'qmt.btPopupPrimary'

export class QmtPrivateIdpLandingStateHolder extends PageHolder<QmtJourney, QmtEntry> {
  override readonly screen = 'qmtcm_tessavo_landing_privateidp'
  /** What introduces a new request; nothing until it's known that the customer needs one. */
  readonly landing = signal<Landing | undefined>(undefined)
  /**
   * Uses || so that an empty source counts as none: source '' with channelId 'APP' gives 'APP'.
   */
  private readonly entryPoint = this.input.source || this.input.channelId

  override async start() {
    const { requestId, channelId, chProdId } = this.input
    const reply = await this.ask(getTessavoLanding, {
      requestId,
      entryFromChannelId: channelId,
      entryFromProductId: chProdId,
    })
    if (!reply.ok) {
      // Awaited so that the customer has dealt with the popup before the journey ends.
      await this.fail(reply, popupKey)
      return this.journey.leave()
    }
    this.route(reply.data)
  }

  /** Sends the customer to where their request stands, or introduces a new one. */
  private route(landing: Landing) {
    const { navigator } = this.journey
    const { entryPoint } = this
    const { channelId, chProdId } = this.input
    // The waiting and identity pages concern the request already under way, hence lastRequestId
    // and not requestId; if absent it becomes an empty text.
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
      // The one case that doesn't return. An unknown flow matches none and skips the tracking, but
      // reaches the same introduction below.
      case 'PRIVATE_IDP':
        this.track('common_tessavo_intro_pg', { entry_point: entryPoint })
    }
    this.landing.value = landing
  }

  /** The customer wants to ask for statements. */
  async request() {
    const landing = this.landing.value
    // Nothing to ask with before the landing is known.
    if (!landing) return
    const { navigator, api } = this.journey
    const { channelId, chProdId } = this.input
    const { productId } = landing
    this.track('common_tessavo_intro_click')
    const reply = await this.patiently(() =>
      api.call(validateTessavoPrivateIdp, {
        requestId: landing.requestId,
        productId,
        entryFromChannelId: channelId,
        entryFromProductId: chProdId,
      }),
    )
    // No reply means that the customer went back while waiting, so neither a popup nor a page may
    // follow.
    if (!reply) return
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.back()
    }
    const { requestId, ndidStatus } = reply.data
    // Keeps the new id, so that a second start sends it: with R1 from the landing and R2 in the
    // reply, the next call carries R2. A copy is needed because a signal notifies its readers when
    // it gets a different object, not when one is changed in place.
    this.landing.value = { ...landing, requestId }
    const request = { productId, requestId, entryPoint: this.entryPoint, channelId, chProdId }
    // Matches exactly; any other status, or none, goes by way of the terms.
    if (ndidStatus === 'enrolled') void navigator.push(QmtSelectProductPage, request)
    else void navigator.push(QmtTermsAndConditionsPage, { ...request, documentCode: 'NDID_TC' })
  }

  /**
   * Code '01' opens the explanation about the bank's own statement. Any other code, or none, opens
   * the steps, whose start button runs request() just as the page's own does.
   */
  explain(sheetCode: string | undefined) {
    const { navigator } = this.journey
    if (sheetCode === '01') void navigator.sheet(QmtRequestStatementSheet, {})
    else void navigator.sheet(QmtHowToRequestSheet, { onStart: () => this.request() })
  }

  /**
   * Before a landing is stored this passes undefined, and the journey then chooses where to go.
   */
  back() {
    return this.journey.leave(this.landing.value?.entryPointDeeplink)
  }
}
