import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { Choice } from '../../../ui/form/options'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { inquiryCountries, named } from '../../parts/lists'
import type { VoskJourney } from '../../VoskJourney'
import { type InternationalAddress, internationalForm } from './internationalForm'

export interface InternationalAddressInput {
  address?: InternationalAddress
  done(address?: InternationalAddress): void
}

/** Asks for one address abroad. */
export class VoskInternationalAddressHolder extends PageHolder<
  VoskJourney,
  InternationalAddressInput
> {
  readonly form = internationalForm(this.input.address)
  readonly countries = signal<Choice[]>([])

  override async start() {
    const reply = await this.ask(inquiryCountries, {})
    if (!reply.ok) {
      await this.fail(reply, dialogTextKeys('errorDialog'))
      if (reply.refused) this.input.done()
      return
    }
    this.countries.value = (reply.data?.countryList ?? []).flatMap(
      ({ countryDesc }) => named(countryDesc) ?? [],
    )
  }

  add() {
    if (this.form.check()) this.leave()
  }

  /** Hands back what was filled in, also unfinished, but nothing that is wrong. */
  leave() {
    const { fields } = this.form
    const right = <Value>(field: { tidied: Value; wrong: unknown }) =>
      field.wrong ? undefined : field.tidied
    this.input.done({
      ...this.input.address,
      houseNumber: right(fields.houseNumber),
      road: right(fields.road),
      city: right(fields.city),
      state: right(fields.state),
      zipCode: right(fields.zipCode),
      country: right(fields.country)?.label,
    })
  }
}
