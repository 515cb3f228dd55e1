import { computed, signal } from '@preact/signals'
import type { Reply } from '../api/readReply'
import type { Journey } from '../journey/Journey'
import { PageHolder } from '../journey/PageHolder'
import type { Bank, BankList } from './bank'
import { Choice } from './Choice'

/** Lets the customer choose the banks that are asked for their statements, as often as a journey asks for some. */
export abstract class BanksHolder<
  J extends Journey,
  Input extends { requestId: string; done(): void },
> extends PageHolder<J, Input> {
  /** Nothing until the bank has answered. */
  readonly banks = signal<{ available: Bank[]; notAvailable: Bank[] } | undefined>(undefined)
  readonly choice = new Choice<Bank>(({ companyCode }) => companyCode)
  readonly accepted = signal(false)
  readonly complete = computed(() => this.accepted.value && this.choice.items.value.length > 0)

  protected abstract readonly popupKey: string
  protected abstract load(): Promise<Reply<BankList>>
  protected abstract choose(banks: Bank[]): Promise<Reply<unknown>>
  /** Runs once the bank has taken the choice. */
  protected abstract goOn(): void
  /** Resolves with the customer's answer, if they gave one. */
  protected abstract openTerms(): Promise<boolean | undefined>
  protected abstract trackDetails(bank: Bank): void
  protected abstract trackAccepted(): void

  override async start() {
    const reply = await this.load()
    if (!reply.ok) {
      await this.fail(reply, this.popupKey)
      return this.input.done()
    }
    const { availableAs = [], notAvailableAs = [], maxNoOfAS } = reply.data
    this.banks.value = { available: availableAs, notAvailable: notAvailableAs }
    this.choice.offer(availableAs, maxNoOfAS)
    this.journey.resume(`banks ${this.input.requestId}`, this.choice)
  }

  /** What a bank tells about itself and its fees. */
  showDetails(bank: Bank) {
    this.trackDetails(bank)
    void this.journey.visit(bank.urlInfo ?? '')
  }

  /** The customer ticks the terms, or clears them. */
  accept(accepted: boolean) {
    if (accepted) this.trackAccepted()
    this.accepted.value = accepted
  }

  async readTerms() {
    const accepted = await this.heard(this.openTerms())
    if (accepted !== undefined) this.accept(accepted)
  }

  async submit() {
    const reply = await this.choose(this.choice.items.value)
    if (!reply.ok) return this.fail(reply, this.popupKey)
    this.goOn()
  }
}

/** The customer's choice, as the statement services want to hear of it. */
export function describeChoice(requestId: string, banks: Bank[]) {
  const requestDetail = banks.map(({ availableServiceId: serviceId, ...bank }) => ({
    ...bank,
    serviceId,
    status: 'REQUESTED',
  }))
  return {
    tessavoRequest: {
      requestId,
      noOfRequestedAs: banks.length,
      requestDetail,
      qmtTncAcceptFlag: true,
    },
  }
}
