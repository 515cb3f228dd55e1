import { computed, signal } from '@preact/signals'
import { Choice } from '../parts/Choice'
import type { QmtJourney } from '../QmtJourney'
import { QmtStateHolder } from '../QmtStateHolder'
import type { QmtRequest } from '../request'
import { QmtTermsAndConditionsPage } from '../terms/QmtTermsAndConditionsPage'
import type { Bank } from './selectAsSettings'

export class QmtSelectAsStateHolder extends QmtStateHolder {
  readonly settings = this.journey.settings.selectAs
  /** Nothing until the bank has answered. */
  readonly banks = signal<{ available: Bank[]; notAvailable: Bank[] } | undefined>(undefined)
  readonly choice = new Choice<Bank>()
  readonly accepted = signal(false)
  readonly complete = computed(() => this.accepted.value && this.choice.items.value.length > 0)
  private readonly popupKey = this.settings.key('tessavo.popup.primary')

  constructor(
    journey: QmtJourney,
    private readonly request: QmtRequest,
    private readonly done: () => void,
  ) {
    super(journey)
  }

  override async start() {
    const { load, track } = this.settings
    track.open(this.journey.analytics)
    const reply = await this.busy(() => load(this.journey, this.request.productId))
    if (!reply.ok) {
      await this.fail(reply, this.popupKey)
      return this.done()
    }
    const { availableAs = [], notAvailableAs = [], maxNoOfAS } = reply.data
    this.banks.value = { available: availableAs, notAvailable: notAvailableAs }
    this.choice.maximum.value = maxNoOfAS
  }

  /** What a bank tells about itself and its fees. */
  showDetails(bank: Bank, link: string) {
    this.settings.track.details(this.journey.analytics, bank)
    void this.journey.visit(link)
  }

  /** The customer ticks the terms, or clears them. */
  accept(accepted: boolean) {
    if (accepted) this.settings.track.accept(this.journey.analytics)
    this.accepted.value = accepted
  }

  async readTerms() {
    const { navigator, analytics } = this.journey
    const accepted = await this.heard(
      navigator.push(QmtTermsAndConditionsPage, { ...this.request, documentCode: 'QMT_TC' }),
    )
    this.settings.track.backFromTerms(analytics)
    if (accepted !== undefined) this.accept(accepted)
  }

  async submit() {
    const { submit, goOn, track } = this.settings
    const banks = this.choice.items.value
    track.submit(this.journey.analytics, banks)
    const reply = await this.busy(() =>
      submit(this.journey, {
        tessavoRequest: {
          requestId: this.request.requestId,
          noOfRequestedAs: banks.length,
          requestDetail: banks.map(({ availableServiceId, ...bank }) => ({
            ...bank,
            serviceId: availableServiceId,
            status: 'REQUESTED',
          })),
          qmtTncAcceptFlag: true,
        },
      }),
    )
    if (!reply.ok) return this.fail(reply, this.popupKey)
    goOn(this.journey, this.request)
  }
}
