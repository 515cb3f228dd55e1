/*
 * Decides whether a customer needs a new statement request, and leads them into it. `start` asks
 * the bank for the landing and either replaces this page or fills the `introduction` signal, which
 * the page shows. From there `explainSteps` opens a sheet whose start button runs `request`, and
 * that goes on to the choice of banks. The ids in the signal feed both `request` and `back`.
 */
import { signal } from '@preact/signals'
import { PageHolder } from '../../../../journey/PageHolder'
import type { Introduction } from '../../../../statement/introduction/introduction'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { hasPageBelow } from '../../../closePage'
import { CorvaneTessavoLandingPublicIdpPage, CorvaneTessavoRequestStatusPage } from '../../../doors'
import { CorvaneTessavoBankSelectionPage } from '../banks/CorvaneTessavoBankSelectionPage'
import { leaveRequest } from '../leave'
import type { StatementEntry } from '../request'
import { HowToRequestSheet } from './HowToRequestSheet'
import { OwnStatementSheet } from './OwnStatementSheet'
import { getTessavoLanding, validateTessavoPrivateIdp } from './operations'

/**
 * What the page is opened with: the request as far as it's known, where the customer came from,
 * and `done` to close the page.
 */
export type IntroInput = StatementEntry & { entryPoint: string; done(): void }

const popupKey = 'btPopupPrimary'

export class CorvaneTessavoIntroHolder extends PageHolder<CorvaneJourney, IntroInput> {
  override readonly screen = 'corvane_tessavo_landing_privateidp'
  /** Nothing until it's known that the customer needs a new request. */
  readonly introduction = signal<Introduction | undefined>(undefined)

  override async start() {
    const { entryPoint, flow } = this.input
    const reply = await this.ask(getTessavoLanding, {
      requestId: this.input.requestId ?? '',
      productId: this.input.productId ?? '',
    })
    // The message comes first, then the way out; the introduction stays empty.
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.back()
    }
    const { navigator } = this.journey
    const { routingFlow, requestId = '', productId } = reply.data
    // Takes the ids from the reply, as the input may have lacked them; the flow is still the
    // caller's.
    const request = { requestId, productId, flow }
    switch (routingFlow) {
      case 'PUBLIC_IDP':
        // Replaces the page instead of lying over it, so that going back doesn't end at an empty
        // introduction.
        return void navigator.replace(CorvaneTessavoLandingPublicIdpPage, request)
      case 'WAITING_SCREEN':
        return void navigator.replace(CorvaneTessavoRequestStatusPage, request)
      // Doesn't return: like an unknown flow, it goes on to show the introduction below. A new
      // case that leads elsewhere has to return.
      case 'PRIVATE_IDP':
        this.track('cvn_doc_upload_tessavo_intro_pg', {
          entry_point: entryPoint,
          product_code: this.input.productId ?? null,
        })
    }
    this.introduction.value = reply.data
  }

  explainOwnStatement() {
    void this.journey.navigator.sheet(OwnStatementSheet, {})
  }

  /** Tells the steps of a request, which begins from there. */
  explainSteps() {
    void this.journey.navigator.sheet(HowToRequestSheet, { onStart: () => this.request() })
  }

  /**
   * Has the bank open the request while the customer waits. It runs from the sheet, so the
   * introduction is normally filled; if it weren't, `requestId` would be undefined and the product
   * empty.
   */
  private async request() {
    const { requestId, productId = '' } = this.introduction.value ?? {}
    const { flow } = this.input
    this.track('cvn_doc_upload_tessavo_intro_click')
    const reply = await this.patiently(() =>
      this.journey.api.call(validateTessavoPrivateIdp, { requestId, productId, flow }),
    )
    // The customer went back instead of waiting: they stay on the sheet, and a late reply leads
    // nowhere.
    if (!reply) return
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.back()
    }
    // The bank may answer with another id than the landing's: S1 goes out, S2 comes back, and the
    // choice of banks works on S2.
    const request = { requestId: reply.data.requestId, productId, flow }
    void this.journey.navigator.push(CorvaneTessavoBankSelectionPage, request)
  }

  back() {
    // Sheets don't count as pages, so this also holds while the steps are open over the
    // introduction.
    if (hasPageBelow(this.journey)) return this.input.done()
    // The input's product wins and the landing's fills the gap. If the landing was refused, there
    // may be none at all.
    const { flow, productId = this.introduction.value?.productId } = this.input
    leaveRequest(this.journey, { flow, productId })
  }
}
