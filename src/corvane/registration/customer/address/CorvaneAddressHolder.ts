import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import type { Address } from '../profile'
import { draftOf, updateCustomerProfileDraft } from '../updateDraft'
import { addressForm } from './addressForm'
import { CorvaneAddressSearchPage } from './search/CorvaneAddressSearchPage'

export interface AddressInput {
  custInfoDraftId: string
  kind: 'workAddress' | 'contactAddress'
  address?: Address
  done(address?: Address): void
}

/** Asks for one address, and keeps it at the bank. */
export class CorvaneAddressHolder extends PageHolder<CorvaneJourney, AddressInput> {
  readonly form = addressForm(this.input.address)

  async chooseArea() {
    const area = await this.journey.navigator.push(CorvaneAddressSearchPage, { area: {} })
    if (area) this.form.fields.area.value = area
  }

  async save() {
    if (!this.form.check()) return
    const { area, ...parts } = this.form.values
    const address = { ...parts, ...area, countryCode: 'TH' }
    const { custInfoDraftId, kind } = this.input
    const reply = await this.ask(
      updateCustomerProfileDraft,
      draftOf({ custInfoDraftId, [kind]: address }),
    )
    if (!reply.ok) return this.fail({}, 'address_input.button.ok')
    this.input.done(address)
  }
}
