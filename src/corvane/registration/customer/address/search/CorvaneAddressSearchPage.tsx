import { useStateHolder } from '../../../../../journey/PageHolder'
import { SearchPage } from '../../../../../ui/form/SearchPage'
import type { Area } from '../addressForm'
import { type AddressSearchInput, CorvaneAddressSearchHolder } from './CorvaneAddressSearchHolder'

/** Asks for an area, one list after the other. Each step back shows the list before. */
export function CorvaneAddressSearchPage(input: AddressSearchInput) {
  const holder = useStateHolder(CorvaneAddressSearchHolder, input)
  return (
    <SearchPage<string, Area>
      {...holder.words}
      keys="general_address_input"
      options={holder.names.value.map((name) => ({ value: name, label: name }))}
      next={(name) => holder.choose(name)}
      done={(area) => input.done(area)}
    />
  )
}
