import { PageHolder } from '../../journey/PageHolder'
import type { VoskJourney } from '../VoskJourney'
import { addressForm } from './addressForm'
import { VoskAddressSearchPage } from './search/VoskAddressSearchPage'
import { formatAddress, type VoskAddress } from './VoskAddress'

export interface AddressInput {
  title: string
  address?: VoskAddress
  /** What the button says. */
  button?: string
  done(address?: VoskAddress): void
}

/** Asks for one address in Thailand. */
export class VoskAddressHolder extends PageHolder<VoskJourney, AddressInput> {
  readonly form = addressForm(this.input.address)

  async chooseArea() {
    const area = await this.journey.navigator.push(VoskAddressSearchPage, { area: {} })
    if (area) this.form.fields.area.value = area
  }

  confirm() {
    if (!this.form.check()) return
    const { area, ...typed } = this.form.values
    const address = { ...typed, ...area }
    this.input.done({ ...address, addressFormatted: formatAddress(address) })
  }
}
